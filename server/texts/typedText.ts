import { Type } from 'typebox';

/** A text that a person types. Control characters are refused, as drawings with them can't be read. */
export const typedText = (maxLength: number) =>
  Type.String({ maxLength, pattern: '^[^\\u0000-\\u0008\\u000b-\\u001f\\ufffe\\uffff]*$' });

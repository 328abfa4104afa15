import { Type } from 'typebox';

/** What a person types. Control characters are no letters, and drawings can't hold them. */
export const typedText = (maxLength: number) =>
  Type.String({ maxLength, pattern: '^[^\\u0000-\\u0008\\u000b-\\u001f\\ufffe\\uffff]*$' });

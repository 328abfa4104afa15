/** In UTF-16 units, for first name, surname and town. */
export const LONGEST_NAME = 28;

export const isTooLong = (text: string): boolean => text.length > LONGEST_NAME;

/** A name is one word: a blank goes as soon as it is typed. */
export const withoutBlank = (text: string): string => text.replace(' ', '');

/** How other children see this one: "Anna K." */
export function getDisplayName(first: string, last: string): string {
  return `${first} ${last.charAt(0)}${last.length > 1 ? '.' : ''}`;
}

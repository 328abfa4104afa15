/** In UTF-16 units, for first name, surname and town. */
export const LONGEST_NAME = 28;

export const isTooLong = (text: string): boolean => text.length > LONGEST_NAME;

/** A name is one word: a blank goes as soon as it is typed. */
export const withoutBlank = (text: string): string => text.replace(' ', '');

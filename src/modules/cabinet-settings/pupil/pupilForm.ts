/** The greatest length of a first name, a surname and a town, in UTF-16 units. */
export const LONGEST_NAME = 28;

export const isTooLong = (text: string): boolean => text.length > LONGEST_NAME;

/** Removes a blank as soon as it's typed, as a name is one word. */
export const withoutBlank = (text: string): string => text.replace(' ', '');

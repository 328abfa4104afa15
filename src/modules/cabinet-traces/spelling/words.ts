/** The words to spell, in their order: one for each letter of the alphabet. */
export const SPELL_WORDS =
  'Apple Ball Cat Dog Egg Fish Gift Hippo Ink Jug Kite Lock Monkey Nut Orange Pen Queen Rabbit Sun Tiger Up Van Watch FOX Yacht Zipper'.split(
    ' ',
  );

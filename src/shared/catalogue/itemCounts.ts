/**
 * How many letters, digits or shapes each tracing game has. They are written down here, so that the lists of games
 * needn't load the games' drawings.
 */
export const ITEM_COUNTS: Readonly<Record<string, number>> = {
  'game:trace:capitalLetters:en': 26,
  'game:trace:capitalLetters:es-mx': 27,
  'game:trace:capitalLetters:de': 26,
  'game:trace:smallLetters:en': 26,
  'game:trace:smallLetters:es-mx': 27,
  'game:trace:digits': 10,
  'game:trace:shapes': 9,
};

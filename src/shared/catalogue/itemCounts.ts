/**
 * How many letters, digits or shapes each tracing game holds. Counted here, so that the shelves needn't load what the
 * games draw.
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

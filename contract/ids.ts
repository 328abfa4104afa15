/** Topics of the dashboard: the tabs that hold the courses, games and videos. */
export const LOGIC_TOPIC_ID = 1;
/** Not on the dashboard: the topic of problems that parents open in their zone. */
export const PARENT_ZONE_TOPIC_ID = 50;
export const CHESS_TOPIC_ID = 5;
export const ART_TOPIC_ID = 14;
export const GAMES_TOPIC_ID = 33;
export const TRACING_TOPIC_ID = 34;

/** Games that run inside the app, by the id that the training service uses for their activities. */
export const GAME_IDS = [
  'game:dressUp',
  'game:art',
  'game:music',
  'game:memory',
  'game:glade',
  'game:tamagotchi',
  'game:oneLine',
  'game:trace:capitalLetters:en',
  'game:trace:capitalLetters:de',
  'game:trace:capitalLetters:es-mx',
  'game:trace:smallLetters:en',
  'game:trace:smallLetters:es-mx',
  'game:trace:spellWords',
  'game:trace:digits',
  'game:trace:shapes',
  'game:countInOrder',
  'game:countAndSelect',
] as const;
export type GameId = (typeof GAME_IDS)[number];

/**
 * The id under which parents switch a game off. Their list shows the letter games in English only, and these switch the
 * letters of all languages.
 */
export const toSwitchedId = (id: string): string => id.replace(/(Letters):.+/, '$1:en');

/** Games that only the web site runs; the app knows their names and pictures. */
const WEB_GAME_IDS = ['game:battleship', 'game:virus', 'game:robotron', 'game:ygame', 'game:schulte'] as const;
export type WebGameId = (typeof WEB_GAME_IDS)[number];

/** The collection of the seasons' cups. */
export const SEASONS_COLLECTION_ID = 34;
export const FIRST_CUP_CARD_ID = 590;
export const LAST_CUP_CARD_ID = 603;

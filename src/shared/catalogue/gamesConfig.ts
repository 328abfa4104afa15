/*
 * Turns two tables of games into one catalogue of functions, keyed by activity id. The tables hold
 * plain data, with translation keys in place of texts. `buildCard` makes the part that both kinds
 * have, and `buildGame` adds what the app needs to open a game of its own. Nothing is built when
 * the module loads: a record is made at the call of its function, and its text at the call of
 * `name`.
 */
import type { GameCatalogue, GameConfig } from '#/core/appParts';
import { File } from '#/core/content/File';
import { i18n } from '#/core/language/i18n';
import type { RouteName } from '#/core/navigation/routeParams';
import { getAssetAddress } from '#/shared/getAssetAddress';
import type { TextKey } from '#/translations/Translations';
import { ART_TOPIC_ID, GAMES_TOPIC_ID, type GameId, TRACING_TOPIC_ID, type WebGameId } from '#contract/ids';

/**
 * What is needed to show a game in a list. A web game has nothing more, so its record has no
 * screen to open.
 */
interface Card {
  /**
   * A key and not a text, so that the language can change after the record was built.
   */
  name: TextKey;
  /**
   * The number that `require` gives for a bundled picture. `buildCard` turns it into an address.
   */
  picture: number;
  /**
   * The id of the `File` made from the picture, 0 if left out.
   */
  pictureId?: number;
  color: string;
  /**
   * Set for the letter and word games here. Without it the view has no `flag` key at all.
   */
  flag?: string;
}

/**
 * A game with a screen in the app. The fields beyond the card end up in the record, `params` only
 * as a part of `screenParams`.
 */
interface Game extends Card {
  screen: RouteName;
  /**
   * Goes into the record twice, at the top and inside `screenParams`, so that the screen gets it
   * too.
   */
  topicId: number;
  /**
   * Parameters for the screen besides `game_name` and `topicId`. Those two are written after them
   * and would win over equal keys.
   */
  params?: object;
  assetPackId?: string;
  /** Voice line. */
  sound?: string;
}

/**
 * The `Record` type makes the compiler ask for an entry for each `GameId` and refuse unknown ids,
 * so a new game needs its id in the contract first. Several ids may share a screen: the tracing
 * games all open `TracesListScreen` and differ in `type` and, for letters, in `locale`. The order
 * here is also the order of the catalogue's keys, with the web games after these.
 */
const GAMES: Record<GameId, Game> = {
  'game:dressUp': {
    name: 'course:dashboardV3.dressUp',
    picture: require('./images/dress-up@opt.png'),
    color: '#A7E18B',
    screen: 'DressUp',
    topicId: GAMES_TOPIC_ID,
    assetPackId: 'games',
    sound: 'createACharacter',
  },
  'game:art': {
    name: 'course:dashboardV3.art',
    picture: require('./images/art@opt.png'),
    color: '#7BB8FF',
    screen: 'Draw',
    topicId: ART_TOPIC_ID,
  },
  'game:music': {
    name: 'course:dashboardV3.music',
    picture: require('./images/music@opt.png'),
    color: '#9D8DFF',
    screen: 'Music',
    topicId: GAMES_TOPIC_ID,
    params: { mode: 'free', instrument: 'piano' },
    assetPackId: 'music',
    sound: 'timeForMusic',
  },
  'game:memory': {
    name: 'course:dashboardV3.memory',
    picture: require('./images/memory@opt.png'),
    color: '#D97676',
    screen: 'Memory',
    topicId: GAMES_TOPIC_ID,
    assetPackId: 'memory',
    sound: 'memory',
  },
  'game:glade': {
    name: 'course:dashboardV3.glade',
    picture: require('./images/glade@opt.webp'),
    color: '#6DCFEE',
    screen: 'GladesScreen',
    topicId: GAMES_TOPIC_ID,
    assetPackId: 'glade',
    sound: 'myWorld',
  },
  'game:tamagotchi': {
    name: 'course:dashboardV3.tamagotchi',
    picture: require('./images/tamagotchi@opt.png'),
    color: '#F9D264',
    screen: 'Tamagotchi',
    topicId: GAMES_TOPIC_ID,
    assetPackId: 'tamagotchi',
    sound: 'tamagotchi',
  },
  'game:oneLine': {
    name: 'cabinet:CourseScreen.oneLine',
    picture: require('./images/oneline@opt.webp'),
    pictureId: 56,
    color: '#8CCFFF',
    screen: 'OneLineGame',
    topicId: GAMES_TOPIC_ID,
    sound: 'oneline',
  },
  'game:trace:capitalLetters:en': {
    name: 'course:abc.capitalLetters',
    picture: require('./images/capital-letters@opt.png'),
    color: '#99D04B',
    flag: 'us',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'capitalLetters', locale: 'en' },
    sound: 'uppercase',
  },
  'game:trace:capitalLetters:de': {
    name: 'course:abc.capitalLetters',
    picture: require('./images/capital-letters-de@opt.png'),
    color: '#99D04B',
    flag: 'de',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'capitalLetters', locale: 'de' },
    sound: 'uppercase',
  },
  'game:trace:capitalLetters:es-mx': {
    name: 'course:abc.capitalLetters',
    picture: require('./images/cards/capital-letters-es-mx@opt.webp'),
    color: '#FF8CBD',
    flag: 'mx',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'capitalLetters', locale: 'es-mx' },
    sound: 'uppercase',
  },
  'game:trace:smallLetters:en': {
    name: 'course:abc.smallLetters',
    picture: require('./images/small-letters@opt.png'),
    color: '#9D7DF6',
    flag: 'us',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'smallLetters', locale: 'en' },
    sound: 'lowercase',
  },
  'game:trace:smallLetters:es-mx': {
    name: 'course:abc.smallLetters',
    picture: require('./images/cards/small-letters-es-mx@opt.png'),
    color: '#66C8FF',
    flag: 'mx',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'smallLetters', locale: 'es-mx' },
    sound: 'lowercase',
  },
  'game:trace:spellWords': {
    name: 'course:abc.spellWords',
    picture: require('./images/spell-words@opt.png'),
    color: '#56CCF1',
    flag: 'us',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'spellWords' },
    sound: 'spelling',
  },
  'game:trace:digits': {
    name: 'course:elementaryMath.digits',
    picture: require('./images/digits@opt.png'),
    color: '#EECE5B',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'digits' },
    sound: 'digits',
  },
  'game:trace:shapes': {
    name: 'course:elementaryMath.shapes',
    picture: require('./images/shapes@opt.png'),
    color: '#9D7DF6',
    screen: 'TracesListScreen',
    topicId: TRACING_TOPIC_ID,
    params: { type: 'shapes' },
    sound: 'figures',
  },
  'game:countInOrder': {
    name: 'course:elementaryMath.countInOrder',
    picture: require('./images/count-in-order@opt.png'),
    color: '#3AECF7',
    screen: 'CountInOrder',
    topicId: TRACING_TOPIC_ID,
    sound: 'countInOrder',
  },
  'game:countAndSelect': {
    name: 'course:elementaryMath.findTheNumber',
    picture: require('./images/count-and-select@opt.webp'),
    color: '#EECE5B',
    screen: 'CountAndSelect',
    topicId: TRACING_TOPIC_ID,
    sound: 'countAndSelect',
  },
};

/** Games of the web site. The parent zone lists them, the child's screens don't. */
const WEB_GAMES: Record<WebGameId, Card> = {
  'game:battleship': {
    name: 'course:dashboardV3.defenders',
    picture: require('./images/defenders@opt.webp'),
    color: '#0C234F',
  },
  'game:virus': { name: 'course:dashboardV3.virus', picture: require('./images/virus@opt.png'), color: '#FF7559' },
  'game:robotron': {
    name: 'course:dashboardV3.robotron',
    picture: require('./images/robotron@opt.png'),
    color: '#61C1DF',
  },
  'game:ygame': { name: 'course:dashboardV3.igrek', picture: require('./images/ygame@opt.webp'), color: '#616ACC' },
  'game:schulte': {
    name: 'course:dashboardV3.schulte',
    picture: require('./images/schulte@opt.webp'),
    color: '#A05CE4',
  },
};

function buildCard({ name, picture, pictureId = 0, color, flag }: Card): GameConfig {
  // Made anew at each call, so no two records hold the same `File`.
  const dashboardImage = new File({ id: pictureId, url: getAssetAddress(picture) });
  // Spreading an undefined `flag` adds nothing, which leaves the key out instead of setting it to
  // undefined. `name` keeps the key and asks `i18n` each time: a record built in English answers
  // in German once the language has changed.
  return { view: { dashboardImage, dashboardColor: color, ...(flag && { flag }) }, name: () => i18n.t(name) };
}

/**
 * For `game:trace:digits` the `screenParams` become `type: 'digits'`, `game_name:
 * 'game:trace:digits'` and the tracing topic's id. The record gets the sound `digits` but no
 * `assetPackId` key, since the table has none. `params` is copied one level deep: its plain values
 * are the caller's own, but an object nested in it would be shared by all records of that game.
 */
function buildGame(id: string, game: Game): GameConfig {
  const { screen, topicId, params, assetPackId, sound } = game;
  return {
    ...buildCard(game),
    screen,
    screenParams: { ...params, game_name: id, topicId },
    ...(assetPackId && { assetPackId }),
    isOffline: true,
    ...(sound && { sound }),
    topicId,
  };
}

/** Every game that the app knows, by the id of its activity. Each call builds a record of the caller's own. */
export const GAMES_CONFIG: GameCatalogue = Object.fromEntries([
  ...Object.entries(GAMES).map(([id, game]) => [id, () => buildGame(id, game)]),
  ...Object.entries(WEB_GAMES).map(([id, card]) => [id, () => buildCard(card)]),
]);

import { CollectionCard } from './CollectionCard';

/** What solved cards fill with a prize. */
export interface Filling {
  completed: number;
  required: number;
  /** Cards that were solved while it waited to be filled or opened: they count towards the next one. */
  ahead: number;
  /** When the latest of the counted cards was solved. It is missing until the server has told of solved cards once. */
  countedUntil?: number;
}

/** How near the child is to the next present. */
export interface PresentConfig extends Filling {
  /** Won cards that the heroes screen hasn't revealed yet, the newest last. */
  stickers: number[];
  /** The card that is being revealed; 0 is none. */
  activeStickerId: number;
  /**
   * Presents that are earned and still without a sticker. The server is asked for each under a key of its own: however
   * often that takes, there is one sticker a present.
   */
  claims: string[];
}

const CARDS_FOR_PRESENT = 6;

/** The first one comes sooner. */
export const FIRST_FILLING: Filling = { completed: 0, required: 2, ahead: 0 };

export const NEW_PRESENT: PresentConfig = {
  ...FIRST_FILLING,
  stickers: [],
  activeStickerId: 0,
  claims: [],
};

export const isFull = ({ completed, required }: Filling) => completed >= required;

/**
 * Counts the solved cards that the server tells of and that haven't counted yet. Without `solvedHere` it counts one more
 * card. Where nothing is noted of what has counted, as on a new device or after the browser has forgotten everything,
 * counting begins with the next card: else a present could come twice.
 */
export function countSolvedCards<Config extends Filling>(
  config: Config,
  countOne: (config: Config) => Config,
  solvedHere?: number[],
): Config | undefined {
  if (!solvedHere) return countOne(config);
  const { countedUntil } = config;
  const latest = Math.max(0, ...solvedHere);
  if (countedUntil === undefined) return { ...config, countedUntil: latest };
  const added = solvedHere.filter(moment => moment > countedUntil);
  return added.length > 0 ? { ...added.reduce(countOne, config), countedUntil: latest } : undefined;
}

/** One more card is solved. The last one makes a claim; the present is full once its sticker lies in it. */
export function countCard(config: PresentConfig, newClaim: string): PresentConfig {
  if (isFull(config) || config.claims.length > 0) return { ...config, ahead: config.ahead + 1 };
  const completed = config.completed + 1;
  return completed < config.required ? { ...config, completed } : { ...config, claims: [newClaim] };
}

export function putIn(config: PresentConfig, claim: string, cardId: number): PresentConfig | undefined {
  if (!config.claims.includes(claim)) return undefined;
  return { ...dropClaim(config, claim), completed: config.required, stickers: [...config.stickers, cardId] };
}

export const dropClaim = (config: PresentConfig, claim: string): PresentConfig => ({
  ...config,
  claims: config.claims.filter(other => other !== claim),
});

/**
 * Where each exercise brings a present, its cards are the progress. The child opens a full present first, and only a
 * sticker fills the next one.
 */
export function followExercise(
  config: PresentConfig,
  solved = 0,
  cards = CARDS_FOR_PRESENT,
): PresentConfig | undefined {
  const isWaiting = isFull(config) && config.stickers.length > 0;
  if (isWaiting || cards === 0) return undefined;
  return { ...config, completed: Math.min(solved, cards - 1), required: cards };
}

/** Its last tick always comes with a card, which brings the prize. */
export function startNext<Config extends Filling>(config: Config): Config {
  const completed = Math.min(config.ahead, CARDS_FOR_PRESENT - 1);
  return { ...config, completed, required: CARDS_FOR_PRESENT, ahead: config.ahead - completed };
}

/**
 * The next sticker to reveal among the heroes' cards, which come in the order of the screen. The one in a full present
 * waits until the child has unwrapped it, unless presents are over.
 */
export function chooseSticker(
  config: PresentConfig,
  cards: Pick<CollectionCard, 'id' | 'state'>[],
  hasPresents = true,
): PresentConfig | undefined {
  const { READY_TO_OPEN, OPENED } = CollectionCard.CARD_STATE;
  const inside = hasPresents && isFull(config) ? config.stickers.at(-1) : undefined;
  // The child's as well: won on another device, or paid for just before the app was closed.
  const found = config.claims.length
    ? []
    : cards.filter(({ id, state }) => state === READY_TO_OPEN && !config.stickers.includes(id));
  const stickers = [...found.map(({ id }) => id), ...config.stickers];
  const waiting = cards.filter(({ id, state }) => state !== OPENED && id !== inside && stickers.includes(id));
  const next = waiting.find(({ id }) => id === config.activeStickerId) ?? waiting[0];
  const activeStickerId = next?.id ?? 0;
  if (!found.length && activeStickerId === config.activeStickerId) return undefined;
  return { ...config, stickers, activeStickerId };
}

/** The sticker is revealed and opened. If the child met it before its present was opened, the present is done, too. */
export function removeSticker(config: PresentConfig, cardId: number): PresentConfig {
  const wasInside = isFull(config) && config.stickers.at(-1) === cardId;
  return {
    ...(wasInside ? startNext(config) : config),
    stickers: config.stickers.filter(id => id !== cardId),
    activeStickerId: config.activeStickerId === cardId ? 0 : config.activeStickerId,
  };
}

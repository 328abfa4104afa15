import { CollectionCard } from './CollectionCard';

/** How near the child is to the next present. */
export interface PresentConfig {
  completed: number;
  required: number;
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

const CARDS_FOR_FIRST_PRESENT = 2;
const CARDS_FOR_PRESENT = 6;

export const NEW_PRESENT: PresentConfig = {
  completed: 0,
  required: CARDS_FOR_FIRST_PRESENT,
  stickers: [],
  activeStickerId: 0,
  claims: [],
};

export const isFull = ({ completed, required }: Pick<PresentConfig, 'completed' | 'required'>) => completed >= required;

/** One more card is solved. The last one makes a claim; the present is full once its sticker lies in it. */
export function countCard(config: PresentConfig, newClaim: string): PresentConfig | undefined {
  if (isFull(config) || config.claims.length > 0) return undefined;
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

export const startNext = (config: PresentConfig): PresentConfig => ({
  ...config,
  completed: 0,
  required: CARDS_FOR_PRESENT,
  activeStickerId: 0,
});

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

import { CollectionCard } from './CollectionCard';

/** How far solved cards have filled the next prize, which is a present or a colouring page. */
export interface Filling {
  /** Solved cards that count towards this prize. */
  completed: number;
  /** Solved cards that the prize takes. */
  required: number;
  /**
   * Cards that were solved after this prize was earned and before the child took it. They count towards the next one.
   */
  ahead: number;
  /**
   * When the latest of the counted cards was solved. Missing until the server has listed solved cards for the first
   * time.
   */
  countedUntil?: number;
}

/** How near the child is to the next present. */
export interface PresentConfig extends Filling {
  /** Won cards that the heroes screen hasn't revealed yet, the newest last. */
  stickers: number[];
  /** The card that is being revealed; 0 is none. */
  activeStickerId: number;
  /**
   * A key for each earned present that has no sticker yet. The server is asked for the sticker with this key, and gives
   * the same one however often it is asked.
   */
  claims: string[];
}

const CARDS_FOR_PRESENT = 6;

/** The first prize takes 2 cards in place of 6, so that a new child wins something soon. */
export const FIRST_FILLING: Filling = { completed: 0, required: 2, ahead: 0 };

export const NEW_PRESENT: PresentConfig = {
  ...FIRST_FILLING,
  stickers: [],
  activeStickerId: 0,
  claims: [],
};

export const isFull = ({ completed, required }: Filling) => completed >= required;

/**
 * Counts those cards of `solvedHere` that haven't counted yet. They are the moments at which the latest cards were
 * solved on this device, as the server lists them. Without `solvedHere` one more card counts. On a new device, or after
 * the browser has deleted the app's data, `countedUntil` is missing. These cards may have counted before, so that
 * counting begins with the next one: otherwise the child could win the same present twice. If it isn't known yet what
 * cards win (`isConfigured`), they wait for the next list, but counting begins all the same.
 */
export function countSolvedCards<Config extends Filling>(
  config: Config,
  countOne: (config: Config) => Config,
  solvedHere?: number[],
  isConfigured = true,
): Config | undefined {
  if (!solvedHere) return countOne(config);
  const { countedUntil } = config;
  const latest = Math.max(0, ...solvedHere);
  if (countedUntil === undefined) return { ...config, countedUntil: latest };
  const added = isConfigured ? solvedHere.filter(moment => moment > countedUntil) : [];
  return added.length > 0 ? { ...added.reduce(countOne, config), countedUntil: latest } : undefined;
}

/**
 * Counts one solved card. The last one that the present takes adds a claim. The present is full once its sticker is in.
 */
export function countCard(config: PresentConfig, newClaim: string): PresentConfig {
  if (isFull(config) || config.claims.length > 0) return { ...config, ahead: config.ahead + 1 };
  const completed = config.completed + 1;
  return completed < config.required ? { ...config, completed } : { ...config, claims: [newClaim] };
}

/** Puts the sticker that the server gave for a claim into the present, which is full then. */
export function putIn(config: PresentConfig, claim: string, cardId: number): PresentConfig | undefined {
  if (!config.claims.includes(claim)) return undefined;
  return { ...dropClaim(config, claim), completed: config.required, stickers: [...config.stickers, cardId] };
}

export const dropClaim = (config: PresentConfig, claim: string): PresentConfig => ({
  ...config,
  claims: config.claims.filter(other => other !== claim),
});

/**
 * For children who get a present with each exercise: takes the present's progress from the exercise. A full present
 * stays as it is until the child opens it. The progress stops one card short, as only a sticker makes a present full.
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

/**
 * Begins the next prize with the cards that were solved `ahead`. They fill all of it but the last card: the prize is
 * earned when a card is solved (`countCard`), and never here.
 */
export function startNext<Config extends Filling>(config: Config): Config {
  const completed = Math.min(config.ahead, CARDS_FOR_PRESENT - 1);
  return { ...config, completed, required: CARDS_FOR_PRESENT, ahead: config.ahead - completed };
}

/**
 * Chooses the sticker that the heroes screen reveals next: the first in `cards`, which have the screen's order. The
 * sticker in a full present isn't revealed before the child has opened the present, unless the child gets no presents
 * any more (`hasPresents`).
 */
export function chooseSticker(
  config: PresentConfig,
  cards: Pick<CollectionCard, 'id' | 'state'>[],
  hasPresents = true,
): PresentConfig | undefined {
  const { READY_TO_OPEN, OPENED } = CollectionCard.CARD_STATE;
  const inside = hasPresents && isFull(config) ? config.stickers.at(-1) : undefined;
  // Cards that are ready to open but not in `stickers`: the child won them on another device, or bought them. While a
  // claim is open they aren't looked for, as one may be the sticker of that present.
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

/**
 * Called when a sticker is revealed. If it still lay in the full present, there is nothing left to unwrap, and the next
 * present begins.
 */
export function removeSticker(config: PresentConfig, cardId: number): PresentConfig {
  const wasInside = isFull(config) && config.stickers.at(-1) === cardId;
  return {
    ...(wasInside ? startNext(config) : config),
    stickers: config.stickers.filter(id => id !== cardId),
    activeStickerId: config.activeStickerId === cardId ? 0 : config.activeStickerId,
  };
}

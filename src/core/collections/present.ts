import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import { type AppState, appStore } from '#/core/store/appStore';
import { loadCollections } from '#/core/store/globalThunks';
import { getExperimentValue, hasAvailableCollectionCards } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { LogicRewardService } from '#/core/training/LogicRewardService';
import { randomUuid } from '#/platform/randomUuid';
import { Analytics } from '../analytics/Analytics';
import { CollectionCard } from './CollectionCard';
import { CollectionsService } from './CollectionsService';
import { getHeroCollections } from './getHeroCollections';
import {
  chooseSticker,
  countCard,
  countSolvedCards,
  dropClaim,
  followExercise,
  isFull,
  NEW_PRESENT,
  type PresentConfig,
  putIn,
  removeSticker,
  startNext,
} from './presentRules';
import { storedRecord } from './storedRecord';

export const presentRecord = storedRecord<PresentConfig>('PRESENT_STORAGE_KEY', ['present'], NEW_PRESENT);

/** Whether this child gets presents with stickers for solved cards. */
export function isPresentModeOn(state: AppState = appStore.getState()): boolean {
  const isOn =
    getExperimentValue('rewardsInLevelTrack') ||
    getExperimentValue('presentFunctionality') ||
    isOnePuzzleInBlock(state);
  return Boolean(isOn);
}

/** Whether this child gets presents, and there are stickers left to win. */
export const canWinPresents = (state: AppState = appStore.getState()): boolean =>
  isPresentModeOn(state) && hasAvailableCollectionCards(state);

/** Whether the child has won the last sticker. While the collections are still loading, there may be some left. */
export const hasAllStickers = (state: AppState = appStore.getState()): boolean =>
  state.global.collections.length > 0 && !hasAvailableCollectionCards(state);

const isOwned = (cardId: number): boolean =>
  appStore
    .getState()
    .global.collections.flatMap(({ cards }) => cards)
    .some(({ id, state }) => id === cardId && state !== CollectionCard.CARD_STATE.CLOSED);

/**
 * Asks the server for the sticker of each earned present (`claims`) and puts it in. A claim whose request fails is kept
 * and sent again later. `newClaim` is a present of the track that this device asks about for the first time: if the
 * child already has its sticker, the present was opened on another device, and its claim is dropped.
 */
export async function claimStickers(newClaim?: string): Promise<void> {
  for (const claim of (await presentRecord.read()).claims) {
    const { card } = await CollectionsService.getSituationalCard({ forFree: true }, claim);
    if (claim === newClaim && card && isOwned(card.id)) {
      await presentRecord.change(config => dropClaim(config, claim));
      continue;
    }
    // Without a card, the last sticker was won on another device: then this one shows no present any more either.
    appStore.dispatch(loadCollections()).catch(() => {
      // The heroes screen shows the sticker as won when the collections are loaded again.
    });
    if (!card) return;
    await presentRecord.change(config => putIn(config, claim, card.id));
  }
}

/** Counts one solved card, if cards fill presents and there is a sticker left for one. */
function countOne(config: PresentConfig): PresentConfig {
  const doCardsCount = getExperimentValue('presentFunctionality') || isOnePuzzleInBlock();
  return doCardsCount && !hasAllStickers() ? countCard(config, randomUuid()) : config;
}

/** Counts one more solved card, or with `solvedHere` the solved cards that the server lists (`countSolvedCards`). */
export async function markComplete(solvedHere?: number[], isConfigured?: boolean): Promise<void> {
  await presentRecord.change(config => countSolvedCards(config, countOne, solvedHere, isConfigured));
  await claimStickers();
}

/** Fills a present of the track at once. `claim` is the present's own key, which is the same on all devices. */
export async function forceComplete(claim: string): Promise<void> {
  if (!canWinPresents()) return;
  const isNew = !(await presentRecord.read()).claims.includes(claim);
  if (isNew) await presentRecord.change(config => ({ ...config, claims: [...config.claims, claim] }));
  await claimStickers(isNew ? claim : undefined);
}

/** For children who get a present with each exercise: the exercise's solved cards become the present's progress. */
export function updateConfig(exercise?: Exercise): Promise<void> {
  const boxes = exercise?.exercise;
  const solved = boxes?.filter(({ boxState }) => boxState === BOX_STATE.COMPLETED).length;
  return presentRecord.change(config => followExercise(config, solved, boxes?.length));
}

/**
 * Called when the child's progress is reset. The server then takes the stickers away, too, so none waits to be revealed
 * any more, and the presents of the track can be won again.
 */
export async function forgetPresents(): Promise<void> {
  await Promise.all([presentRecord.reset(), LogicRewardService.forget()]);
}

/** Called when the child has taken the sticker out of the full present. The next present begins. */
export async function receive(): Promise<void> {
  const { stickers } = await presentRecord.read();
  Analytics.reportEvent('reward_received', { type: 'sticker', id: stickers.at(-1) });
  await presentRecord.change(config => (isFull(config) ? { ...startNext(config), activeStickerId: 0 } : undefined));
}

/** Chooses the won sticker that the heroes screen reveals now. */
export function setNextActiveSticker(): Promise<void> {
  return presentRecord.change(config =>
    chooseSticker(
      config,
      // Not `card.state`: a bought card may have become ready to open since it was loaded.
      getHeroCollections().flatMap(({ cards }) => cards.map(card => ({ id: card.id, state: card.getState() }))),
      isPresentModeOn(),
    ),
  );
}

/** Tells the server that a won sticker has been revealed. It stays in `stickers` until the server has answered. */
export async function openSticker(cardId: number): Promise<void> {
  await CollectionsService.openCard(cardId);
  await presentRecord.change(config => removeSticker(config, cardId));
}

/** Tells the server of the stickers that were revealed when it couldn't be reached. */
export async function openRevealedStickers(): Promise<void> {
  const { stickers } = await presentRecord.read();
  const cards = getHeroCollections().flatMap(collection => collection.cards);
  const revealed = cards.filter(({ id, state }) => state === CollectionCard.CARD_STATE.OPENED && stickers.includes(id));
  await Promise.all(revealed.map(({ id }) => openSticker(id)));
}

/** Whether a present with a sticker in it waits for the child to open it. */
export async function hasFullPresent(): Promise<boolean> {
  const config = await presentRecord.read();
  return isFull(config) && config.stickers.length > 0;
}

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

/** Solved cards bring this child presents with stickers. */
export function isPresentModeOn(state: AppState = appStore.getState()): boolean {
  const isOn =
    getExperimentValue('rewardsInLevelTrack') ||
    getExperimentValue('presentFunctionality') ||
    isOnePuzzleInBlock(state);
  return Boolean(isOn);
}

/** There is still a sticker to put into one. */
export const canWinPresents = (state: AppState = appStore.getState()): boolean =>
  isPresentModeOn(state) && hasAvailableCollectionCards(state);

const isOwned = (cardId: number): boolean =>
  appStore
    .getState()
    .global.collections.flatMap(({ cards }) => cards)
    .some(({ id, state }) => id === cardId && state !== CollectionCard.CARD_STATE.CLOSED);

/**
 * Asks the server for the stickers of the presents that are earned. What fails is asked for again later. A sticker that
 * the child had before this device first asked for it came out of the same present on another one.
 */
export async function claimStickers(newClaim?: string): Promise<void> {
  for (const claim of (await presentRecord.read()).claims) {
    const { card } = await CollectionsService.getSituationalCard({ forFree: true }, claim);
    if (!card) return;
    if (claim === newClaim && isOwned(card.id)) {
      await presentRecord.change(config => dropClaim(config, claim));
      continue;
    }
    appStore.dispatch(loadCollections()).catch(() => {
      // The sticker shows with the next load.
    });
    await presentRecord.change(config => putIn(config, claim, card.id));
  }
}

/** Changes nothing where cards don't fill presents, or when the child has won all stickers. */
function countOne(config: PresentConfig): PresentConfig {
  const doCardsCount = getExperimentValue('presentFunctionality') || isOnePuzzleInBlock();
  // While the list of stickers is still loading, one may be left to win.
  const canWin = appStore.getState().global.collections.length === 0 || hasAvailableCollectionCards();
  return doCardsCount && canWin ? countCard(config, randomUuid()) : config;
}

/** Counts one more solved card, or with `solvedHere` those that the server tells of. */
export async function markComplete(solvedHere?: number[]): Promise<void> {
  await presentRecord.change(config => countSolvedCards(config, countOne, solvedHere));
  await claimStickers();
}

/** Fills the present at once. Each present has a claim of its own, which is the same on all devices. */
export async function forceComplete(claim: string): Promise<void> {
  if (!canWinPresents()) return;
  const isNew = !(await presentRecord.read()).claims.includes(claim);
  if (isNew) await presentRecord.change(config => ({ ...config, claims: [...config.claims, claim] }));
  await claimStickers(isNew ? claim : undefined);
}

/** Takes the progress over from an exercise: a present each. One that waits to be opened stays. */
export function updateConfig(exercise?: Exercise): Promise<void> {
  const boxes = exercise?.exercise;
  const solved = boxes?.filter(({ boxState }) => boxState === BOX_STATE.COMPLETED).length;
  return presentRecord.change(config => followExercise(config, solved, boxes?.length));
}

/**
 * With its progress the child has lost its stickers: none waits to be revealed, and the track's presents come again.
 */
export async function forgetPresents(): Promise<void> {
  await Promise.all([presentRecord.reset(), LogicRewardService.forget()]);
}

/** The child has taken the sticker out. */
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
      // A bought one may have become ready since it was loaded.
      getHeroCollections().flatMap(({ cards }) => cards.map(card => ({ id: card.id, state: card.getState() }))),
      isPresentModeOn(),
    ),
  );
}

/** A won sticker has been revealed: opens it. It stays among the won ones until the server has noted it. */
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

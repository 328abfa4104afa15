import { useQuery } from '@tanstack/react-query';
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import { type AppState, appStore, useAppSelector } from '#/core/store/appStore';
import { loadCollections } from '#/core/store/globalThunks';
import { getExperimentValue, getStoreUser, hasAvailableCollectionCards } from '#/core/store/selectors';
import { Analytics } from '#/shell/Analytics';
import { CollectionsService } from './CollectionsService';
import { storedRecord } from './storedRecord';

/** How near the child is to the next present. */
export interface PresentConfig {
  completed: number;
  required: number;
  /** Won cards that the heroes screen hasn't revealed yet, the newest last. */
  stickers: number[];
  /** The card that is being revealed; 0 is none. */
  activeStickerId: number;
}

const CARDS_FOR_FIRST_PRESENT = 2;
const CARDS_FOR_PRESENT = 6;

const record = storedRecord<PresentConfig>('PRESENT_STORAGE_KEY', ['present'], {
  completed: 0,
  required: CARDS_FOR_FIRST_PRESENT,
  stickers: [],
  activeStickerId: 0,
});

/** Presents are on for this child, and there is still a sticker to put into one. */
function canWinPresents(state: AppState): boolean {
  const isModeOn =
    getExperimentValue('rewardsInLevelTrack') ||
    getExperimentValue('presentFunctionality') ||
    getStoreUser(state)?.experiments.kOnePuzzleInBlock;
  return Boolean(isModeOn) && hasAvailableCollectionCards(state);
}

/** What the child can add to now; nothing while presents are off. */
const getOpenRecord = () => (canWinPresents(appStore.getState()) ? record.getShown() : undefined);

/** Writes a full present with the sticker that the server puts into it. */
async function fill(config: PresentConfig): Promise<void> {
  const { card } = await CollectionsService.getSituationalCard({ forFree: true });
  if (card) {
    appStore.dispatch(loadCollections()).catch(() => {
      // The sticker shows with the next load.
    });
  }
  await record.write({ ...config, stickers: card ? [...config.stickers, card.id] : config.stickers });
}

async function markComplete(): Promise<void> {
  const config = getOpenRecord();
  if (!config || config.completed >= config.required) return;
  const counted = { ...config, completed: config.completed + 1 };
  if (counted.completed >= counted.required) await fill(counted);
  else await record.write(counted);
}

async function forceComplete(): Promise<void> {
  const config = getOpenRecord();
  if (config) await fill({ ...config, completed: config.required });
}

async function updateConfig(exercise?: Exercise): Promise<void> {
  const boxes = exercise?.exercise;
  await record.write({
    ...(await record.read()),
    completed: boxes?.filter(({ boxState }) => boxState === BOX_STATE.COMPLETED).length ?? 0,
    required: boxes?.length ?? CARDS_FOR_PRESENT,
  });
}

async function receive(): Promise<void> {
  const config = record.getShown();
  if (!config) return;
  Analytics.reportEvent('reward_received', { type: 'sticker', id: config.stickers.at(-1) });
  if (!hasAvailableCollectionCards()) await record.reset();
  await record.write({ ...config, completed: 0, required: CARDS_FOR_PRESENT, activeStickerId: 0 });
}

async function openSticker(cardId: number): Promise<void> {
  const config = record.getShown();
  if (!config) return;
  const stickers = config.stickers.filter(id => id !== cardId);
  await record.write({ ...config, stickers, activeStickerId: 0 });
}

async function setNextActiveSticker(): Promise<void> {
  const config = await record.read();
  const cards = appStore.getState().global.collections.flatMap(collection => collection.cards);
  const next = cards.find(({ id }) => config.stickers.includes(id));
  if (next) await record.write({ ...config, activeStickerId: next.id });
}

/** The present that solved cards fill, and the stickers won with earlier ones. */
export function usePresent() {
  const enabled = useAppSelector(canWinPresents);
  const { data } = useQuery({ queryKey: record.queryKey, queryFn: record.read, enabled });
  return {
    config: data,
    /** One more card is solved. */
    markComplete,
    /** Fills the present at once. */
    forceComplete,
    /** Takes the progress over from an exercise: a present each. */
    updateConfig,
    /** The child has taken the sticker out. */
    receive,
    /** A won sticker has been revealed. */
    openSticker,
    setNextActiveSticker,
    hardReset: record.remove,
  };
}

/** Stickers that the collection's tab tells of: the one in a full present isn't the child's yet. */
export function useStickersCount(): number {
  const { config } = usePresent();
  if (!config) return 0;
  const { completed, required, stickers } = config;
  return completed === required ? Math.max(stickers.length - 1, 0) : stickers.length;
}

/** Whether a present with a sticker in it waits for the child to open it. */
export async function hasFullPresent(): Promise<boolean> {
  const { completed, required, stickers } = await record.read();
  return completed >= required && stickers.length > 0;
}

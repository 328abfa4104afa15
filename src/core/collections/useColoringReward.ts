import { useQuery } from '@tanstack/react-query';
import { getUserPads } from '#/core/launchers/getUserPads';
import { useExperiment } from '#/core/store/selectors';
import { storedRecord } from './storedRecord';

/** How near the child is to the next colouring page. Pages go by the number that their id reads as. */
export interface ColoringRewardConfig {
  completed: number;
  required: number;
  /** Opened at least once. */
  completedEntities: number[];
  /** Revealed and not opened yet. */
  newEntities: number[];
  /** Earned and not revealed yet, the newest last. */
  pendingEntities: number[];
  /** The page that is being revealed; 0 is none. */
  activeEntityId: number;
}

const CARDS_FOR_FIRST_PAGE = 2;
const CARDS_FOR_PAGE = 6;

const record = storedRecord<ColoringRewardConfig>('COLORING_STORAGE_KEY_V2', ['coloring'], {
  completed: 0,
  required: CARDS_FOR_FIRST_PAGE,
  completedEntities: [],
  newEntities: [],
  pendingEntities: [],
  activeEntityId: 0,
});

const getEarned = ({ pendingEntities, newEntities, completedEntities }: ColoringRewardConfig) => [
  ...pendingEntities,
  ...newEntities,
  ...completedEntities,
];

/** Nothing once every page but the blank sheet is earned. */
async function readUnlessFinished(): Promise<ColoringRewardConfig | null> {
  const config = await record.read();
  return getEarned(config).length >= getUserPads().length - 1 ? null : config;
}

async function markComplete(): Promise<void> {
  const config = record.getShown();
  if (!config || config.completed >= config.required) return;
  const counted = { ...config, completed: config.completed + 1 };
  if (counted.completed >= counted.required) {
    const earned = getEarned(config);
    const next = getUserPads().find(({ id }) => !earned.includes(Number(id)));
    if (next) counted.pendingEntities = [...config.pendingEntities, Number(next.id)];
  }
  await record.write(counted);
}

async function receive(): Promise<void> {
  const config = record.getShown();
  if (config) await record.write({ ...config, completed: 0, required: CARDS_FOR_PAGE });
}

async function setNextActivePad(): Promise<void> {
  const config = await record.read();
  const [oldest] = config.pendingEntities;
  if (oldest !== undefined) await record.write({ ...config, activeEntityId: oldest });
}

async function getEntity(padId: number | string): Promise<void> {
  const config = record.getShown();
  if (!config) return;
  const pad = Number(padId);
  await record.write({
    ...config,
    activeEntityId: 0,
    pendingEntities: config.pendingEntities.filter(other => other !== pad),
    newEntities: [...config.newEntities, pad],
  });
}

async function openEntity(padId: number | string): Promise<void> {
  const config = record.getShown();
  if (!config) return;
  const pad = Number(padId);
  await record.write({
    ...config,
    newEntities: config.newEntities.filter(other => other !== pad),
    completedEntities: [...new Set([...config.completedEntities, pad])],
  });
}

/** The colouring pages that solved cards earn. */
export function useColoringReward() {
  const enabled = Boolean(useExperiment('coloringAsReward'));
  const { data } = useQuery({ queryKey: record.queryKey, queryFn: readUnlessFinished, enabled });
  return {
    config: data ?? undefined,
    /** One more card is solved. */
    markComplete,
    /** The child has taken the page out of the present. */
    receive,
    setNextActivePad,
    /** The page has been revealed. */
    getEntity,
    /** The child opens the page. */
    openEntity,
    hardReset: record.remove,
  };
}

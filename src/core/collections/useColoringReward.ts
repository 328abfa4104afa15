import { useQuery } from '@tanstack/react-query';
import { getUserPads } from '#/core/launchers/getUserPads';
import { BLANK_PAD_ID } from '#/core/launchers/ThemeService';
import { getExperimentValue, useExperiment } from '#/core/store/selectors';
import { countSolvedCards, FIRST_FILLING, type Filling, isFull, startNext } from './presentRules';
import { storedRecord } from './storedRecord';

/** How near the child is to the next colouring page. Pages are stored as numbers: the page "00003" is 3. */
export interface ColoringRewardConfig extends Filling {
  /** Opened at least once. */
  completedEntities: number[];
  /** Revealed and not opened yet. */
  newEntities: number[];
  /** Earned and not revealed yet, the newest last. */
  pendingEntities: number[];
  /** The page that is being revealed; 0 is none. */
  activeEntityId: number;
}

const record = storedRecord<ColoringRewardConfig>('COLORING_STORAGE_KEY_V2', ['coloring'], {
  ...FIRST_FILLING,
  completedEntities: [],
  newEntities: [],
  pendingEntities: [],
  activeEntityId: 0,
});

/** The first of the child's pages that isn't earned yet. The blank sheet isn't earned, as every child has it. */
function findNextPage({ pendingEntities, newEntities, completedEntities }: ColoringRewardConfig): number | undefined {
  const earned = [...pendingEntities, ...newEntities, ...completedEntities, BLANK_PAD_ID];
  return getUserPads()
    .map(({ id }) => Number(id))
    .find(page => !earned.includes(page));
}

/**
 * Earned pages that can be revealed now. The newest one can't while it lies in a full present that the child hasn't
 * opened, and a page of a season can't until that season comes again.
 */
export function getWaitingPages({ completed, required, pendingEntities }: ColoringRewardConfig): number[] {
  const pages = getUserPads().map(({ id }) => Number(id));
  const taken = completed >= required ? pendingEntities.slice(0, -1) : pendingEntities;
  return taken.filter(page => pages.includes(page));
}

function countOne(config: ColoringRewardConfig): ColoringRewardConfig {
  const page = getExperimentValue('coloringAsReward') ? findNextPage(config) : undefined;
  if (page === undefined) return config;
  if (isFull(config)) return { ...config, ahead: config.ahead + 1 };
  const completed = config.completed + 1;
  const isEarned = completed >= config.required;
  const pendingEntities = isEarned ? [...config.pendingEntities, page] : config.pendingEntities;
  return { ...config, completed, pendingEntities };
}

/** Counts one more solved card, or with `solvedHere` the solved cards that the server lists (`countSolvedCards`). */
export const markComplete = (solvedHere?: number[], isConfigured?: boolean) =>
  record.change(config => countSolvedCards(config, countOne, solvedHere, isConfigured));

const receive = () => record.change(startNext);

const setNextActivePad = () =>
  record.change(config => {
    const [oldest = 0] = getWaitingPages(config);
    return oldest === config.activeEntityId ? undefined : { ...config, activeEntityId: oldest };
  });

const getEntity = (padId: number | string) =>
  record.change(config => {
    const page = Number(padId);
    return {
      ...config,
      activeEntityId: 0,
      pendingEntities: config.pendingEntities.filter(other => other !== page),
      newEntities: [...new Set([...config.newEntities, page])],
    };
  });

const openEntity = (padId: number | string) =>
  record.change(config => {
    const page = Number(padId);
    return {
      ...config,
      newEntities: config.newEntities.filter(other => other !== page),
      completedEntities: [...new Set([...config.completedEntities, page])],
    };
  });

/** The colouring pages that solved cards earn. */
export function useColoringReward() {
  const enabled = Boolean(useExperiment('coloringAsReward'));
  const { data } = useQuery({ queryKey: record.queryKey, queryFn: record.read, enabled });
  return {
    config: data,
    markComplete,
    /** To call when the child has taken the page out of the present. */
    receive,
    setNextActivePad,
    /** To call when the page has been revealed. */
    getEntity,
    /** To call when the child opens the page. */
    openEntity,
    hardReset: record.reset,
  };
}

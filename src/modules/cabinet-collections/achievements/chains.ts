import type { AchievementRecord } from '#contract/collection';

/** How far the child is with an achievement: not begun, on its way, done. */
export const ACHIEVEMENTS_STATES = { NOT_COMPLETED: 1, NOT_FULLY_COMPLETED: 2, FULLY_COMPLETED: 3 } as const;

type AchievementState = (typeof ACHIEVEMENTS_STATES)[keyof typeof ACHIEVEMENTS_STATES];

export interface Badge {
  achievement: AchievementRecord;
  state: AchievementState;
}

/**
 * One badge for each chain: its next step, or its last one when all are done. Finished chains come first, locked ones
 * last.
 */
export function toBadges(achievements: readonly AchievementRecord[]): Badge[] {
  const chains = new Map<string, AchievementRecord[]>();
  for (const achievement of achievements) {
    // An achievement without a chain gets a badge of its own.
    const name = achievement.chainName || String(achievement.id);
    chains.set(name, [...(chains.get(name) ?? []), achievement]);
  }
  return [...chains.values()]
    .sort((a, b) => a[0].weight - b[0].weight)
    .map(chain => toBadge([...chain].sort((a, b) => a.chainWeight - b.chainWeight)))
    .sort((a, b) => b.state - a.state);
}

function toBadge(steps: readonly AchievementRecord[]): Badge {
  const achievement = steps.find(({ completed }) => !completed) ?? steps[steps.length - 1];
  return { achievement, state: getState(achievement, steps) };
}

function getState({ completed, currentAmount, totalAmount }: AchievementRecord, chain: readonly AchievementRecord[]) {
  if (completed) return ACHIEVEMENTS_STATES.FULLY_COMPLETED;
  const isBegun = Boolean(currentAmount && totalAmount);
  return isBegun && chain.some(isReached) ? ACHIEVEMENTS_STATES.NOT_FULLY_COMPLETED : ACHIEVEMENTS_STATES.NOT_COMPLETED;
}

const isReached = ({ completed, currentAmount, totalAmount }: AchievementRecord) =>
  completed || Boolean(totalAmount && currentAmount === totalAmount);

import { getUserPads } from '#/core/launchers/getUserPads';
import { ITEM_COUNTS } from '#/shared/catalogue/itemCounts';
import type { ActivityRecord, ThreadProgress } from '#contract/course';

/** When each activity was last opened on this device, by its key. */
export type OpeningMarks = Readonly<Record<string, number>>;

/** The key under which one letter, shape or picture of a game is marked as opened. */
export const getItemKey = (gameId: number | string, item: { id?: number | string; name?: string }): string =>
  `${gameId}:${item.id ?? item.name}`;

/** How many of an activity's tiles the child has done. Those of games and films count as done once they were opened. */
export function getProgressByActivity(
  { id, itemInternalId, type }: Pick<ActivityRecord, 'id' | 'itemInternalId' | 'type'>,
  sideProgress: Record<string, ThreadProgress>,
  marks: OpeningMarks,
): ThreadProgress {
  if (type !== 'game' && type !== 'video') return sideProgress[itemInternalId] ?? { total: 0, completed: 0 };
  const items = id === 'game:art' ? getUserPads().length : ITEM_COUNTS[id];
  if (items) {
    const done = Object.keys(marks).filter(key => key.startsWith(`${id}:`));
    return { total: items, completed: Math.min(done.length, items) };
  }
  return { total: 1, completed: id in marks ? 1 : 0 };
}

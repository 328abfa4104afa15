import type { User } from '#/core/account/User';
import { Storage } from '#/core/storage/Storage';
import { type StoredTl, TL_STORAGE_KEY } from '#/core/store/courseThunks';

/** What the child learns on this device; at first what the profile says. */
export async function readAgeLevel(user: User): Promise<StoredTl> {
  const stored = await Storage.getItem<StoredTl>(TL_STORAGE_KEY);
  return stored ?? { tl: Number(user.targetLessons) || 1, complexity: 1, goal: user.goal };
}

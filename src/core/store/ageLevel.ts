import { Choices } from '#/core/account/Choices';
import type { User } from '#/core/account/User';
import { Storage } from '#/core/storage/Storage';
import type { AppThunk } from './appStore';
import { setComplexity, setGoal, setTlAction } from './courseActions';

const TL_STORAGE_KEY = 'tl';

/** The level of the puzzles that a child gets, stored on the device for the next start. */
export interface StoredTl {
  /** Age level, 1 to 5. */
  tl: number;
  complexity: number;
  goal?: number;
}

const levelOf = (user: User): StoredTl => ({
  tl: Number(user.targetLessons) || 1,
  complexity: 1,
  goal: user.goal,
});

const read = () => Storage.getItem<StoredTl>(TL_STORAGE_KEY);

export async function keepLevel(level: StoredTl): Promise<void> {
  await Storage.setItem(TL_STORAGE_KEY, level).catch(() => {
    // On a full device the level holds until the app is closed. The next start takes the age level from the profile.
  });
}

/**
 * Sends an age level that an earlier version of the app has stored here, with `chosenAt`, because it couldn't send it.
 */
export async function adoptLevel(): Promise<void> {
  const kept = await Storage.getItem<StoredTl & { chosenAt?: number }>(TL_STORAGE_KEY);
  if (!kept?.chosenAt) return;
  const { chosenAt, ...level } = kept;
  Choices.choose('age', level.tl, chosenAt);
  await keepLevel(level);
}

/** The level that was chosen on this device, or else the one in the profile. */
export async function readAgeLevel(user: User): Promise<StoredTl> {
  return (await read()) ?? levelOf(user);
}

export function showLevel({ tl, complexity, goal }: Partial<StoredTl> & { tl: number }): AppThunk {
  return dispatch => {
    dispatch(setTlAction(tl));
    dispatch(setGoal(goal));
    if (complexity) dispatch(setComplexity(complexity));
  };
}

/** Takes over the age level of a newly loaded profile, which may have been chosen on another device. */
export function followProfile(user: User): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const before = getState().auth.user;
    const kept = await read();
    // If no level was chosen on this device, it shows the one in the earlier profile.
    const shown = kept ?? (before && levelOf(before));
    const level = levelOf(user);
    if (!shown || shown.tl === level.tl) return;
    if (kept) await keepLevel(level);
    dispatch(showLevel(level));
  };
}

import { Choices } from '#/core/account/Choices';
import type { User } from '#/core/account/User';
import { Storage } from '#/core/storage/Storage';
import type { AppThunk } from './appStore';
import { setComplexity, setGoal, setTlAction } from './courseActions';

const TL_STORAGE_KEY = 'tl';

/** What the child learns, kept on the device to be there at the next start. */
export interface StoredTl {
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
    // On a full device the choice holds until the app ends; then the server knows it.
  });
}

/** An earlier version of the app has kept a choice of the age here until it was saved. */
export async function adoptLevel(): Promise<void> {
  const kept = await Storage.getItem<StoredTl & { chosenAt?: number }>(TL_STORAGE_KEY);
  if (!kept?.chosenAt) return;
  const { chosenAt, ...level } = kept;
  Choices.choose('age', level.tl, chosenAt);
  await keepLevel(level);
}

/** What the child learns on this device; at first what the profile says. */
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

/** The level that was chosen on another device holds here, too. */
export function followProfile(user: User): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const before = getState().auth.user;
    const kept = await read();
    // Where nobody has chosen a level, the earlier profile's is shown.
    const shown = kept ?? (before && levelOf(before));
    const level = levelOf(user);
    if (!shown || shown.tl === level.tl) return;
    if (kept) await keepLevel(level);
    dispatch(showLevel(level));
  };
}

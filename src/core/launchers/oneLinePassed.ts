import { Storage } from '../storage/Storage';
import { getUnsavedChanges } from '../storage/UnsavedChanges';

export const ONE_LINE_PASSING_STORAGE_KEY = 'ONE_LINE_PASSING_STORAGE_KEY';

/** Levels that a full device couldn't save count as passed, too. */
export const getUnsavedPassed = () => getUnsavedChanges<boolean>(ONE_LINE_PASSING_STORAGE_KEY);

/** The levels of the one-line game that the child has passed, by their ids. */
export async function readPassed(): Promise<Record<string, boolean>> {
  return getUnsavedPassed().applyToRecord(await Storage.getItem<Record<string, boolean>>(ONE_LINE_PASSING_STORAGE_KEY));
}

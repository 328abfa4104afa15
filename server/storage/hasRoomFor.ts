import { statfsSync } from 'node:fs';

/** The rest of a nearly full disk belongs to what the children do. */
const LEFT_FREE = 100 * 2 ** 20;

/** Whether the folder's disk can take something that the backend could also do without. */
export function hasRoomFor(bytes: number, folder: string): boolean {
  const { bavail, bsize } = statfsSync(folder);
  return bavail * bsize - bytes > LEFT_FREE;
}

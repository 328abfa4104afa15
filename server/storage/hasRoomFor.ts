import { statfsSync } from 'node:fs';

/** Bytes of a nearly full disk that are left for what the children do. */
const LEFT_FREE = 100 * 2 ** 20;

/** Whether the folder's disk can take something that the backend could also do without. */
export function hasRoomFor(bytes: number, folder: string): boolean {
  const { bavail, bsize } = statfsSync(folder);
  return bavail * bsize - bytes > LEFT_FREE;
}

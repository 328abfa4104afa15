import { getDrawingFile } from '#/core/launchers/drawings';
import { Storage } from '#/core/storage/Storage';
import { getStoreUser } from '#/core/store/selectors';
import { keyValueStore } from '#/platform/keyValueStore';
import type { DrawPageInput } from '#contract/pageMessages';
import { LatestSteps } from './LatestSteps';
import { StoredDrawing } from './StoredDrawing';

type Id = number | string;

/** Begins the key of a drawing's latest steps, which no picture shows yet. The drawing's id follows. */
const STEPS = 'drawing:';

export function openDrawing(id: Id, showAgain: () => void) {
  const latestSteps = new LatestSteps(STEPS + id);
  const file = getDrawingFile(getStoreUser()?.userId ?? 0, id);
  return { latestSteps, drawing: new StoredDrawing(file, latestSteps, showAgain) };
}

/** Steps that no picture shows yet, as they are stored, by the drawing's id. */
export async function readStoredSteps(): Promise<Record<string, string | null>> {
  const start = Storage.getKey(STEPS);
  const keys = (await keyValueStore.getAllKeys()).filter(key => key.startsWith(start));
  // Steps that couldn't be read are kept under a longer key, which ends in a word.
  const ids = keys.map(key => key.slice(start.length)).filter(id => /^\d+$/.test(id));
  return Object.fromEntries(await Promise.all(ids.map(async id => [id, await keyValueStore.getItem(start + id)])));
}

/** What the page needs to show the drawing, or undefined if the file can't be read. */
export async function readSheet(id: Id, drawing: StoredDrawing): Promise<DrawPageInput | undefined> {
  const found = await drawing.read();
  if (!found) return undefined;
  const { image, steps } = found;
  const contour = `./contours/${id}.png`;
  return { type: 'coloring', data: { id, contour, draw: image, ...(steps.length && { steps }) } };
}

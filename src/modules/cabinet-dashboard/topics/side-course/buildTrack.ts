import { BOX_STATE } from '#/core/content/boxState';
import type { File } from '#/core/content/File';
import { SideProblem } from '#/core/content/SideProblem';

/** A picture between two chunks of a track. */
export interface SideSeparator {
  type: 'separator';
  image: File;
}

export type SideTrackItem = SideProblem | SideSeparator;

export const isProblem = (item: SideTrackItem): item is SideProblem => item instanceof SideProblem;

/** Cuts a course into as many chunks as it has pictures, and leaves out those that the child has finished. */
export function buildTrack(problems: readonly SideProblem[], images: readonly File[]): SideTrackItem[] {
  const chunkSize = Math.ceil(problems.length / images.length);
  const items: SideTrackItem[] = [];
  let start = 0;
  for (const [index, problem] of problems.entries()) {
    items.push(problem);
    const place = index + 1;
    const image = place % chunkSize === 0 && place < problems.length && images[place / chunkSize - 1];
    if (image) items.push({ type: 'separator', image });
  }
  for (const [index, item] of items.entries()) {
    if (!isProblem(item)) start = index + 1;
    else if (item.boxState !== BOX_STATE.COMPLETED) return items.slice(start);
  }
  return [];
}

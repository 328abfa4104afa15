import type { Locator } from '@playwright/test';
import { expect } from './fixtures';

export interface Place {
  x: number;
  y: number;
}

/** Where a thing is once it has come to rest: things wait beside the screen, slide in, shake and breathe. */
export async function findMiddle(thing: Locator): Promise<Place> {
  await expect(thing).toBeInViewport();
  let box = await thing.boundingBox();
  await expect(async () => {
    const before = box;
    // A busy browser may draw no frame for a while: what slides in then only seems to rest.
    await thing.evaluate(() => new Promise(drawn => requestAnimationFrame(() => requestAnimationFrame(drawn))));
    box = await thing.boundingBox();
    expect(box).toEqual(before);
  }).toPass({ intervals: [200] });
  return { x: box!.x + box!.width / 2, y: box!.y + box!.height / 2 };
}

/** Expects a thing at a place, which it may miss by a few points. */
export async function expectAt(thing: Locator, { x, y }: Place): Promise<void> {
  await expect(async () => {
    const found = await findMiddle(thing);
    expect(Math.hypot(found.x - x, found.y - y)).toBeLessThan(4);
  }).toPass();
}

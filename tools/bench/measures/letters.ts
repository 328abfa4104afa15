import type { Page } from '@playwright/test';
import { Bench, watchFrames } from '../Bench';
import type { Row } from '../Row';

/** Draws the round figure as slowly as a child does: four seconds for the whole way. */
async function trace(page: Page): Promise<void> {
  const frame = (await page.locator('iframe[title="trace-ui"]').boundingBox())!;
  const line = page.frameLocator('iframe[title="trace-ui"]').locator('.open .guide');
  const way = await line.evaluate(path => {
    const guide = path as unknown as SVGPathElement;
    const toScreen = guide.getScreenCTM()!;
    return Array.from({ length: 241 }, (_, i) => {
      const { x, y } = guide.getPointAtLength((i / 240) * guide.getTotalLength()).matrixTransform(toScreen);
      return [x, y];
    });
  });
  await page.mouse.move(frame.x + way[0][0], frame.y + way[0][1]);
  await page.mouse.down();
  for (const [x, y] of way) {
    await page.mouse.move(frame.x + x, frame.y + y);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.openScreen('traces/shapes');
    await page.getByRole('button', { name: 'circle' }).click();
    await page.frameLocator('iframe[title="trace-ui"]').locator('.open').waitFor();
    const { late, work } = await watchFrames(page, () => trace(page));
    return [
      ['Late frames while a figure is traced', late, '0 %'],
      ['Work for each of them', work, '< 8 ms'],
    ];
  });

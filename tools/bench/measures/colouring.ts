/*
 * Opens a colouring page, drags the pointer over its canvas and reports the late frames and the
 * main thread's work per frame. The canvas lies in an iframe, but the mouse moves in coordinates
 * of the whole page.
 */
import { Bench, watchFrames } from '../Bench';
import type { Row } from '../Row';

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.openScreen('topic/14');
    await page.getByRole('button', { name: 'Coloring 1', exact: true }).click();
    const sheet = page.frameLocator('iframe[title="draw-ui"]').locator('canvas');
    await sheet.waitFor();
    const { x, y, width, height } = (await sheet.boundingBox())!;
    const { late, work } = await watchFrames(page, async () => {
      await page.mouse.move(x + width / 2, y + height / 2);
      await page.mouse.down();
      // Fills the page to and fro for four seconds.
      for (let step = 0; step < 240; step += 1) {
        // Over 240 steps the sine swings across between seven and eight times, while the cosine
        // runs through about half a turn, so the strokes go once from 90 % of the height up to 10
        // %.
        const [across, down] = [Math.sin(step / 5), Math.cos(step / 76)];
        await page.mouse.move(x + width * (0.5 + 0.4 * across), y + height * (0.5 + 0.4 * down));
        await page.waitForTimeout(16);
      }
      await page.mouse.up();
    });
    return [
      ['Late frames while a page is coloured', late, '0 %'],
      ['Work for each of them', work, '< 8 ms'],
    ];
  });

/*
 * Measures how soon the characters appear, how soon a chosen hat is worn, and how smooth the
 * figure stays meanwhile. The hats are tried one by one inside watchFrames, so the same presses
 * give both the delays and the frame figures.
 */
import type { Page } from '@playwright/test';
import { Bench, timePress, watchFrames } from '../Bench';
import { median, ms, type Row } from '../Row';

const HATS = [1, 2, 3, 4, 5, 6, 7, 8];

/**
 * Several buttons may have the same name; the last one in the document is pressed.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** Milliseconds from the press in the list until the frame in which the figure wears the hat. */
async function timeHat(page: Page, id: number): Promise<number> {
  // Not awaited yet: the page must already be watching when the press comes, or the first frames
  // would be missed.
  const worn = page.evaluate(async selector => {
    window.probe.pressedAt = 0;
    while (!document.querySelector(selector)) await new Promise(resolve => requestAnimationFrame(resolve));
    // Waits one more frame after the hat is found and takes that frame's own timestamp.
    return (await new Promise<number>(requestAnimationFrame)) - window.probe.pressedAt;
  }, `[data-testid="hat-${id}"]`);
  await press(page, `Hat ${id}`);
  return worn;
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.openScreen('topic/33');
    const opened = await timePress(page, () => press(page, 'Dress-up'), '[aria-label="Character 1"]');
    await press(page, 'Character 1');
    await press(page, 'Hat');
    // By then the clothes are loaded, and the figure has stopped waving.
    await page.waitForTimeout(4000);

    const times: number[] = [];
    const { late, work } = await watchFrames(page, async () => {
      for (const id of HATS) {
        times.push(await timeHat(page, id));
        // Leaves the figure time to react, and these frames are counted too.
        await page.waitForTimeout(500);
      }
    });
    return [
      ['From the card to the dressed-up characters', ms(opened), '< 1000 ms'],
      ['From a press in the wardrobe to the hat on the head', ms(median(times)), '< 150 ms'],
      ['Late frames while the figure squashes and laughs', late, '0 %'],
      ['Work for each of them', work, '< 8 ms'],
    ];
  });

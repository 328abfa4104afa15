/*
 * Measures two counting games: how smoothly a line follows the pointer, and how soon a sound
 * follows a touch. Both games run in iframes.
 */
import { drawLevel, solve } from '../../../e2e/drawLevel';
import { Bench, timeSound, watchFrames } from '../Bench';
import { ms, type Row } from '../Row';

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.openScreen('topic/33');
    await page.getByRole('button', { name: 'One Line' }).click();
    await page.frameLocator('iframe[title="one-line"]').locator('svg').waitFor();
    const { late, work } = await watchFrames(page, () => drawLevel(page, '1', solve, 16));

    // A second page with a new child of its own, so nothing stored by the first game carries over.
    const meadow = await bench.openScreen('topic/34');
    await meadow.getByRole('button', { name: 'Count in order' }).click();
    const target = meadow.frameLocator('iframe[title="count-in-order"]').getByRole('button', { name: '1' });
    // The press lands inside the iframe; timeSound looks for it in all frames of the page.
    const sound = await timeSound(meadow, () => target.click());
    return [
      ['Late frames while a figure is drawn in one line', late, '0 %'],
      ['Work for each of them', work, '< 8 ms'],
      ['From a touch on a number to its name', ms(sound), '< 100 ms'],
    ];
  });

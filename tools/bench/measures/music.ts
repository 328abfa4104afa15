import { Bench, timeSound } from '../Bench';
import { median, ms, type Row } from '../Row';

/** Measures how soon a note sounds after the touch of a key. */
export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.openScreen('music/free/piano/');
    const key = page.getByRole('button', { name: 'C', exact: true });
    await key.waitFor();
    // The first press makes the browser open its audio output, and the notes load meanwhile.
    await key.click();
    await page.waitForTimeout(2000);
    const delays: number[] = [];
    for (let press = 0; press < 9; press += 1) {
      delays.push(await timeSound(page, () => key.click()));
      await page.waitForTimeout(100);
    }
    return [['From a touch on the piano to its note', ms(median(delays)), '< 50 ms']];
  });

import { Bench, timeSound } from '../Bench';
import { median, ms, type Row } from '../Row';

/** What makes an instrument of a picture: the note comes with the finger. */
export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.openScreen('music/free/piano/');
    const key = page.getByRole('button', { name: 'C', exact: true });
    await key.waitFor();
    // All notes are loaded, and the browser has opened its audio output.
    await key.click();
    await page.waitForTimeout(2000);
    const delays: number[] = [];
    for (let press = 0; press < 9; press += 1) {
      delays.push(await timeSound(page, () => key.click()));
      await page.waitForTimeout(100);
    }
    return [['From a touch on the piano to its note', ms(median(delays)), '< 50 ms']];
  });

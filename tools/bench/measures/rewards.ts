import { Bench, watchFrames } from '../Bench';
import type { Row } from '../Row';

/** A present with a hero's sticker in it, as the app keeps it on the device. */
const FULL_PRESENT = { completed: 2, required: 2, stickers: [1], activeStickerId: 0, claims: [] };

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.newChild();
    await bench.openDashboard(page);
    await page.evaluate(present => {
      const [owner] = Object.keys(localStorage).flatMap(key => /^\d+(?=:)/.exec(key) ?? []);
      localStorage.setItem(`${owner}:PRESENT_STORAGE_KEY`, JSON.stringify(present));
    }, FULL_PRESENT);
    // After loading again, the scene with the present covers the dashboard.
    await page.reload();
    const scene = page.getByTestId('present-scene');
    await scene.waitFor();
    // Until then the column beside the track is animated.
    await page.waitForTimeout(3000);
    const waiting = await watchFrames(page, () => page.waitForTimeout(5000));
    const opening = await watchFrames(page, async () => {
      await scene.click();
      await page.waitForTimeout(2500);
      await scene.click();
      await page.waitForTimeout(3000);
    });
    return [
      ['Late frames while a present drops in and waits', waiting.late, '0 %'],
      ['  main thread at work a frame', waiting.work, '< 16 ms'],
      ['Late frames while it opens and its sticker flies to the collection', opening.late, '0 %'],
      ['  main thread at work a frame', opening.work, '< 16 ms'],
    ];
  });

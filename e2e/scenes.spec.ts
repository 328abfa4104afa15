import type { Page } from '@playwright/test';
import { findMiddle } from './findMiddle';
import { expect, test } from './fixtures';
import { goOn, submit } from './solvePuzzle';

const CHILD = { targetLessons: 4 };
const picture = (page: Page, id: number) => page.getByTestId(`drag-${id}`);

async function dragTo(page: Page, id: number, { x, y }: { x: number; y: number }): Promise<void> {
  const from = await findMiddle(picture(page, id));
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move((from.x + x) / 2, (from.y + y) / 2, { steps: 4 });
  await page.mouse.move(x, y, { steps: 4 });
  await page.mouse.up();
}

test('a scene comes among ordinary puzzles: a touched thing is chosen, and without a choice the arrow asks for one', async ({
  openApp,
}) => {
  const page = await openApp({ as: CHILD, path: '/app/training?exerciseBlockNumber=2&complexity=1&topicId=1' });
  const [cat, , dog] = [10215, 10216, 10214].map(id => page.getByTestId(`variant-${id}`));
  await submit(page);
  await expect(page.getByText('Select the answer')).toBeVisible();
  await cat.click();
  await expect(cat).toHaveAttribute('aria-checked', 'true');
  await dog.click();
  await submit(page);
  await goOn(page);
  // The card goes on with an ordinary puzzle.
  await expect(dog).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
});

test('pictures are dragged into their order; a wrong one sends them home', async ({ openApp }) => {
  const page = await openApp({ as: CHILD, path: '/app/training?problemId=80819&threadId=101' });
  await picture(page, 1).waitFor();
  const homes = await Promise.all([1, 2, 3].map(id => findMiddle(picture(page, id))));
  const zones = await Promise.all([0, 1, 2].map(at => findMiddle(page.getByTestId('zone').nth(at))));
  const isAt = (id: number, place: { x: number; y: number }) =>
    expect.poll(async () => Math.round((await findMiddle(picture(page, id))).x - place.x)).toBeCloseTo(0, -1);

  await dragTo(page, 1, { x: 60, y: 200 });
  await isAt(1, homes[0]);
  for (const id of [1, 2, 3]) await dragTo(page, id, zones[id - 1]);
  await isAt(3, zones[2]);
  await submit(page);
  for (const id of [1, 2, 3]) await isAt(id, homes[id - 1]);

  for (const [at, id] of [3, 1, 2].entries()) await dragTo(page, id, zones[at]);
  await submit(page);
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  await isAt(3, zones[0]);
});

test('on an upright tablet the buttons stand clear of what waits in the tray', async ({ page, openApp }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  for (const [problemId, things] of [
    [79383, /^drag-/],
    [80506, /^variant-/],
  ] as const) {
    await openApp({ as: CHILD, path: `/app/training?problemId=${problemId}&threadId=101` });
    const waiting = page.getByTestId(things);
    await expect(waiting).toHaveCount(4);
    const places = await Promise.all((await waiting.all()).map(async thing => (await thing.boundingBox())!));
    for (const name of ['Voice', 'Submit']) {
      const button = (await page.getByRole('button', { name }).boundingBox())!;
      const covered = places.filter(
        ({ x, y, width }) => y < button.y + button.height && x < button.x + button.width && x + width > button.x,
      );
      expect(covered, `${name} of ${problemId}`).toEqual([]);
    }
  }
});

import type { Locator, Page } from '@playwright/test';
import { getCards } from '../server/training/logicCourse';
import { expect, test } from './fixtures';
import { goOn, solveAndGoOn, solveCard } from './solvePuzzle';

const cards = (page: Page) => page.getByTestId('logic-card');
const tabs = (page: Page) => page.getByRole('tab');

/** How far the middle of a card lies from the middle of the screen. */
async function getDistanceFromMiddle(page: Page, card: Locator): Promise<number> {
  const box = await card.boundingBox();
  return box ? Math.abs(box.x + box.width / 2 - page.viewportSize()!.width / 2) : Number.POSITIVE_INFINITY;
}

test('the logic course is open, and a child makes it harder', async ({ openApp, backend }) => {
  const page = await openApp({ as: { targetLessons: 1 } });
  await expect(page.getByRole('heading')).toHaveText('Logic:');
  const names = await tabs(page).evaluateAll(all => all.map(tab => tab.getAttribute('aria-label')));
  expect(names).toEqual([
    'Logic',
    'Numbers',
    'Games',
    'Award cups',
    'Hero stickers',
    'Letters and numbers',
    'Art',
    'Films and quizzes',
  ]);
  await expect(page.getByTestId('profile')).toHaveAccessibleName(/Learner Age 7–8$/);
  await expect(tabs(page).first()).toHaveAttribute('aria-selected', 'true');
  await expect
    .poll(
      async () => (await tabs(page).first().boundingBox())!.height - (await tabs(page).nth(1).boundingBox())!.height,
    )
    .toBeGreaterThan(10);

  await page.getByRole('button', { name: 'Basic' }).click();
  await page.getByRole('radio').nth(2).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Expert' })).toBeVisible();
  await expect(cards(page).first()).toBeVisible();
  expect(await backend.requests('/service/training/api/cabinet/exercise/1/3')).not.toHaveLength(0);
});

const WINDOWS = [
  [568, 320],
  [844, 390],
  [1024, 768],
  [390, 844],
  [320, 568],
  [820, 1180],
];
test('no button above the track is cut or covered, in any window', async ({ openApp }) => {
  test.slow();
  const page = await openApp({ as: { targetLessons: 1, name: 'Maximiliana-Josephine', stars: 45_000 } });
  const entries = ['All categories', 'Printables', 'For Parents'].map(name => page.getByRole('button', { name }));
  const buttons = [page.getByTestId('profile'), ...entries];
  for (const [width, height] of WINDOWS) {
    await page.setViewportSize({ width, height });
    // The app reads the window's size only when it starts.
    await page.reload();
    for (const button of buttons) await expect(button).toBeVisible();
    const boxes = await Promise.all(buttons.map(async button => (await button.boundingBox())!));
    const edges = [0, ...boxes.flatMap(box => [box.x, box.x + box.width]), width];
    expect(edges, `${width} x ${height}`).toEqual(edges.toSorted((one, other) => one - other));
  }
});

test('a solved card gets its tick and the next one waits in the middle', async ({ openApp }) => {
  const page = await openApp({ as: { targetLessons: 1, solved: 3 } });
  const [solved, next] = [cards(page).nth(3), cards(page).nth(4)];
  await expect.poll(() => getDistanceFromMiddle(page, solved)).toBeLessThan(10);

  await solved.click();
  await solveCard(page, 4);
  await Promise.all([page.waitForRequest(/compliment/), goOn(page)]);
  await expect(solved.getByTestId('solved')).toBeVisible();
  await expect.poll(() => getDistanceFromMiddle(page, next)).toBeLessThan(10);

  // A locked card shows where to go instead.
  const locked = page.getByTestId('locked-card').first();
  await next.hover();
  await page.mouse.wheel(3000, 0);
  // The wheel may still be turning when the press comes, and then takes the track away again.
  await expect(async () => {
    await locked.click();
    await expect(next.locator('..').getByTestId('hand')).toBeVisible({ timeout: 3000 });
  }).toPass();
  await expect.poll(() => getDistanceFromMiddle(page, next)).toBeLessThan(10);
});

const LESSON = 9;
const WAY = 24 * LESSON;

test('the last card of a complexity opens the next one', async ({ openApp }) => {
  const page = await openApp({ as: { targetLessons: 1, solved: WAY - 1 } });
  const last = getCards({ targetLesson: 1, complexity: 1, number: 24 }).at(-1)!;
  await cards(page)
    .filter({ hasNot: page.getByTestId('solved') })
    .click();
  for (const problemId of last.problemIds) await solveAndGoOn(page, problemId);
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Next level' }).click();
  await expect(page.getByRole('button', { name: 'Advanced' })).toBeVisible();
  await expect(cards(page).first()).toBeVisible();
});

test('who has solved everything for an age chooses the next one, or stays', async ({ openApp }) => {
  const page = await openApp({ as: { targetLessons: 4, goal: 9, solved: [WAY, WAY, WAY] } });
  for (let complexity = 1; complexity <= 3; complexity++)
    await page.getByRole('button', { name: 'Next level' }).click();
  const nextAge = page.getByRole('dialog').getByRole('tab', { name: 'Age 6', selected: true });
  await expect(nextAge).toBeVisible();
  // A press beside the sheet closes it.
  await page.mouse.click(20, 20);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Expert' })).toBeVisible();
  await page.getByRole('button', { name: 'Next level' }).click();
  await expect(nextAge).toBeVisible();
  await page.getByRole('dialog').getByRole('checkbox').first().click();
  await expect(cards(page).first()).toBeVisible();
});

test('what the server refuses or delays is shown as the device kept it, offers another try or loads by itself', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: { targetLessons: 1 } });
  await expect(cards(page).first()).toBeVisible();
  const exercise = '/service/training/api/cabinet/exercise';
  await backend.control('fault', { path: '/service/training/side-courses/api/topic', delayMs: 60_000 });
  await backend.control('fault', { path: exercise, status: 404, times: 2 });
  await page.reload();
  await expect(tabs(page)).toHaveCount(8);
  // After a refusal the button comes at once, not only when an answer is overdue.
  await page.getByRole('button', { name: 'Try again' }).click({ timeout: 10_000 });
  await expect(cards(page).first()).toBeVisible();

  await backend.control('fault', { path: exercise, method: 'POST', delayMs: 60_000 });
  await cards(page).first().click();
  // The app asks again long before the browser would give up the request.
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible({ timeout: 25_000 });
});

test('without a network the home screen stands and says what it misses', async ({ openApp }) => {
  const page = await openApp({ as: { targetLessons: 1 } });
  await expect(cards(page).first()).toBeVisible();
  await page.route(
    address => !address.pathname.startsWith('/app/'),
    route => route.abort(),
  );
  await page.reload();
  await expect(tabs(page)).toHaveCount(8);
  await expect(page.getByRole('heading')).toHaveText('Logic:');
  await expect(page.getByRole('status')).toContainText('No connection');
  await page.getByRole('button', { name: 'For Parents' }).click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
});

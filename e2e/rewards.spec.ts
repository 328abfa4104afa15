import type { Page, Route } from '@playwright/test';
import { CONTENT_CONFIG } from '../server/configuration/contentConfig';
import { getCards } from '../server/training/logicCourse';
import { expect, test } from './fixtures';
import { enterZone, press, tabs } from './parentZone';
import { goOn, solveAndGoOn, solveCard, solvePuzzle, submit } from './solvePuzzle';

const CHILD = { targetLessons: 1 };

const checks = (page: Page) => page.getByTestId('present-check');
const scene = (page: Page) => page.getByTestId('present-scene');
const newRewards = (page: Page) => page.getByTestId('rewards-count');

async function playCard(page: Page, number: number, leave = goOn): Promise<void> {
  const next = page.getByTestId('logic-card').filter({ hasNot: page.getByTestId('solved') });
  await next.first().click();
  await solveCard(page, number);
  await leave(page);
}

/** The tablet is switched off as soon as the child sees that the card is solved. */
async function closeApp(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Continue' }).waitFor();
  await page.goto('/app/');
}

/** Touches the present and then the card in it, until the scene is over. Too early a touch does nothing. */
async function openPresent(page: Page): Promise<void> {
  await scene(page).waitFor();
  await expect(async () => {
    if (await scene(page).isVisible()) await scene(page).click({ timeout: 1000 });
    await expect(scene(page)).toHaveCount(0, { timeout: 500 });
  }).toPass();
}

test('two solved cards fill a present; its sticker waits in the collection', async ({ openApp, backend }) => {
  // Two cards, a present and the collection: the app's longest road.
  test.slow();
  const page = await openApp({ as: CHILD });
  await expect(checks(page)).toHaveCount(2);
  await playCard(page, 1);
  await playCard(page, 2);
  await openPresent(page);
  await expect(newRewards(page)).toHaveText('1');
  await expect(checks(page)).toHaveCount(6);

  await page.getByRole('tab', { name: 'Hero stickers' }).click();
  await expect.poll(async () => (await backend.requests('/collection/card/ajax/open/')).length).toBe(1);
  await page.goto('/app/');
  await expect(checks(page)).toHaveCount(6);
  await expect(newRewards(page)).toHaveCount(0);
  expect(await backend.requests('/collection/card/ajax/open/')).toHaveLength(1);
});

test('a card counts, though its last answer arrives after another one is solved', async ({ openApp }) => {
  const page = await openApp({ as: CHILD });
  const [first, second] = getCards({ targetLesson: 1, complexity: 1, number: 1 })[0].problemIds;
  const cards = page.getByTestId('logic-card');
  await cards.first().click();
  await solveAndGoOn(page, first);
  await solvePuzzle(page, second);
  const hanging = new Promise<Route>(resolve => page.route(`**/${second}/passing?*`, resolve, { times: 1 }));
  await submit(page);
  const answer = await hanging;
  await press(page, 'Close');
  await cards.nth(1).click();
  await solveCard(page, 2);
  await goOn(page);
  await answer.continue();
  await openPresent(page);
});

/** Some browsers never start the clock of their sounds on a computer without loudspeakers. */
const takeLoudspeakers = () => {
  window.AudioContext = class extends AudioContext {
    constructor(options?: AudioContextOptions) {
      super(options);
      super.suspend();
    }
    override resume = () => new Promise<void>(() => {});
  };
};

test('a third card ends with a clip, also without loudspeakers; every device has it in its album though the app is closed over it', async ({
  openApp,
  page,
}) => {
  await page.addInitScript(takeLoudspeakers);
  await openApp({ as: { ...CHILD, solved: 2 } });
  await playCard(page, 3, async () => {
    const video = page.getByTestId('result-media').locator('video');
    await expect.poll(() => video.evaluate((film: HTMLVideoElement) => film.currentTime)).toBeGreaterThan(0);
  });
  await page.evaluate(() => localStorage.clear());
  await page.goto('/app/collections');
  await page.getByRole('button', { name: 'Bromli' }).click();
  await page.getByRole('button', { name: 'Animations' }).click();
  await expect(page.getByRole('button', { name: /^Animations \d+/ })).toHaveCount(1);
});

/** Solves the last card of the first lesson where its puzzles stand among others. */
async function solveAmongCategories(page: Page): Promise<void> {
  const { name, problemIds } = getCards({ targetLesson: 1, complexity: 1, number: 1 })[8];
  await press(page, 'All categories');
  await press(page, 'Order and balance');
  for (const [at, problemId] of problemIds.entries()) {
    await page.getByRole('button', { name }).nth(at).click();
    await solveAndGoOn(page, problemId);
  }
}

test('a card that is solved among the categories is solved on the track, too, and its stars show', async ({
  openApp,
}) => {
  // What the last card of a lesson pays beside its puzzles leads to the next level.
  const page = await openApp({
    as: { ...CHILD, solved: 8, name: 'Mia', stars: CONTENT_CONFIG.levels.starsPerLevel - 30 },
  });
  await solveAmongCategories(page);
  await expect(page.getByText('Level completed!')).toBeVisible();
  for (const _ of ['the celebration', 'the category', 'all categories']) await press(page, /^Close$/);
  await expect(page.getByText('Daily exercise')).toBeVisible();
  await expect(page.getByRole('button', { name: /^2\s*Mia/ })).toBeVisible();
});

test('a card that is solved among the categories counts, though the app is closed before the child is home', async ({
  openApp,
}) => {
  const page = await openApp({ as: { ...CHILD, solved: 7 } });
  await solveAmongCategories(page);
  await page.goto('/app/');
  await playCard(page, 8);
  await openPresent(page);
});

interface World {
  name: string;
  experiments?: object;
  profile?: object;
  /** Those that bring the child to the next present. */
  cards: number[];
  tab: string;
  leave?: typeof goOn;
}
const ONE_AN_EXERCISE = { profile: { kOnePuzzleInBlock: true }, cards: [9], tab: 'Hero stickers' };
// Other children are rewarded otherwise.
const WORLDS: World[] = [
  {
    name: 'a colouring page, though the app is closed after each card',
    experiments: { coloringAsReward: true },
    cards: [1, 2],
    tab: 'Art',
    leave: closeApp,
  },
  { name: 'presents between the cards', experiments: { rewardsInLevelTrack: true }, cards: [2], tab: 'Hero stickers' },
  { name: 'one present an exercise', ...ONE_AN_EXERCISE },
  { name: 'one present an exercise, which waits while the app is closed', ...ONE_AN_EXERCISE, leave: closeApp },
];
for (const { name, experiments, profile, cards, tab, leave } of WORLDS) {
  test(`another world: ${name}`, async ({ openApp, backend }) => {
    await backend.control('app-config', { experiments: { presentFunctionality: false, ...experiments } });
    const page = await openApp({ as: { ...CHILD, solved: cards[0] - 1, experiments: profile } });
    const seeStars = async () => {
      await expect(page.getByText('+10')).toBeVisible();
      await (leave ?? goOn)(page);
    };
    for (const number of cards) await playCard(page, number, seeStars);
    // The last card of a lesson has a celebration of its own.
    if (profile && !leave) await page.getByRole('button', { name: 'Close' }).click();
    await openPresent(page);
    await expect(newRewards(page)).toHaveText('1');
    await page.getByLabel(tab).click();
    await expect(newRewards(page)).toHaveCount(0);
  });
}

test('a present between the cards comes once, however many devices the child has', async ({ openApp, backend }) => {
  await backend.control('app-config', { experiments: { presentFunctionality: false, rewardsInLevelTrack: true } });
  const page = await openApp({ as: { ...CHILD, solved: 2 } });
  const openCard = page.getByTestId('logic-card').filter({ hasNot: page.getByTestId('solved') });
  await openPresent(page);
  await expect(openCard).toHaveCount(1);

  // Another device knows the account and nothing else.
  await page.evaluate(() => localStorage.clear());
  await page.goto('/app/');
  await expect(openCard).toHaveCount(1);
  await expect(scene(page)).toHaveCount(0);
});

test('a child who begins anew finds the presents between the cards anew', async ({ openApp, backend }) => {
  await backend.control('app-config', { experiments: { presentFunctionality: false, rewardsInLevelTrack: true } });
  const page = await openApp({ as: { ...CHILD, solved: 2 } });
  await openPresent(page);
  await enterZone(page);
  await tabs(page).last().click();
  await press(page, 'Delete account');
  await press(page, 'Need to reset the progress of learning');
  await page.getByRole('textbox').fill('Agree');
  await press(page, 'Reset progress');
  await playCard(page, 1);
  await expect(newRewards(page)).toHaveCount(0);
  // The tablet is switched off just before the present comes.
  await playCard(page, 2, async () => {
    await Promise.all([page.waitForRequest(/compliment/), goOn(page)]);
    await page.goto('/app/');
  });
  await openPresent(page);
  await expect(newRewards(page)).toHaveText('1');
});

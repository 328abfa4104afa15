import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { CAREFUL, goOn, solveCard } from './solvePuzzle';

const CHILD = { ...CAREFUL, targetLessons: 1 };

const checks = (page: Page) => page.getByTestId('present-check');
const scene = (page: Page) => page.getByTestId('present-scene');
const newRewards = (page: Page) => page.getByTestId('rewards-count');

async function playCard(page: Page, number: number): Promise<void> {
  const next = page.getByTestId('logic-card').filter({ hasNot: page.getByTestId('solved') });
  await next.first().click();
  await solveCard(page, number);
  await goOn(page);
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

  await page.getByRole('button', { name: 'Hero stickers' }).click();
  await expect.poll(async () => (await backend.requests('/collection/card/ajax/open/')).length).toBe(1);
  await page.goto('/app/');
  await expect(checks(page)).toHaveCount(6);
  await expect(newRewards(page)).toHaveCount(0);
  expect(await backend.requests('/collection/card/ajax/open/')).toHaveLength(1);
});

// Other children are rewarded otherwise. The cards are those that bring them to their next present.
const WORLDS = [
  { name: 'a colouring page', experiments: { coloringAsReward: true }, cards: [1, 2], tab: 'Art' },
  { name: 'presents between the cards', experiments: { rewardsInLevelTrack: true }, cards: [2], tab: 'Hero stickers' },
  { name: 'one present an exercise', profile: { kOnePuzzleInBlock: true }, cards: [9], tab: 'Hero stickers' },
];
for (const { name, experiments, profile, cards, tab } of WORLDS) {
  test(`another world: ${name}`, async ({ openApp, backend }) => {
    await backend.control('app-config', { experiments: { presentFunctionality: null, ...experiments } });
    const page = await openApp({ as: { ...CHILD, solved: cards[0] - 1, experiments: { mobile: {}, ...profile } } });
    for (const number of cards) await playCard(page, number);
    // The last card of a lesson has a celebration of its own.
    if (profile) await page.getByRole('button', { name: 'Close' }).click();
    await openPresent(page);
    await expect(newRewards(page)).toHaveText('1');
    await page.getByLabel(tab).click();
    await expect(newRewards(page)).toHaveCount(0);
  });
}

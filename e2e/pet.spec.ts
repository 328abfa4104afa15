import type { Locator, Page } from '@playwright/test';
import { findMiddle } from './findMiddle';
import { expect, test } from './fixtures';

interface Needs {
  food?: number;
  purity?: number;
  sleep?: number;
  isSleeping?: boolean;
  lastAccrual?: number;
}

const DAY = 24 * 60 * 60 * 1000;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/** The topmost bar of this name: screens below stay in the page. */
const need = (page: Page, name: string) => page.getByRole('progressbar', { name }).last();

/** How many of the hands that point to the way on can be seen. */
const hand = (page: Page) =>
  page
    .getByTestId('help-hand')
    .evaluateAll(hands => hands.filter(one => Number(getComputedStyle(one).opacity) > 0.9).length);

/** Drags a thing to a place and moves it about there until `isDone`. */
async function drag(
  page: Page,
  thing: Locator,
  to: { x: number; y: number },
  isDone = async () => true,
): Promise<void> {
  const from = await findMiddle(thing);
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await expect(async () => {
    for (const side of [-12, 12, 0]) await page.mouse.move(to.x + side, to.y + side / 3, { steps: 4 });
    expect(await isDone()).toBe(true);
  }).toPass({ intervals: [0] });
  await page.mouse.up();
}

/** Writes the dog's needs to the device, as if it had been played with before, and starts the game anew. */
async function meetDogAgain(page: Page, needs: Needs): Promise<void> {
  await page.evaluate(changes => {
    const key = Object.keys(localStorage).find(name => name.endsWith('tamagotchi'))!;
    const pets = JSON.parse(localStorage.getItem(key)!);
    localStorage.setItem(key, JSON.stringify({ ...pets, dog: { ...pets.dog, ...changes } }));
  }, needs);
  await page.goto('/app/tamagotchi');
}

test('a child meets three pets, feeds one and puts it to bed', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/33' });
  await press(page, 'My pet');
  for (const name of ['Unicorn', 'Dog', 'Cat']) await expect(page.getByRole('button', { name })).toBeVisible();

  // A new pet is neither well nor poorly, and the way to its puzzles is open.
  await press(page, 'Dog');
  for (const name of ['food-6', 'purity-6', 'sleep-6', 'education-4', 'heart-3']) {
    await expect(page.getByTestId(name)).toBeVisible();
  }
  await press(page, 'Puzzles');
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
  await press(page, 'Close');

  // Food beside the pet isn't eaten, on its head it is. A new piece then takes its place.
  await press(page, 'Food');
  const food = page.getByRole('img', { name: 'Food' });
  const head = await findMiddle(page.getByTestId('pet-head').last());
  await drag(page, food.first(), { x: head.x / 3, y: head.y });
  await drag(page, food.nth(1), head);
  // The pet began below 50 and gets hungrier meanwhile, so that the exact value isn't known.
  await expect(need(page, 'Food')).toHaveAttribute('aria-valuenow', /^5./);
  await expect(food).toHaveCount(3);

  await meetDogAgain(page, { food: 96 });
  await press(page, 'Dog');
  await press(page, 'Food');
  await drag(page, food.first(), head);
  await expect(page.getByTestId('hearts')).toBeVisible();
  await expect.poll(() => hand(page)).toBe(1);
  await press(page, 'Close');

  await press(page, 'Sleep');
  const lullaby = page.waitForRequest(/lullaby/);
  await page.getByRole('switch', { name: 'Lamp' }).click();
  await expect(page.getByTestId('sleep-marks')).toHaveText('zzz');
  await expect(page.getByRole('switch', { name: 'Lullaby' })).toBeChecked();
  await expect(need(page, 'Sleep')).toHaveAttribute('aria-valuenow', /^5./);
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'Dog' }).getByTestId('sleep-marks')).toHaveText('zzz');
  await press(page, 'Dog');
  await expect(page.getByRole('switch', { name: 'Lamp' })).not.toBeChecked();
  await lullaby;

  // Woken, it comes along into its living room.
  await page.getByRole('switch', { name: 'Lamp' }).click();
  await press(page, 'Close');
  await expect(page.getByTestId('food-8')).toBeVisible();
});

test('a bath goes from water to a shining pet', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/tamagotchi' });
  await press(page, 'Dog');
  await press(page, 'Bath');
  const head = page.getByTestId('pet-head').last();

  for (const [tool, purity] of [
    ['Watering can', 64],
    ['Soap', 79],
    ['Sponge', 94],
    ['Watering can', 100],
    ['Towel', 100],
  ] as const) {
    const isPoured = tool === 'Watering can';
    const thing = page.getByRole('img', { name: tool });
    const isDone = async () =>
      tool === 'Towel'
        ? (await page.getByTestId('shine').count()) > 0
        : Number(await need(page, 'Bath').getAttribute('aria-valuenow')) >= purity - 1;
    await drag(page, thing, await findMiddle(isPoured ? thing : head), isDone);
  }
  await expect(page.getByTestId('hearts')).toBeVisible();
  await expect.poll(() => hand(page)).toBe(1);
});

test('who comes back after two days finds a hungry pet that is glad', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/tamagotchi' });
  await press(page, 'Dog');
  await expect(page.getByTestId('food-6')).toBeVisible();
  await meetDogAgain(page, { lastAccrual: Date.now() - 2 * DAY });
  await press(page, 'Dog');
  await expect(page.getByTestId('food-4')).toBeVisible();
  await expect(page.getByTestId('wish').getByRole('button', { name: 'Food' })).toBeVisible();
});

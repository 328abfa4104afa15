import type { Browser, Page } from '@playwright/test';
import { getCards } from '../server/training/logicCourse';
import type { Backend } from './backend';
import { expect, test } from './fixtures';
import { Line } from './Line';
import { enterZone, press, tabs } from './parentZone';
import { goOn, solveAndGoOn, solvePuzzle, submit } from './solvePuzzle';

const ACCOUNT = { email: 'family@example.org', password: 'two tablets' };

/**
 * Opens the app in another browser, in which the parent has signed in. Given a `Line`, it reaches the backend by that.
 */
async function openDevice(browser: Browser, backend: Backend, { url }: { url: string } = backend): Promise<Page> {
  const answer = await fetch(`${backend.url}/auth/authenticate.json`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ login: ACCOUNT.email, password: ACCOUNT.password }),
  });
  const { refresh_token } = await answer.json();
  const page = await browser.newPage();
  await page.addInitScript(token => {
    if (!localStorage.getItem('launchedBefore')) localStorage.setItem('authToken', JSON.stringify(token));
    localStorage.setItem('launchedBefore', '1');
  }, refresh_token);
  await page.goto(`${url}/app/`);
  return page;
}

// Asked for here because `openApp` empties the backend before each test.
test.beforeEach(({ openApp: _ }) => {});
test.afterEach(async ({ browser }) => {
  for (const context of browser.contexts()) await context.close();
});

test('a tablet that still shows the last lesson gets the new one, and ticks nothing in it', async ({
  browser,
  backend,
}) => {
  await backend.addUser({ ...ACCOUNT, targetLessons: 1, solved: 8 });
  const [oldCards, newCards] = [1, 2].map(number => getCards({ targetLesson: 1, complexity: 1, number }));
  const tablet = await openDevice(browser, backend);
  await expect(tablet.getByRole('button', { name: oldCards[8].name })).toBeVisible();

  const phone = await openDevice(browser, backend);
  await press(phone, oldCards[8].name);
  for (const [place, problemId] of oldCards[8].problemIds.entries()) {
    if (place > 0) await goOn(phone);
    await solvePuzzle(phone, problemId);
    await submit(phone);
  }
  await goOn(phone);
  const nextLesson = phone.waitForResponse(/regenerate=true/);
  await press(phone, 'Close');
  await nextLesson;

  await press(tablet, oldCards[7].name);
  await expect(tablet.getByRole('button', { name: oldCards[7].name })).toBeHidden();
  await press(tablet, newCards[0].name);
  await expect(tablet.getByRole('button', { name: 'Submit' })).toBeVisible();
});

test('the age that a parent has chosen last holds on every device, also one that was offline', async ({
  browser,
  backend,
}) => {
  const all = 24 * 9;
  await backend.addUser({ ...ACCOUNT, targetLessons: 1, goal: 1, solved: [all, all, all], name: 'Mia' });
  const [tablet, phone] = [await openDevice(browser, backend), await openDevice(browser, backend)];
  const choose = async (page: Page, from: string, to: string) => {
    await press(page, from);
    await page.getByRole('radio', { name: to }).click();
    await press(page, 'Select');
    await expect(page.getByText('Learning track switched')).toBeVisible();
  };
  const showsAge = (page: Page, age: string) => expect(page.getByText(age).last()).toBeVisible();
  await showsAge(tablet, 'Age 7–8');
  await enterZone(phone);
  await tabs(phone).nth(1).click();
  // Nobody has chosen anything on the tablet yet.
  await choose(phone, 'Age 7–8', 'Age 4-5');
  await showsAge(tablet, 'Age 4-5');
  await choose(phone, 'Age 4-5', 'Age 7–8');
  await showsAge(tablet, 'Age 7–8');
  for (let complexity = 1; complexity <= 3; complexity++) await press(tablet, 'Next level');
  const sheet = tablet.getByRole('dialog');
  const sheetShows = (age: string) => expect(sheet.getByRole('tab', { name: age, selected: true })).toBeVisible();
  await sheetShows('Age 9+');

  await choose(phone, 'Age 7–8', 'Age 6');
  await sheetShows('Age 6');
  await sheet.getByRole('checkbox').first().click();
  await expect(sheet).toHaveCount(0);
  await tablet.reload();
  await showsAge(tablet, 'Age 6');

  await phone.context().setOffline(true);
  await choose(phone, 'Age 6', 'Age 4-5');
  await phone.context().setOffline(false);
  await phone.reload();
  await showsAge(phone, 'Age 4-5');
  await tablet.reload();
  await showsAge(tablet, 'Age 4-5');
});

test('what one parent chooses outlives a gap in the line of the other', async ({ browser, backend }) => {
  await backend.addUser({ ...ACCOUNT, targetLessons: 1, name: 'Mia' });
  const line = await Line.open(backend.url);
  const [tablet, phone] = [await openDevice(browser, backend, line), await openDevice(browser, backend)];
  for (const page of [tablet, phone]) {
    await enterZone(page);
    await tabs(page).last().click();
  }
  const turn = (page: Page, name: string) => page.getByRole('switch', { name }).click();
  const shows = async (page: Page, switches: Record<string, boolean>) => {
    for (const [name, checked] of Object.entries(switches)) {
      await expect(page.getByRole('switch', { name })).toBeChecked({ checked });
    }
  };
  line.cut();
  await turn(phone, 'Music');
  await press(phone, /^Screen-time limit/);
  await phone.getByRole('radio', { name: '40 minutes' }).click();
  await press(phone, 'Back');
  await turn(tablet, 'Voice-over for puzzles');
  await shows(tablet, { Music: true, 'Voice-over for puzzles': false });
  line.mend();
  await shows(tablet, { Music: false, 'Voice-over for puzzles': false });
  await expect(tablet.getByRole('button', { name: /^Screen-time limit/ })).toContainText('40 minutes per day');
  await turn(tablet, 'Text of puzzles');
  await shows(phone, { Music: false, 'Voice-over for puzzles': false, 'Text of puzzles': true });
  await shows(tablet, { Music: false, 'Voice-over for puzzles': false, 'Text of puzzles': true });
  line.close();
});

test('a game that a parent switches off elsewhere is gone at once; a deleted account leads to the welcome', async ({
  browser,
  backend,
}) => {
  await backend.addUser({ ...ACCOUNT, targetLessons: 1, name: 'Mia' });
  const [tablet, phone] = [await openDevice(browser, backend), await openDevice(browser, backend)];
  await tablet.getByRole('tab', { name: 'Games' }).click();
  const memory = tablet.getByRole('button', { name: 'Memory' });
  await expect(memory).toBeVisible();

  await enterZone(phone);
  await tabs(phone).last().click();
  await press(phone, /^Parental controls/);
  await phone.getByRole('tab', { name: 'Games' }).click();
  await phone.getByRole('switch', { name: 'Memory' }).click();
  await expect(memory).toHaveCount(0);
  await expect(tablet.getByRole('button', { name: 'Music' })).toBeVisible();

  await press(phone, 'Back');
  await press(phone, 'Delete account');
  await press(phone, 'Need to delete the account for good');
  await phone.getByRole('textbox').fill('delete');
  await press(phone, 'Delete');
  await expect(phone.getByRole('button', { name: 'Start' })).toBeVisible();
  await tablet
    .getByRole('alertdialog', { name: /^This account was deleted/ })
    .getByRole('button')
    .click();
  await expect(tablet.getByRole('button', { name: 'Start' })).toBeVisible();
  await expect(phone.getByRole('alertdialog')).toHaveCount(0);
});

test('what changes elsewhere while a child plays doesn’t cost the card its tick', async ({ browser, backend }) => {
  const { user_id: userId } = await backend.addUser({ ...ACCOUNT, targetLessons: 1 });
  const page = await openDevice(browser, backend);
  const [{ name, problemIds }] = getCards({ targetLesson: 1, complexity: 1, number: 1 });
  await press(page, name);
  await solveAndGoOn(page, problemIds[0]);
  await solvePuzzle(page, problemIds[1]);
  const profile = page.waitForResponse(/common-profile/);
  await backend.control('push', { userId, name: 'zendry_by.profileUpdated', arguments: {} });
  await profile;

  const track = page.waitForResponse(/cabinet\/exercise\/1\/1(\?|$)/);
  await submit(page);
  await goOn(page);
  expect((await (await track).json()).exercise[0].is_completed).toBe(true);
});

import type { Page, Route } from '@playwright/test';
import { getCards } from '../server/training/logicCourse';
import { expect, test } from './fixtures';
import { passParentGate } from './passParentGate';
import { solveAndGoOn, solvePuzzle, submit } from './solvePuzzle';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a child takes another name and picture; an empty name and a locked border are never kept', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: { name: 'Mia' } });
  const header = page.getByTestId('profile');
  await header.click();
  const name = page.getByRole('textbox', { name: 'First name' });
  await name.fill('');
  await name.press('Enter');
  await expect(name).toHaveValue('Mia');
  expect(await backend.requests('/user/settings.json')).toHaveLength(0);
  await backend.control('fault', { path: '/user/settings.json', status: 400 });
  await name.fill('Refused');
  await name.press('Enter');
  await page.getByRole('alertdialog', { name: 'First name' }).getByRole('button').click();
  await expect(name).toHaveValue('Mia');
  await name.fill('Leo');

  await press(page, 'Avatar');
  await page.getByRole('tab', { name: 'Frame' }).click();
  await page.getByRole('radio', { name: 'To unlock' }).first().click();
  await page.getByRole('tab', { name: 'Avatar' }).click();
  await page.getByRole('radio', { name: 'Avatar 2', exact: true }).click();
  // The choice finds no way to the server before the app is closed.
  await page.route('**/api/avatars', route => route.abort());
  await press(page, 'Save');
  // The sheet slides away with a close button of its own.
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(1);
  await press(page, 'Close');

  await expect(header).toContainText('Leo');
  await page.reload();
  await page.unroute('**/api/avatars');
  await expect(header).toContainText('Leo');
  await expect(header.locator('img').first()).toHaveAttribute('src', /avatars\/2\.svg/);
  await expect(header.locator('img')).toHaveCount(1);
});

test('another child of the family plays on with its own stars and course', async ({ openApp }) => {
  const leo = { name: 'Leo', stars: 900, target_lessons: 4 };
  const page = await openApp({ as: { name: 'Mia', target_lessons: 1, available_users: [leo] } });
  const header = page.getByTestId('profile');
  await expect(header).toContainText('Age 7–8');
  const otherTab = await page.context().newPage();
  await otherTab.goto('/app/');
  await expect(otherTab.getByTestId('profile')).toContainText('Mia');

  await header.click();
  await press(page, 'Leo');
  await expect(header).toContainText('Leo');
  await expect(header).toContainText('Age 4-5');
  await expect(header).not.toContainText('Mia');
  // Otherwise it would go on showing Mia's name, while everything played there would count for Leo.
  await expect(otherTab.getByTestId('profile')).toContainText('Leo');
});

test('an answer for one child that comes after a change to another is dropped in every tab', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: { name: 'Mia', available_users: [{ name: 'Leo' }] } });
  const otherTab = await page.context().newPage();
  const profile = otherTab.waitForResponse('**/common-profile.json');
  await otherTab.goto('/app/');
  const { user_id: userId } = (await (await profile).json()).common_profile;
  const tabs = [page, otherTab];
  for (const tab of tabs) await expect(tab.getByTestId('profile')).toContainText('Mia');

  let answerLate = () => {};
  const isLeoHere = new Promise<void>(resolve => {
    answerLate = resolve;
  });
  let asked = 0;
  for (const tab of tabs) {
    const answerMia = async (route: Route) => {
      const response = await route.fetch();
      asked += 1;
      await isLeoHere;
      await route.fulfill({ response });
    };
    await tab.route('**/common-profile.json', answerMia, { times: 1 });
  }
  const tellOfChange = () => backend.control('push', { userId, name: 'zendry_by.profileUpdated', arguments: {} });
  // A tab hears of the change only once it's connected, so that this is repeated until both have asked.
  await expect.poll(() => tellOfChange().then(() => asked)).toBe(tabs.length);
  await page.getByTestId('profile').click();
  await press(page, 'Leo');
  for (const tab of tabs) await expect(tab.getByTestId('profile')).toContainText('Leo');
  const late = tabs.map(tab => tab.waitForResponse('**/common-profile.json'));
  answerLate();
  await Promise.all(late);

  for (const tab of tabs) {
    await tab.getByTestId('profile').click();
    await expect(tab.getByRole('button', { name: 'Mia', exact: true })).toBeVisible();
  }
  // Nor has the device kept the late answer as Leo's profile, which it would show now.
  await page.route('**/common-profile.json', route => route.abort());
  await page.goto('/app/');
  await expect(page.getByTestId('profile')).toContainText('Leo');
});

test('when a change of child reaches only the server, the app finds out, and an unsent answer counts for the child before', async ({
  openApp,
}) => {
  const [{ name, problemIds }] = getCards({ targetLesson: 1, complexity: 1, number: 1 });
  const page = await openApp({ as: { name: 'Mia', target_lessons: 1, available_users: [{ name: 'Leo' }] } });
  const header = page.getByTestId('profile');
  await press(page, name);
  await solveAndGoOn(page, problemIds[0]);
  await solvePuzzle(page, problemIds[1]);
  await page.route('**/passing*', route => route.abort());
  const answer = page.waitForRequest('**/passing*');
  await submit(page);
  await answer;

  await page.goto('/app/');
  await header.click();
  await page.route('**/switch-user.json', async route => {
    await route.fetch();
    await page.route('**/gettoken*', question => question.abort());
    await route.abort();
  });
  const question = page.waitForRequest('**/gettoken*');
  await press(page, 'Leo');
  await question;
  await page.reload();
  await expect(header).toContainText('Mia');

  await page.unrouteAll();
  await expect(header).toContainText('Leo');
  await header.click();
  await press(page, 'Mia');
  await expect(header).toContainText('Mia');
  await expect(page.getByTestId('solved')).toHaveCount(1);
});

test('the profile form keeps what fits, and a late answer never changes the chosen town', async ({
  openApp,
  backend,
}) => {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  const page = await openApp({ path: '/app/kit', as: { name: 'Anna Maria' } });
  const close = () => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // A look alone saves nothing.
  await press(page, 'EditUserModal');
  await close();
  await press(page, 'EditUserModal');
  await page.getByLabel('Surname').fill('K'.repeat(29));
  await expect(page.getByText('Surname cannot be longer than 28 characters')).toBeVisible();
  await page.getByLabel('Surname').fill('Kim');

  // The answer to "L" comes after the one to "Lo".
  let answerFirst = () => {};
  await page.route(/geo\/search.*query=L$/, async route => {
    await new Promise<void>(resolve => {
      answerFirst = resolve;
    });
    await route.continue();
  });
  const town = page.getByLabel('Town');
  await town.fill('L');
  await town.fill('Lo');
  await press(page, 'London');
  const late = page.waitForResponse(/query=L$/);
  answerFirst();
  await late;
  await expect(town).toHaveValue('London');
  await expect(page.getByRole('button', { name: 'Lisbon' })).toHaveCount(0);
  // A town of no list has no code, whatever was chosen before.
  await town.fill('Little Snoring');

  await close();
  // The first name wasn't touched: another device may know a newer one.
  const form = { settingType: 3, userId: expect.any(Number) };
  await expect
    .poll(async () => (await backend.requests('/user/settings.json')).map(({ body }) => body))
    .toEqual([
      { ...form, lastName: 'Kim' },
      { ...form, cityOther: 'Little Snoring', cityCode: '' },
    ]);
});

test("a device's account is saved by e-mail and opens again with the password", async ({ openApp, backend }) => {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  await backend.addUser({ email: 'taken@example.com' });
  const page = await openApp({ path: '/app/kit', as: { name: 'Mia', anonymous: true, stars: 70 } });
  await press(page, 'SaveProgressModal');
  await press(page, 'Sign in with Email');
  const email = page.getByLabel('anna@example.com');
  await email.fill('taken@example.com');
  await press(page, 'Submit');
  await expect(page.getByText('Email already registered, try another one.')).toBeVisible();
  await email.fill('mia@example.com');
  await press(page, 'Submit');
  await press(page, 'Confirm');
  const form = page.getByRole('dialog');
  await form.getByLabel('Password', { exact: true }).fill('secret');
  await press(page, 'Save');
  await expect(page.getByText('Passwords do not match')).toBeVisible();
  await form.getByLabel('Retype password').fill('secret');
  await press(page, 'Save');
  await press(page, 'Got it!');

  const answer = await page.request.post('/auth/authenticate.json', {
    data: { login: 'mia@example.com', password: 'secret' },
  });
  const { refresh_token } = await answer.json();
  await page.evaluate(token => {
    localStorage.clear();
    localStorage.setItem('authToken', JSON.stringify(token));
  }, refresh_token);
  await page.goto('/app/');
  await expect(page.getByTestId('profile')).toContainText('Mia');
});

test('the code that opens the account elsewhere stands behind the gate and can be asked for again', async ({
  openApp,
  backend,
}) => {
  await backend.control('fault', { path: '/user/user-token.json', status: 404 });
  const page = await openApp({ path: '/app/kit', as: {} });
  await passParentGate(page);
  await press(page, 'TransferAccessModal');
  await press(page, 'Try again');
  await expect(page.getByRole('img', { name: 'Scan me' })).toBeVisible();
});

test('an address alone saves the account, and a deleted account leaves a new device behind', async ({
  openApp,
  backend,
}) => {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  await backend.addUser({ email: 'taken@example.com' });
  const page = await openApp({ path: '/app/kit', as: { anonymous: true } });
  await press(page, 'SaveAccountScreen');
  const email = page.getByLabel('Your email');
  await email.fill('taken@example.com');
  await press(page, 'Save');
  await expect(email).toHaveAttribute('aria-invalid', 'true');
  await email.fill('mia@example.com');
  await press(page, 'Save');
  await expect(email).toHaveCount(0);

  await press(page, 'DeleteAccount');
  await press(page, 'Delete');
  await expect(page.getByText('I have an account')).toBeVisible();
  expect(await backend.requests('/user/remove-current-user.json')).toHaveLength(1);
});

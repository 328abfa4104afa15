import type { Page } from '@playwright/test';
import { Backend } from './backend';
import { expect, test } from './fixtures';
import { Mailbox } from './Mailbox';
import { passParentGate } from './passParentGate';

const UPRIGHT = { width: 390, height: 844 };
const ON_ITS_SIDE = { width: 844, height: 390 };
const ANN = { name: 'Ann', email: 'ann@example.com', password: 'secret of Ann' };

test.use({ viewport: UPRIGHT });

/** From the welcome of a new device to the ways of signing in. */
async function openMethods(page: Page): Promise<void> {
  await page.getByText('I have an account').click();
  await expect(page.getByRole('heading', { name: 'Log in to' })).toBeVisible();
}

async function expectDashboardOf(name: string, page: Page): Promise<void> {
  await page.setViewportSize(ON_ITS_SIDE);
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByText(name)).toBeVisible();
}

test('a wrong password is told and nothing typed is lost; the right one opens the child’s dashboard', async ({
  openApp,
  backend,
}) => {
  const page = await openApp();
  await backend.addUser(ANN);
  await openMethods(page);
  await page.getByRole('button', { name: 'Email or ID' }).click();
  const login = page.getByRole('textbox', { name: 'Email or ID' });
  const password = page.getByLabel('Password');
  await login.fill(ANN.email);
  await password.fill('secret');
  await page.getByRole('button', { name: 'Log in' }).click();
  const message = page.getByText('Incorrect login details');
  await expect(message).toBeVisible();
  await expect(login).toHaveValue(ANN.email);
  await expect(password).toHaveValue('secret');

  await password.fill(ANN.password);
  await expect(message).toBeHidden();
  // A right password isn't called wrong when the server fails.
  await backend.control('fault', { path: '/auth/authenticate.json', status: 503 });
  await password.press('Enter');
  await page.getByRole('alertdialog', { name: 'maintenance' }).getByRole('button').click();
  await expect(page.getByRole('form').getByText('maintenance')).toBeVisible();
  await expect(message).toBeHidden();
  await password.press('Enter');
  await expectDashboardOf(ANN.name, page);
});

async function askForLetter(page: Page, address: string): Promise<void> {
  await openMethods(page);
  await page.getByRole('button', { name: 'Email or ID' }).click();
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  await page.getByRole('textbox', { name: 'email address' }).fill(address);
  await page.getByRole('button', { name: 'Send' }).click();
}

test('a forgotten password: a letter’s link leads to a new one, once and for an hour', async ({ page }) => {
  const mailbox = new Mailbox();
  const backend = await Backend.start({ MAIL_URL: await mailbox.open() });
  const takeLink = async () => {
    await expect.poll(() => mailbox.letters.length).toBe(1);
    return mailbox.letters.pop()!.match(/http:\S+/)![0];
  };
  const recover = (identifier: string) =>
    page.request.post(`${backend.url}/user/recovery/create-recovery.json`, { data: { identifier } });
  try {
    await backend.addUser(ANN);
    await page.goto(`${backend.url}/app/`);
    await askForLetter(page, 'ann@');
    const address = page.getByRole('textbox', { name: 'email address' });
    await expect(address).toHaveAttribute('aria-invalid', 'true');
    await address.fill(ANN.email);
    await address.press('Enter');
    await expect(page.getByText('Check your inbox at a***@example.com')).toBeVisible();
    // Nobody learns who has an account here.
    expect(await (await recover('amy@example.com')).json()).toEqual(await (await recover('abe@example.com')).json());

    const link = await takeLink();
    const letterPage = await page.context().newPage();
    await letterPage.goto(link);
    await letterPage.getByLabel('New password').fill('another secret');
    await letterPage.getByRole('button', { name: 'Save' }).click();
    await expect(letterPage.getByText('Your new password is saved.')).toBeVisible();
    await letterPage.goto(link);
    await expect(letterPage.getByText('This link no longer works.')).toBeVisible();

    await recover(ANN.email);
    const late = await takeLink();
    expect((await letterPage.goto(late))!.status()).toBe(200);
    await backend.control('clock', { offset_ms: 3_601_000 });
    expect((await letterPage.goto(late))!.status()).toBe(410);

    await page.getByRole('button', { name: 'Back to login' }).click();
    await page.getByRole('button', { name: 'Email or ID' }).click();
    await page.getByRole('textbox', { name: 'Email or ID' }).fill(ANN.email);
    await page.getByLabel('Password').fill('another secret');
    await page.getByRole('button', { name: 'Log in' }).click();
    await expectDashboardOf(ANN.name, page);
  } finally {
    await backend.stop();
    mailbox.close();
  }
});

test('a server without a mail account promises no letter', async ({ openApp }) => {
  const page = await openApp();
  await askForLetter(page, ANN.email);
  await expect(page.getByRole('alert')).toHaveText('Something went wrong');
  await expect(page.getByRole('textbox', { name: 'email address' })).toHaveValue(ANN.email);
});

test('another company’s page can refuse, or sign in to the account that belongs to it', async ({ openApp }) => {
  const page = await openApp();
  await openMethods(page);
  const google = page.getByRole('button', { name: 'Sign in with Google' });
  const companyPage = page.frameLocator('iframe');
  await google.click();
  await companyPage.getByRole('button', { name: 'Refuse' }).click();
  const alert = page.getByRole('alertdialog', { name: 'Google' });
  await expect(alert).toContainText('The sign-in was refused.');
  await alert.getByRole('button').click();

  await google.click();
  await companyPage.getByRole('button', { name: 'Sign in' }).click();
  await expectDashboardOf('Alex', page);
});

test('a link opens a known company’s page only; a new sign-in there is added to the account at hand', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: { name: 'Ben' }, path: '/app/social/elsewhere' });
  await passParentGate(page);
  await expect(page.getByRole('heading', { name: 'Log in to' })).toBeVisible();
  expect(await backend.requests('/auth/social')).toEqual([]);

  const openPage = async () => {
    await page.goto('/app/social/vkontakte');
    await passParentGate(page);
  };
  const companyPage = page.frameLocator('iframe');
  await openPage();
  // Another account would take the place of one that was never saved.
  await companyPage.getByRole('button', { name: 'Sign in' }).click();
  const warning = page.getByRole('alertdialog', { name: 'This account was never saved' });
  await expect(warning).toContainText('Ben ★');
  await warning.getByRole('button', { name: 'Cancel' }).click();
  await expectDashboardOf('Ben', page);

  await page.setViewportSize(UPRIGHT);
  await openPage();
  await companyPage.getByRole('button', { name: 'New account' }).click();
  await expectDashboardOf('Ben', page);
});

test('a family whose sign-in may stop working gets another one, and is asked only once', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: { name: 'Ben', socialNetworks: [{ name: 'google' }] }, path: 'about:blank' });
  await page.setViewportSize(ON_ITS_SIDE);
  await backend.control('app-config', { experiments: { forceRegisterRuAudience: true } });
  await backend.addUser(ANN);
  await page.goto('/app/');
  const email = page.getByRole('textbox', { name: "What's your email?" });
  const save = page.getByRole('button', { name: 'Save' });
  for (const [address, refusal] of [
    ['ben', 'Email invalid, check the format.'],
    [ANN.email, 'Email already registered, try another one.'],
  ]) {
    await email.fill(address);
    await save.click();
    await expect(page.getByText(refusal)).toBeVisible();
  }
  await email.fill('ben@example.com');
  await save.click();

  const password = page.getByLabel('Password');
  await password.fill('12345');
  await expect(save, 'the stage before has faded').toHaveCount(1);
  await save.click();
  await expect(page.getByText('Password must be at least 6 characters long')).toBeVisible();
  await password.fill('123456');
  await save.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expectDashboardOf('Ben', page);

  const asked = page.waitForResponse(/service\/user\/properties/);
  await page.reload();
  await asked;
  await expectDashboardOf('Ben', page);
  await expect(email).toHaveCount(0);
});

/** What Safari does when nobody comes for a week. */
async function forgetEverything(page: Page): Promise<void> {
  await page.evaluate(async () => {
    localStorage.clear();
    for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name!);
  });
  await page.reload();
}

test('a child comes back though the browser has forgotten it, unless it was signed out', async ({
  openApp,
  backend,
}) => {
  const page = await openApp();
  const welcome = page.getByRole('button', { name: 'Start' });
  await expect(welcome).toBeVisible();
  const { refresh_token } = await backend.addUser({ name: 'Ann', stars: 37 });
  await page.evaluate(token => localStorage.setItem('authToken', JSON.stringify(token)), refresh_token);
  await page.reload();
  await expectDashboardOf('Ann', page);
  await forgetEverything(page);
  await expectDashboardOf('Ann', page);

  await backend.control('app-config', { experiments: { noParentGate: true } });
  await page.goto('/app/parent/settings');
  // A sign-out counts though the backend can't hear of it yet.
  await page.route('**/auth/**', route => route.abort());
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Continue' }).click();
  await expect(welcome).toBeVisible();
  await page.unroute('**/auth/**');
  const heard = page.waitForResponse(response => response.request().method() === 'DELETE');
  await page.reload();
  await heard;
  await expect(welcome).toBeVisible();
  await forgetEverything(page);
  await expect(welcome).toBeVisible();
});

import type { Page } from '@playwright/test';
import { getProblem } from '../server/puzzles';
import { getCards } from '../server/training/logicCourse';
import { expect, test } from './fixtures';
import { enterZone, press, tabs } from './parentZone';

const CHILD = { targetLessons: 1, name: 'Mia' };
const [{ name: CARD, problemIds: PROBLEMS }] = getCards({ targetLesson: 1, complexity: 1, number: 1 });
const MEMORY = 'Memory';

async function openSettings(page: Page): Promise<void> {
  await enterZone(page);
  await tabs(page).last().click();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
}

/** Goes by the first tab, as the header with the button may be hidden on a page that was scrolled down. */
async function leaveZone(page: Page): Promise<void> {
  await tabs(page).first().click();
  await press(page, 'Child zone');
}

test('a limit of 15 minutes stops a child who has played for 15, "Unlimited" lets it go on', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: CHILD, path: 'about:blank' });
  await backend.control('app-config', { experiments: { noParentGate: true } });
  await page.route('**/analytics/api/activity', route =>
    route.continue({ postData: { id: null, duration: 900_000, durationsByType: { other: 900_000 } } }),
  );
  await page.goto('/app/parent/settings');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).last().click();
  await press(page, /^Screen-time limit/);
  // The limit is shown although it can't be sent yet, and is sent after the app was opened again.
  const limit = '**/analytics/api/preferences/*';
  await page.route(limit, route => (route.request().method() === 'PUT' ? route.abort() : route.fallback()));
  await page.getByRole('radio', { name: '15 minutes' }).click();
  await press(page, 'Back');
  const row = page.getByRole('button', { name: /^Screen-time limit/ });
  await expect(row).toContainText('15 minutes per day');
  const saved = () =>
    page.waitForResponse(answer => answer.request().method() === 'PUT' && answer.url().includes('preferences'));
  const sent = saved();
  await page.unroute(limit);
  await page.goto('/app/parent/settings');
  await sent;
  await expect(row).toContainText('15 minutes per day');
  // While the server doesn't answer, the app shows the known limit, not "Unlimited".
  await backend.control('fault', { path: '/service/analytics/api/preferences', method: 'GET', delayMs: 60_000 });
  await page.goto('/app/parent/settings');
  await expect(row).toContainText('15 minutes per day');

  await leaveZone(page);
  await press(page, CARD);
  await expect(page.getByText('Screen-time limit reached')).toBeVisible();
  await page.goto('/app/memory');
  await expect(page.getByText('Screen-time limit reached')).toBeVisible();
  const unlimited = page.getByRole('radio', { name: 'Unlimited' });
  await press(page, 'Change the limit in Settings');
  await expect(unlimited).toBeVisible();
  await page.goBack();
  await expect(unlimited).toBeHidden();
  await press(page, 'Change the limit in Settings');
  await Promise.all([saved(), unlimited.click()]);
  await press(page, 'Close');
  await press(page, CARD);
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
});

test('a track that loads anew behind the parents’ pages shows the next card to the child who comes back', async ({
  openApp,
}) => {
  const page = await openApp({ as: { ...CHILD, solved: 6 } });
  await openSettings(page);
  await press(page, /^Parental controls/);
  const loaded = page.waitForResponse(/cabinet\/exercise/);
  await page.getByRole('switch').first().click();
  await loaded;
  await press(page, 'Back');
  await leaveZone(page);
  const open = page.getByTestId('logic-card').filter({ hasNot: page.getByTestId('solved') });
  await expect(open.first()).toBeInViewport();
});

test('a game that is switched off is gone from the child’s side; a refusal puts the switch back, a lost connection only delays', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: CHILD });
  await openSettings(page);
  await press(page, /^Parental controls/);
  await page.getByRole('tab', { name: 'Games' }).click();
  const memory = page.getByRole('switch', { name: MEMORY });
  const bans = '/service/training/side-courses/api/user/banned-activity';
  await backend.control('fault', { path: bans, method: 'POST', status: 400, times: 1 });
  await memory.click();
  await page.getByRole('alertdialog', { name: MEMORY }).getByRole('button').click();
  await expect(memory).toBeChecked();

  // The choice finds no way to the server before the app is closed.
  await page.route(`**${bans}`, route => (route.request().method() === 'POST' ? route.abort() : route.fallback()));
  await memory.click();
  await expect(memory).not.toBeChecked();
  await press(page, 'Back');
  await leaveZone(page);
  const showsGames = async () => {
    await page.getByRole('tab', { name: 'Games' }).click();
    await expect(page.getByRole('button', { name: 'Music' })).toBeVisible();
    await expect(page.getByRole('button', { name: MEMORY })).toHaveCount(0);
  };
  await showsGames();
  await page.unroute(`**${bans}`);
  await page.reload();
  await expect
    .poll(() => backend.requests(bans))
    .toContainEqual(expect.objectContaining({ method: 'POST', body: { banned: ['game:memory'], unbanned: [] } }));
  await showsGames();

  // A link to the game leads only to the child's home.
  const asked = page.waitForResponse(`**${bans}`);
  await page.goto('/app/memory');
  await asked;
  await page.getByRole('tab', { name: 'Games' }).click();
  await press(page, 'Music');
});

test('a switch is saved at once and alone, and moves in every tab; a look saves nothing', async ({
  openApp,
  backend,
  context,
}) => {
  const page = await openApp({ as: CHILD });
  const saved = () => backend.requests('/user/settings.json');
  await openSettings(page);
  const title = page.getByRole('heading', { name: 'Settings' });
  await title.hover();
  await page.mouse.wheel(0, 600);
  await expect(title).not.toBeInViewport();
  await tabs(page).nth(1).click();
  await tabs(page).last().click();
  await expect(title).toBeInViewport();
  expect(await saved()).toEqual([]);

  await backend.control('app-config', { experiments: { noParentGate: true } });
  const otherTab = await context.newPage();
  await otherTab.goto('/app/parent/settings');
  await otherTab.getByRole('switch', { name: 'Text of puzzles' }).click();
  const body = { settingsType: 4, userId: expect.any(Number), withProblemsTextsApp: true };
  await expect.poll(saved).toEqual([expect.objectContaining({ body })]);
  await expect(page.getByRole('switch', { name: 'Text of puzzles' })).toBeChecked();
});

test('where a parent takes the arrow away, an answer goes out by itself and the next puzzle comes', async ({
  openApp,
}) => {
  const page = await openApp({ as: CHILD });
  await openSettings(page);
  await page.getByRole('switch', { name: 'Answer confirmation button', checked: true }).click();
  await leaveZone(page);
  await press(page, CARD);
  for (const problemId of PROBLEMS) {
    const [right] = getProblem(problemId)!.solution.selectedVariants;
    await page.getByTestId(`variant-${right}`).click();
    await expect(page.getByRole('button', { name: /^(Submit|Continue)$/ })).toHaveCount(0);
  }
  await expect(page.getByTestId('solved')).toHaveCount(1);
});

test('another language takes nothing from the child', async ({ openApp }) => {
  const page = await openApp({ as: { ...CHILD, solved: 3 } });
  await openSettings(page);
  await press(page, 'English');
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await press(page, 'Change language');
  await expect(page.getByRole('button', { name: 'Für Eltern' })).toBeVisible();
  await expect(page.getByTestId('solved')).toHaveCount(3);
});

test('an e-mail address and a password save the account; whatever is refused can be mended', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: CHILD });
  await backend.addUser({ name: 'Ann', email: 'ann@example.com', password: 'secret of Ann' });
  await openSettings(page);
  // Saving the account loads the profile anew, which mustn't undo this choice.
  const music = page.getByRole('switch', { name: 'Music' });
  await music.click();
  await press(page, 'Save progress');
  await press(page, 'Sign in with Email');
  const address = page.getByRole('textbox', { name: "What's your email?" });
  await address.fill('ann@example.com');
  await press(page, 'Submit');
  await expect(page.getByText('Email already registered')).toBeVisible();
  await address.fill('mia@example.com');
  await press(page, 'Submit');
  await press(page, 'Continue');
  await expect(page.getByRole('dialog', { name: 'Create password' })).toBeFocused();
  await page.getByLabel('Password', { exact: true }).fill('short');
  await press(page, 'Save');
  await expect(page.getByText('at least 6 characters')).toBeVisible();
  await expect(page.getByText('Passwords do not match')).toBeVisible();
  await page.getByLabel('Password', { exact: true }).fill('long enough');
  await page.getByLabel('Retype password').fill('long enough');
  await backend.control('fault', { path: '/user/settings.json', status: 400, times: 1 });
  await press(page, 'Save');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Save');
  await expect(page.getByText('Account saved!')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Save progress' })).toHaveCount(0);
  await expect(music).not.toBeChecked();
});

test('an account that was never saved is left only by a parent who has heard what is lost', async ({ openApp }) => {
  const page = await openApp({ as: { ...CHILD, available_users: [{ name: 'Leo' }] } });
  await openSettings(page);
  const question = page.getByRole('alertdialog', { name: 'This account was never saved' });
  await press(page, 'Log out');
  // Mia has got the stars that welcome a new child.
  await expect(question).toContainText('Mia ★ 20, Leo ★ 0. If you leave this account');
  await question.getByRole('button', { name: 'Cancel' }).click();
  await press(page, 'Delete account');
  await press(page, 'different account');
  await question.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('button', { name: 'Start' })).toBeVisible();
});

test('only the right word deletes the account, in any letter case; the app begins anew', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: CHILD });
  await openSettings(page);
  await press(page, 'Delete account');
  await press(page, 'Need to delete the account for good');
  const word = page.getByRole('textbox');
  await word.fill('remove');
  await press(page, 'Delete');
  await expect(word).toHaveAttribute('aria-invalid', 'true');
  expect(await backend.requests('/user/remove-current-user.json')).toEqual([]);
  await word.fill(' dElEtE ');
  await press(page, 'Delete');
  await expect(page.getByRole('button', { name: 'Start' })).toBeVisible();
});

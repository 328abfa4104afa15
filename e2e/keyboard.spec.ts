import type { Locator, Page } from '@playwright/test';
import type { ActivityReport } from '../contract/activeTime';
import { expect, test } from './fixtures';
import { tabs } from './parentZone';
import { readGate } from './passParentGate';

test.use({ hasTouch: false });

/** A control has to be reached with fewer presses of the Tab key than these. */
const PATIENCE = 60;

/** Goes to the control by the Tab key alone, as who has no mouse does. */
async function press(control: Locator, key: 'Enter' | 'Space' = 'Enter'): Promise<void> {
  const page = control.page();
  await control.waitFor();
  const isReached = () => control.evaluate(element => element === document.activeElement);
  for (let stops = 0; !(await isReached()); stops++) {
    expect(stops, `stops before ${control}`).toBeLessThan(PATIENCE);
    await page.keyboard.press('Tab');
  }
  await page.keyboard.press(key);
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

test('a new family comes to its course and sets a limit by keyboard alone', async ({ openApp, backend }) => {
  test.slow();
  const page = await openApp({ path: 'about:blank' });
  await page.clock.install();
  await page.goto('/app/');
  for (const name of ['Start', "Let's go"]) await press(button(page, name));
  await press(page.getByRole('radio', { name: 'Girl' }), 'Space');
  await expect(page.getByRole('radio', { name: 'Girl' })).toBeChecked();
  for (const name of ['Continue', '8 years', 'Training for mind sports']) await press(button(page, name));
  await expect(page.getByRole('heading', { name: 'What does your kid enjoy?' })).toBeFocused();
  await press(page.getByRole('checkbox', { name: 'Games' }), 'Space');
  await press(button(page, 'Continue'));
  await expect(page.getByText('The profile is ready!')).toBeVisible();
  await press(button(page, 'Continue'));
  for (const question of ['add and subtract', 'comes next', 'differences', 'the time', 'heaviest', 'arrows']) {
    await expect(page.getByRole('heading', { name: question })).toBeFocused();
    await press(button(page, 'Not sure'));
  }
  for (const name of ['Continue', '3 days a week', 'Start learning']) await press(button(page, name));
  await expect(page.getByText('Configuring difficulty')).toBeVisible();
  await page.clock.fastForward(10_000);
  await page.clock.runFor(5000);

  await press(button(page, 'For Parents'));
  // The keys count as play, as touches do.
  const getPlayed = async () => {
    const reports = await backend.requests('/service/analytics/api/activity');
    return reports.reduce((sum, { body }) => sum + (body as ActivityReport).duration, 0);
  };
  await page.clock.fastForward(30_000);
  await expect.poll(getPlayed).toBeGreaterThan(25_000);
  for (const digit of await readGate(page)) await press(button(page, String(digit)));
  const survey = page.getByRole('dialog', { name: 'How can we help you?' });
  await expect(survey).toBeFocused();
  await press(survey.getByRole('button', { name: 'Close' }));
  await press(tabs(page).last());
  await press(button(page, /^Screen-time limit/));
  await press(page.getByRole('radio', { name: '15 minutes' }), 'Space');
  await press(button(page, 'Back'));
  await expect(button(page, /^Screen-time limit/)).toContainText('15 minutes per day');
});

test('an open notice keeps the keys, closes by a click alone and gives the focus back', async ({
  openApp,
  backend,
}) => {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  const page = await openApp({ path: '/app/kit', as: {} });
  const opener = button(page, 'SideProblemBlockModal');
  await opener.focus();
  await page.keyboard.press('Enter');
  const notice = page.getByRole('dialog');
  await expect(notice).toBeFocused();
  await expect(notice).toHaveAccessibleName(/\w/);
  // After the notice's last control the focus goes to those of the browser, then back to the first one.
  const isKept = () => document.activeElement === document.body || document.activeElement?.closest('[role=dialog]');
  for (let stops = 0; stops < 5; stops++) {
    await page.keyboard.press('Tab');
    expect(await page.evaluate(isKept)).toBeTruthy();
  }
  // As screen readers press.
  await notice.getByRole('button', { name: 'Close' }).dispatchEvent('click');
  await expect(notice).toHaveCount(0);
  await expect(opener).toBeFocused();
});

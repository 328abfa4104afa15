import type { Locator, Page } from '@playwright/test';
import { getCards } from '../server/training/logicCourse';
import { expect, test } from './fixtures';
import type { View } from './passParentGate';
import { solveAndGoOn } from './solvePuzzle';

test.use({ viewport: { width: 390, height: 844 } });

/** The next page slides in from beside the frame, where a press on the stage would miss it. */
async function touch(control: Locator): Promise<void> {
  await expect(control).toBeInViewport({ ratio: 0.9 });
  await control.click();
}
const press = (view: View, name: string) => touch(view.getByRole('button', { name, exact: true }));
const dashboard = (view: View) => view.getByRole('tablist');

/** The shortest way: older children are asked the least. */
async function answerForOlderChild(view: View): Promise<void> {
  await press(view, 'Start');
  await press(view, "Let's go");
  await press(view, 'Continue');
  await press(view, '9–15 years');
  await press(view, 'Every day');
  await press(view, 'Start learning');
}

/** Lets ten seconds pass, in which the ring fills, and the short bounce after them. */
async function fillRing(page: Page): Promise<void> {
  await page.clock.fastForward(10_000);
  await page.clock.runFor(5000);
}

test.describe('on the stage', () => {
  test.use({ viewport: { width: 1280, height: 900 }, hasTouch: false });

  test('a new family comes from the welcome to its own course, and stays there', async ({ openApp, backend }) => {
    test.slow();
    const page = await openApp({ path: 'about:blank' });
    await page.clock.install();
    await page.goto('/');
    const app = page.frameLocator('#app');
    const isUpright = () =>
      page.locator('#device').evaluate(({ clientWidth, clientHeight }) => clientHeight > clientWidth);

    await press(app, 'Start');
    await press(app, "Let's go");
    await touch(app.getByRole('radio', { name: 'Girl' }));
    await app.getByRole('textbox').fill('Mia');
    // A look back at the page before takes nothing away.
    await press(app, 'Back');
    await press(app, "Let's go");
    await expect(app.getByRole('radio', { name: 'Girl' })).toBeChecked();
    await press(app, 'Continue');
    await press(app, '4–5 years');
    // The parent corrects the age: other goals are offered, then.
    await expect(app.getByRole('button', { name: 'Preparation for primary school' })).toBeVisible();
    await press(app, 'Back');
    await press(app, '8 years');
    await press(app, 'Training for mind sports');
    await touch(app.getByRole('checkbox', { name: 'Games' }));
    await press(app, 'Continue');
    await expect(app.getByText('The profile is ready!')).toBeVisible();
    await press(app, 'Continue');
    for (const question of ['add and subtract', 'comes next', 'differences', 'the time', 'heaviest', 'arrows']) {
      await expect(app.getByRole('heading', { name: question })).toBeVisible();
      await press(app, 'Not sure');
    }
    await press(app, 'Continue');
    await press(app, '3 days a week');
    await press(app, 'Start learning');

    await expect(app.getByText('Configuring difficulty')).toBeVisible();
    expect(await isUpright()).toBe(true);
    await fillRing(page);
    await expect(dashboard(app)).toBeVisible();
    await expect(app.getByText('Mia')).toBeVisible();
    await expect(app.getByText('Age 7–8')).toBeVisible();
    expect(await isUpright()).toBe(false);
    const [{ body }] = await backend.requests('/user/settings.json');
    expect(body).toMatchObject({ targetLessons: 1, gradeId: 2, goal: 5, firstName: 'Mia' });

    await page.reload();
    await expect(dashboard(app)).toBeVisible();
    await expect(app.getByText('Mia')).toBeVisible();
  });
});

test('the first card that a new family solves gets its tick', async ({ openApp }) => {
  const page = await openApp();
  await answerForOlderChild(page);
  await dashboard(page).waitFor();
  await page.setViewportSize({ width: 844, height: 390 });
  const [{ name, problemIds }] = getCards({ targetLesson: 2, complexity: 1, number: 1 });
  await press(page, name);
  for (const problemId of problemIds) await solveAndGoOn(page, problemId);
  await expect(page.getByTestId('solved')).toHaveCount(1);
});

test('a server that is lost during the ring costs one more press, not a second account', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ path: 'about:blank' });
  // The hardest case: the account is made, and only the answer is lost.
  await page.route('**/user/registration', async route => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await page.clock.install();
  await page.goto('/app/');
  await answerForOlderChild(page);
  await expect(page.getByText('0%')).toBeVisible();
  await fillRing(page);
  await expect(page.getByRole('alert')).toContainText("The course isn't ready yet");
  await press(page, 'Try again');
  await expect(page.getByRole('button', { name: 'Try again' })).toBeDisabled();
  await page.clock.runFor(4000);

  await page.unrouteAll({ behavior: 'wait' });
  const again = page.getByRole('button', { name: 'Try again', exact: true });
  await again.click({ timeout: 5000 }).catch(() => {
    // The last try got through by itself meanwhile.
  });
  await expect(dashboard(page)).toBeVisible();
  const registrations = await backend.requests('/user/registration');
  expect(registrations.length).toBeGreaterThan(1);
  expect(new Set(registrations.map(({ headers }) => headers['idempotency-key'])).size).toBe(1);
});

test('the goal of a younger child is not kept for an older one', async ({ openApp, backend }) => {
  const page = await openApp();
  await press(page, 'Start');
  await press(page, "Let's go");
  await press(page, 'Continue');
  await press(page, '7 years');
  await press(page, 'Liftoff of logical thinking');
  await press(page, 'Back');
  // The browser's own button goes one question back, too.
  await expect(page.getByRole('button', { name: 'Training for mind sports' })).toBeVisible();
  await page.goBack();
  await press(page, '9–15 years');
  await press(page, 'Every day');
  await press(page, 'Start learning');
  await expect.poll(() => backend.requests('/user/settings.json')).toHaveLength(1);
  const [{ body }] = await backend.requests('/user/settings.json');
  expect(body).toEqual({ settingType: 0, targetLessons: 2, gradeId: 3, firstName: '' });
});

/** What reaches beyond the screen or its own button, and what would have to be scrolled although it is no list. */
function findCutOff(): string[] {
  const shown = [...document.querySelectorAll<HTMLElement>('#root *')].filter(
    element => element.checkVisibility({ opacityProperty: true }) && !element.closest('[aria-hidden=true]'),
  );
  const isList = (element: Element) => element.querySelector('[role=checkbox]') !== null;
  const scrolled = shown.filter(
    element =>
      /auto|scroll/.test(getComputedStyle(element).overflowY) &&
      element.scrollHeight > element.clientHeight + 1 &&
      !isList(element),
  );
  const cut = shown.filter(element => {
    const isText = [...element.childNodes].some(({ nodeType, textContent }) => nodeType === 3 && textContent?.trim());
    if (!isText || element.closest('[role=checkbox]')) return false;
    const { left, right, top, bottom } = element.getBoundingClientRect();
    const frame = (element.closest('[role=button]') ?? document.documentElement).getBoundingClientRect();
    const reach = Math.max(frame.left - left, right - frame.right, frame.top - top, bottom - frame.bottom);
    return reach > 1 || element.scrollWidth > element.clientWidth + 1;
  });
  return [...scrolled, ...cut].map(element => element.textContent.slice(0, 60));
}

for (const [device, viewport, locale] of [
  ['a small phone', { width: 360, height: 640 }, 'de-DE'],
  ['a small phone', { width: 360, height: 640 }, 'ru-RU'],
  ['a tablet', { width: 834, height: 1112 }, 'en-US'],
] as const) {
  test.describe(`${device}, ${locale}`, () => {
    test.use({ viewport, locale });

    test('shows every page whole', async ({ openApp }) => {
      const page = await openApp();
      const buttons = page.getByRole('button').filter({ visible: true });
      const pages = page.getByRole('heading');
      let title = '';
      /** Looks at the page that comes after the last one, when it stands still. */
      const look = async () => {
        await expect(pages).toHaveCount(1);
        await expect(pages).not.toHaveText(title);
        title = await pages.innerText();
        await expect.poll(() => page.evaluate(findCutOff), title).toEqual([]);
      };
      await look();
      await buttons.first().click();
      // Overview, name, age, goal: the last button goes on, or gives an answer that leads through all pages.
      for (const answer of [-1, -1, 1, 1]) {
        await look();
        await buttons.nth(answer).click();
      }
      await look();
      await page.getByRole('checkbox').first().click();
      await buttons.last().click();
      for (let count = 0; count < 10; count++) {
        await look();
        await buttons.last().click();
      }
      await look();
      await expect(page.getByText('%')).toBeVisible();
    });
  });
}

import type { Page } from '@playwright/test';
import type { ActivityReport } from '../contract/activeTime';
import { FILMS } from '../server/catalogue/films';
import { SIDE_THREADS } from '../server/training/courses';
import { expect, test } from './fixtures';
import { enterZone, press, tabs } from './parentZone';
import { PROBLEMS, solveNumbers } from './solveNumbers';
import { chooseWrongCard, solveAndGoOn, submit } from './solvePuzzle';

const CHILD = { targetLessons: 1 };
const QUIZ = SIDE_THREADS.find(({ isQuiz, targetLesson }) => isQuiz && targetLesson === 1)!;

const openTopic = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const sideProblems = (page: Page) => page.getByTestId('side-problem');

/** Safari opens a page only while it handles a press. */
const openLikeSafari = (page: Page) =>
  page.addInitScript(() => {
    const { open } = window;
    window.open = (...all) => (window.event?.type === 'click' ? open.apply(window, all) : null);
  });

test('a worksheet opens as a real PDF file', async ({ openApp, context, page }) => {
  await openLikeSafari(page);
  await openApp({ as: CHILD });
  await page.getByText('Printables').click();
  const file = context.waitForEvent('request', request => request.url().includes('.pdf'));
  await page.getByRole('button', { name: 'Find the shadows' }).click();
  const answer = await fetch((await file).url());
  expect(answer.headers.get('content-type')).toBe('application/pdf');
  expect((await answer.text()).slice(0, 5)).toBe('%PDF-');
});

const openPatterns = async (page: Page) => {
  await press(page, 'All categories');
  await press(page, 'Patterns');
};
const close = (page: Page) => page.getByRole('button', { name: 'Close', exact: true }).last().click();

test('when the time is up, neither back nor a tile leads into the puzzle; new time does', async ({ openApp, page }) => {
  let state = 'active';
  await page.clock.install();
  await page.route('**/analytics/api/activity', route => route.fulfill({ json: { id: 1, state } }));
  await openApp({ as: CHILD });
  const puzzle = page.getByRole('button', { name: 'What comes next?' }).first();
  const notice = page.getByText('Screen-time limit reached');
  await openPatterns(page);
  await puzzle.click();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();

  state = 'cooldown';
  await page.clock.fastForward(30_000);
  await expect(notice).toBeVisible();
  await page.goBack();
  await openPatterns(page);
  await puzzle.click();
  await expect(notice).toBeVisible();

  state = 'active';
  await page.clock.fastForward(30_000);
  await expect(notice).toBeHidden();
  await puzzle.click();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
});

test('when the time is up, dialogs close, and a game and a film stop; with new time the child goes on there', async ({
  openApp,
  backend,
  page,
}) => {
  let state = 'active';
  await page.clock.install();
  await page.route('**/analytics/api/activity', route => route.fulfill({ json: { id: 1, state } }));
  const notice = page.getByText('Screen-time limit reached');
  const runOut = async () => {
    state = 'cooldown';
    await page.clock.fastForward(30_000);
    await expect(notice).toBeVisible();
  };
  const allowMore = async () => {
    state = 'active';
    await press(page, 'Allow another 10 minutes');
    await expect(notice).toBeHidden();
  };
  const messages = [1, 2].map(id => ({ id, title: 'Hello', description: 'New puzzles are here.', button: 'Great' }));
  await backend.control('app-config', { messages, experiments: { noParentGate: true } });
  await openApp({ as: CHILD });
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('heading').click();
  await runOut();
  await expect(dialog).toHaveCount(0);
  await allowMore();

  await openTopic(page, 'Games');
  await press(page, 'One line');
  const figure = page.frameLocator('iframe[title="one-line"]').locator('svg');
  await expect(figure).toBeVisible();
  await runOut();
  await allowMore();
  await expect(figure).toBeVisible();
  await close(page);

  await openTopic(page, 'Films and quizzes');
  await press(page, FILMS[0].name);
  const player = page.frameLocator('iframe[title="vimeo-player"]');
  const film = player.locator('video');
  const isPaused = () => film.evaluate((element: HTMLVideoElement) => element.currentTime > 0 && element.paused);
  await expect.poll(() => film.evaluate((element: HTMLVideoElement) => element.currentTime)).toBeGreaterThan(0);
  await runOut();
  await expect.poll(isPaused).toBe(true);
  await allowMore();
  // The button never rests.
  await player.getByRole('button', { name: 'Play' }).click({ force: true });
  await expect.poll(isPaused).toBe(false);
});

test('a kind of puzzle that a parent switches off without a network is gone at once, from the track and from its category', async ({
  openApp,
  context,
}) => {
  const page = await openApp({ as: CHILD });
  const puzzles = page.getByRole('button', { name: 'What comes next?' });
  const others = page.getByRole('button', { name: 'In the mirror' });
  await openPatterns(page);
  await expect(puzzles.first()).toBeVisible();
  await close(page);
  await expect(others).toHaveCount(0);
  await close(page);

  await enterZone(page);
  await tabs(page).last().click();
  await press(page, /^Parental controls/);
  const ownSwitch = page.getByRole('switch', { name: 'What comes next?' });
  await expect(ownSwitch).toBeVisible();
  await context.setOffline(true);
  await ownSwitch.click();
  await press(page, 'Back');
  await tabs(page).first().click();
  await press(page, 'Child zone');
  await expect(page.getByRole('button', { name: 'Shadows' }).first()).toBeVisible();
  await expect(puzzles).toHaveCount(0);
  await openPatterns(page);
  await expect(others.first()).toBeVisible();
  await expect(puzzles).toHaveCount(0);
});

test('a side course leads from card to card', async ({ openApp }) => {
  const page = await openApp({ as: CHILD });
  await openTopic(page, 'Numbers');
  const [first, second, third] = [0, 1, 2].map(place => sideProblems(page).nth(place));

  // A locked card shows where to go instead.
  await third.click();
  await expect(first.locator('..').getByTestId('hand')).toBeVisible();

  await first.click();
  await solveAndGoOn(page, PROBLEMS[0]);
  await expect(first.getByTestId('solved')).toBeVisible();
  await expect(second).not.toHaveAttribute('aria-disabled', 'true');
  await second.click();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
});

test('the last puzzle of a course brings its certificate at once, also when the course was begun anew', async ({
  openApp,
  backend,
  page,
}) => {
  test.slow();
  await openLikeSafari(page);
  await openApp({ as: { ...CHILD, name: 'Mia' } });
  const playToEnd = async () => {
    await solveNumbers(page, backend, PROBLEMS.length - 1);
    await page.reload();
    await openTopic(page, 'Numbers');
    await sideProblems(page)
      .filter({ hasNot: page.getByTestId('solved') })
      .click();
    await solveAndGoOn(page, PROBLEMS.at(-1)!);
  };
  await openTopic(page, 'Numbers');
  await expect(sideProblems(page).first()).toBeVisible();
  await playToEnd();

  const name = page.getByPlaceholder('Full name here, please');
  await name.fill('Mia Sun');
  const certificate = page.context().waitForEvent('request', request => request.url().includes('/certificate/'));
  await page.getByRole('button', { name: 'Download' }).click();
  expect((await fetch((await certificate).url())).headers.get('content-type')).toBe('application/pdf');

  await page.reload();
  await openTopic(page, 'Numbers');
  await page.getByRole('button', { name: 'Start course anew' }).click();
  await expect(sideProblems(page).first()).toBeVisible();
  await expect(page.getByTestId('solved')).toHaveCount(0);
  await playToEnd();
  await expect(name).toBeVisible();
});

test('a quiz opens from its card, and a wrong answer gets no tick among the categories', async ({ openApp }) => {
  const page = await openApp({ as: CHILD });
  await openTopic(page, 'Films and quizzes');
  const quiz = page.getByRole('button', { name: QUIZ.name });
  await quiz.click();
  await chooseWrongCard(page, QUIZ.getProblems({ 1: 1, 2: 1, 3: 1 })[1][0]);
  await submit(page);
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  await close(page);
  await press(page, 'All categories');
  await press(page, 'Courses');
  await expect(quiz.nth(1)).toBeVisible();
  await expect(page.getByTestId('done')).toHaveCount(0);
});

test('a film of our own plays to its end and counts as play without a touch; the dashboard is back', async ({
  openApp,
  backend,
  page,
}) => {
  await page.clock.install();
  await openApp({ as: CHILD });
  await openTopic(page, 'Films and quizzes');
  const film = page.getByRole('button', { name: FILMS[0].name });
  await film.click();
  const video = page.frameLocator('iframe[title="vimeo-player"]').locator('video');
  const getPlace = () => video.evaluate((element: HTMLVideoElement) => element.currentTime);
  for (let halfMinute = 0; halfMinute < 6; halfMinute += 1) {
    const place = await getPlace();
    await expect.poll(getPlace).toBeGreaterThan(place + 0.5);
    await page.clock.fastForward(29_000);
  }
  await video.evaluate((element: HTMLVideoElement) => {
    element.currentTime = element.duration - 0.2;
  });
  await expect(video).toHaveCount(0);
  await expect(film).toBeVisible();
  expect(await backend.requests('/media/films/1.mp4')).not.toHaveLength(0);
  const reports = await backend.requests('/service/analytics/api/activity');
  const times = reports.map(({ body }) => (body as ActivityReport).durationsByType['video:1'] ?? 0);
  expect(times.reduce((sum, time) => sum + time)).toBeGreaterThan(2 * 60_000);
});

test('a sticker that the stars suffice for comes by itself and is paid for', async ({ openApp, backend }) => {
  await backend.control('app-config', { experiments: { presentFunctionality: false } });
  const page = await openApp({ as: { ...CHILD, starsOnBalance: 60 }, path: '/app/collections' });
  const sticker = page.getByTestId('situational-card');
  // While another screen covers the dashboard, nobody would see the sticker.
  await expect(page.getByRole('button', { name: 'Bromli' })).toBeEnabled();
  expect(await backend.requests('/collection/card/situational')).toHaveLength(1);
  expect(await sticker.count()).toBe(0);
  await page.goBack();
  await expect(sticker).toBeVisible();
  await expect(sticker).toHaveCount(0);
  const bought = await backend.requests('/cart/');
  expect(bought.map(({ path }) => path)).toEqual([
    '/cart/load-shop.json',
    '/cart/add-purchase.json',
    '/cart/wait-payment.json',
  ]);
  expect(await backend.requests('/collection/card/ajax/open/')).toHaveLength(1);
});

/** Stand-ins for the players of outside services. They send the messages that the app listens for. */
const STAND_INS = [
  {
    name: 'Vimeo',
    media: { youtubeId: '', vimeoId: '76979871' },
    site: 'https://player.vimeo.com/video/76979871*',
    script: `if (data.method === 'ping') answer({ event: 'ready' });
      if (data.value === 'ended') setTimeout(() => answer({ event: 'ended' }), 500);`,
  },
  {
    name: 'YouTube',
    media: { youtubeId: 'aqz-KE-bpKQ', vimeoId: '' },
    site: 'https://www.youtube-nocookie.com/embed/aqz-KE-bpKQ*',
    script: `if (data.event === 'listening') setTimeout(() => answer({ event: 'onStateChange', info: 0 }), 500);`,
  },
];

for (const { name, media, site, script } of STAND_INS) {
  test(`a film on ${name} plays in that service's own player`, async ({ openApp, page }) => {
    const body = `<h1>Playing</h1><script>
      const answer = message => parent.postMessage(JSON.stringify(message), '*');
      addEventListener('message', event => {
        const data = typeof event.data === 'string' ? JSON.parse(event.data) : event.data;
        ${script}
      });</script>`;
    await page.route(site, route => route.fulfill({ contentType: 'text/html', body }));
    await page.route('**/side-courses/api/activity?*video*', async route => {
      const response = await route.fetch();
      const [film] = (await response.json()).data;
      const wire = { youtube_id: media.youtubeId, vimeo_id: media.vimeoId };
      await route.fulfill({ response, json: { data: [{ ...film, ...wire, item: { ...film.item, ...wire } }] } });
    });
    await openApp({ as: CHILD });
    await openTopic(page, 'Films and quizzes');
    const film = page.getByRole('button', { name: FILMS[0].name });
    const playing = page.waitForRequest(site);
    await film.click();
    await playing;
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(film).toBeVisible();
  });
}

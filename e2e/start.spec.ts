import type { Page, Route } from '@playwright/test';
import { getCards } from '../server/training/logicCourse';
import type { Backend } from './backend';
import { expect, test } from './fixtures';
import { passParentGate } from './passParentGate';
import { solveAndGoOn, solvePuzzle, submit } from './solvePuzzle';

const MESSAGES = [
  { id: 1, title: 'Hello', description: 'New puzzles are here.', button: 'Great' },
  { id: 3, title: 'Hello again', description: 'New films are here, too.', button: 'Fine' },
  {
    id: 2,
    title: 'Which one?',
    description: '',
    button: '',
    poll: { options: [{ text: 'Puzzles' }, { text: 'Games' }] },
  },
];
const FIRST_CARD = '/app/training?exerciseBlockNumber=1&complexity=1&topicId=1';

const dashboard = (page: Page) => page.getByRole('tablist');
const getStored = (page: Page, key: string) => page.evaluate(name => localStorage.getItem(name), key);

/** A screen that asks the server for nothing by itself. */
async function openLimit(page: Page, backend: Backend): Promise<void> {
  await backend.control('app-config', { experiments: { noParentGate: true } });
  await page.goto('/app/time-limit-block-screen');
  await page.getByRole('button', { name: 'Change the limit in Settings' }).click();
  await expect(page.getByRole('radio')).toHaveCount(5);
}

test('a new device sees the splash, then the first screen, and keeps its id', async ({ openApp }) => {
  const page = await openApp();
  const firstScreen = page.getByRole('button', { name: 'Start' });
  await expect(page.getByText('Searching for updates')).toBeVisible();
  await expect(firstScreen).toBeVisible();
  const deviceId = await getStored(page, 'deviceId');
  expect(deviceId).toMatch(/^"[\da-f-]{36}"$/);
  await page.reload();
  await expect(firstScreen).toBeVisible();
  expect(await getStored(page, 'deviceId')).toBe(deviceId);
});

test('a start whose script is lost on a bad line goes on by itself', async ({ openApp, page }) => {
  await page.route(/\/index-\w+\.js/, route => route.abort(), { times: 1 });
  await openApp();
  await expect(page.getByRole('button', { name: 'Start' })).toBeVisible();
});

test('a signed-in child comes to the dashboard, and the server may speak', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: 'about:blank' });
  const frames: string[] = [];
  page.on('websocket', socket => {
    socket.on('framesent', ({ payload }) => frames.push(JSON.parse(String(payload).slice('json:'.length)).name));
  });
  await page.goto('/app/');
  await expect(dashboard(page)).toBeVisible();
  await expect.poll(() => frames).toEqual(['auth', 'getNewAchievements', 'updateCounts']);
});

test("the server's messages show one after the other, and only once", async ({ openApp, backend }) => {
  const page = await openApp({ as: {}, path: 'about:blank' });
  await backend.control('app-config', { messages: MESSAGES });
  await page.goto('/app/');
  // A second press on the closing card must not close the one behind it.
  await page.getByRole('button', { name: 'Great' }).dblclick();
  await page.getByRole('button', { name: 'Fine' }).click();
  await page.getByRole('button', { name: 'Puzzles', exact: true }).dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a lost connection is told when it lasts; what was asked meanwhile is answered', async ({
  openApp,
  backend,
  context,
}) => {
  const page = await openApp({ as: {}, path: 'about:blank' });
  await openLimit(page, backend);
  await page.clock.install();
  await context.setOffline(true);
  const banner = page.getByRole('status');
  await page.clock.runFor(4000);
  await expect(banner).toHaveCount(0);
  await page.getByRole('radio', { name: '40 minutes' }).click();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.clock.runFor(2000);
  await expect(banner).toContainText('No connection');

  await context.setOffline(false);
  await expect(banner).toContainText('Connection restored');
  await page.clock.runFor(2000);
  await expect(banner).toHaveCount(0);
  await expect
    .poll(() => backend.requests('/service/analytics/api/preferences'))
    .toContainEqual(expect.objectContaining({ method: 'PUT', body: { max_active_time: 40 * 60_000 } }));
});

test('puzzles come while the statistics fail; an outage of the whole server is told once and ends by itself', async ({
  openApp,
}) => {
  const page = await openApp({ as: {}, path: 'about:blank' });
  const card = page.getByTestId('logic-card').first();
  const [alert, banner] = [page.getByRole('alertdialog'), page.getByRole('status')];
  const refuse = (route: Route) => route.fulfill({ status: 503 });
  await page.route('**/service/analytics/**', refuse);
  const report = page.waitForResponse(/analytics\/api\/activity/);
  await page.goto('/app/');
  await report;
  await card.dispatchEvent('click');
  await expect(page.getByTestId(/^variant-/).first()).toBeVisible();
  await expect(alert).toHaveCount(0);

  await page.route('**/service/**', refuse);
  await page.goto('/app/');
  await alert.getByRole('button').click();
  await expect(banner).toContainText('No connection');
  await page.unroute('**/service/**');
  await expect(banner).toHaveCount(0);
  await card.dispatchEvent('click');
  await expect(page.getByTestId(/^variant-/).first()).toBeVisible();
  await expect(alert).toHaveCount(0);
});

test('who opens a game after Zendry was updated gets the newer app, where the game can be had', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: 'about:blank' });
  // Yesterday's app knows the game's code under a name that is gone from the server.
  const [scriptToday, scriptYesterday] = [/index-\w+\.js/, 'index-yesterday.js'];
  let script = '';
  await page.route(
    /\/app\/topic\/33$/,
    async route => {
      const text = await (await route.fetch()).text();
      [script] = scriptToday.exec(text)!;
      await route.fulfill({ contentType: 'text/html', body: text.replace(script, scriptYesterday) });
    },
    { times: 1 },
  );
  await page.route(`**/${scriptYesterday}`, async route => {
    const answer = await route.fetch({ url: route.request().url().replace(scriptYesterday, script) });
    const body = (await answer.text()).replaceAll('MemoryScreen-', 'MemoryScreen-yesterday-');
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  await page.goto('/app/topic/33');
  const game = page.getByRole('button', { name: 'Memory' });
  await game.click();
  await expect(page.locator(`script[src$="${scriptYesterday}"]`)).toHaveCount(0);
  await game.click();
  await expect(page.frameLocator('iframe[title="memory"]').getByRole('button')).toHaveCount(4);
});

test('links open their screens above the dashboard', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: '/app/topic/14' });
  await expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName('Art');
  await page.goto('/app/music/free/piano/');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(dashboard(page)).toBeHidden();
  await page.goBack();
  await expect(dashboard(page)).toBeVisible();
});

test("a link signs a new device in, but takes nobody else's place without a grown-up", async ({ openApp, backend }) => {
  const page = await openApp({ path: 'about:blank' });
  const makeLink = async (name: string) => {
    const { refresh_token } = await backend.addUser({ name });
    const ask = async (address: string, bearer: string): Promise<string> => {
      const answer = await page.request.get(address, { headers: { Authorization: `Bearer ${bearer}` } });
      return (await answer.json()).token;
    };
    const accessToken = await ask('/api/user/gettoken?type=jwt', refresh_token);
    return `/app/?a-token=${await ask('/user/user-token.json', accessToken)}`;
  };
  await page.goto(await makeLink('Ann'));
  await expect(page.getByText('Ann')).toBeVisible();

  await page.goto(await makeLink('Ben'));
  await passParentGate(page);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Ben')).toBeVisible();
});

test('a child whom the server doesn’t know for a while comes back, with all that was solved meanwhile', async ({
  openApp,
  backend,
}) => {
  const [first, second] = getCards({ targetLesson: 1, complexity: 1, number: 1 })[0].problemIds;
  const page = await openApp();
  const welcome = page.getByRole('button', { name: 'Start' });
  await expect(welcome).toBeVisible();
  const { refresh_token } = await backend.addUser({ anonymous: true });
  await page.evaluate(token => localStorage.setItem('authToken', JSON.stringify(token)), refresh_token);
  await page.goto(FIRST_CARD);
  await solveAndGoOn(page, first);
  await solvePuzzle(page, second);

  await backend.changeData('empty');
  await submit(page);
  await page
    .getByRole('alertdialog', { name: /^This account was deleted/ })
    .getByRole('button')
    .click();
  await expect(welcome).toBeVisible();

  await backend.changeData('data');
  // The answer that was refused there is asked to come later.
  await backend.control('fault', { path: `/service/training/api/problem/${second}/passing`, status: 429 });
  await page.goto('/app/');
  await expect(page.getByTestId('solved')).toHaveCount(1);
});

test('what the server has confirmed outlives a browser that is closed at once', async ({ openApp, context }) => {
  const [first, second] = getCards({ targetLesson: 1, complexity: 1, number: 1 })[0].problemIds;
  const page = await openApp({ as: {}, path: FIRST_CARD });
  await solvePuzzle(page, first);
  const confirmation = page.waitForResponse(/\/passing/);
  await submit(page);
  await confirmation;
  await page.close();

  const next = await context.newPage();
  await next.goto(FIRST_CARD);
  await solvePuzzle(next, second);
});

test('the last seconds before a page is loaded anew are booked, once', async ({ openApp, backend }) => {
  const page = await openApp({ as: {} });
  await expect(dashboard(page)).toBeVisible();
  const getDurations = async () => {
    const reports = await backend.requests('/service/analytics/api/activity');
    return reports.map(({ body }) => (body as { duration: number }).duration);
  };
  await expect.poll(getDurations).toEqual([0]);
  // Time counts from the first touch.
  await dashboard(page).getByRole('tab').first().click();
  await expect.poll(getDurations).toEqual([0, 0]);
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
  // The new page reports that it has begun.
  await expect.poll(getDurations).toHaveLength(4);
  expect((await getDurations()).filter(duration => duration > 0)).toHaveLength(1);
});

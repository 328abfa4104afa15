import type { Page } from '@playwright/test';
import { TARGET_LESSON_IDS } from '../contract/targetLessons';
import { getProblem, PUZZLE_KINDS } from '../server/puzzles';
import { getCards, type Lesson } from '../server/training/logicCourse';
import type { Backend } from './backend';
import { expect, test } from './fixtures';
import { arrow, chooseWrongCard, solveAndGoOn, solvePuzzle, submit } from './solvePuzzle';

const FIRST_LESSON: Lesson = { targetLesson: 1, complexity: 1, number: 1 };
const CARDS = getCards(FIRST_LESSON);
const ANSWERS = '/service/training/api/problem';

const cardPath = (number: number) => `/app/training?exerciseBlockNumber=${number}&complexity=1&topicId=1`;

const solved = (page: Page) => page.getByRole('button', { name: 'Continue' });

/** How many answers the server has judged, right or wrong ones. */
async function countAnswers(backend: Backend): Promise<number> {
  const requests = await backend.requests(ANSWERS);
  // An answer that is sent twice keeps its key, and counts once.
  const answers = requests.filter(({ path }) => path.endsWith('/passing'));
  return new Set(answers.map(({ headers }) => headers['idempotency-key'])).size;
}

test('a child forgets to answer, errs, solves a card and is back at the track', async ({ openApp, backend }) => {
  const [first, second] = CARDS[0].problemIds;
  const page = await openApp({ as: {}, path: cardPath(1) });
  await submit(page);
  await expect(page.getByText('Select the answer')).toBeVisible();
  await expect(page.getByText('Select the answer')).toBeHidden();
  expect(await countAnswers(backend)).toBe(0);

  await chooseWrongCard(page, first);
  await submit(page);
  await expect.poll(() => countAnswers(backend)).toBe(1);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  await solvePuzzle(page, first);
  // Pressed twice, it counts once.
  await arrow(page).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(solved(page)).toBeVisible();
  expect(await countAnswers(backend)).toBe(2);
  await submit(page);

  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await solvePuzzle(page, second);
  await submit(page);
  await expect(solved(page)).toBeVisible();
  await submit(page);
  await expect(arrow(page)).toBeHidden();
  expect(await countAnswers(backend)).toBe(3);
});

test('the question is read aloud by itself, and can be stopped and heard again', async ({ openApp }) => {
  const page = await openApp({ as: {} });
  await page.getByRole('button', { name: CARDS[0].name }).click();
  const voice = page.getByRole('button', { name: 'Voice' });
  await expect(voice).toHaveAttribute('aria-pressed', 'true');
  await voice.click({ force: true });
  await expect(voice).toHaveAttribute('aria-pressed', 'false');
  await voice.click({ force: true });
  await expect(voice).toHaveAttribute('aria-pressed', 'true');
});

test('why an answer is right is read aloud after it, with its numbers', async ({ openApp, backend }) => {
  const getReason = (id: number) => getProblem(id)!.problem.solutionNarration!.audio[0].split('?')[0];
  const problemId = CARDS.flatMap(card => card.problemIds).find(id => getReason(id).includes('/reasons/'))!;
  const path = `/app/training?problemId=${problemId}&threadId=111`;
  const page = await openApp({ as: { audio: { autoplay: false } }, path });
  const voice = page.getByRole('button', { name: 'Voice' });
  await solvePuzzle(page, problemId);
  await expect(voice).toHaveAttribute('aria-pressed', 'false');
  await submit(page);
  await expect(voice).toHaveAttribute('aria-pressed', 'true');
  expect(await backend.requests(getReason(problemId))).not.toHaveLength(0);
});

test('pieces of a drawing are put in place', async ({ openApp }) => {
  const [drawing] = CARDS[5].problemIds;
  const page = await openApp({ as: {}, path: cardPath(6) });
  await solvePuzzle(page, drawing);
  await submit(page);
  await expect(solved(page)).toBeVisible();
});

test('the keys for a sum lie ready, box after box', async ({ openApp }) => {
  const sums = PUZZLE_KINDS.find(({ key }) => key === 'sums')!.id;
  const [problemId] = getCards({ ...FIRST_LESSON, number: 2 }).find(({ kind }) => kind === sums)!.problemIds;
  const page = await openApp({ as: {}, path: `/app/training?problemId=${problemId}&threadId=111` });
  await solvePuzzle(page, problemId);
  await submit(page);
  await expect(solved(page)).toBeVisible();
});

test('two answers need two cards', async ({ openApp }) => {
  const [{ targetLesson, card, first }] = TARGET_LESSON_IDS.flatMap(targetLesson =>
    getCards({ ...FIRST_LESSON, targetLesson }).flatMap(card => {
      const [first, second] = getProblem(card.problemIds[0])?.solution.selectedVariants ?? [];
      return second ? [{ targetLesson, card, first }] : [];
    }),
  );
  const page = await openApp({ as: { targetLessons: targetLesson }, path: cardPath(card.number) });
  await page.getByTestId(`variant-${first}`).click();
  await submit(page);
  await expect(page.getByText('This puzzle needs more answers')).toBeVisible();
});

test('from a list of puzzles each answer leads back to the list', async ({ openApp }) => {
  const { threadId, problemIds } = CARDS[0];
  const problem = `threadId=${threadId}&problemId=${problemIds[0]}&topicId=1`;
  const page = await openApp({ as: {}, path: `/app/training?fromPersonal=true&${problem}` });
  await solveAndGoOn(page, problemIds[0]);
  const list = page.getByRole('dialog');
  await expect(list.getByRole('button', { name: CARDS[0].name }).first()).toBeVisible();
  // Closed without a choice, it opens again.
  await list.getByRole('button', { name: 'Close' }).last().click();
  // The layer fades a while and would catch the press.
  await arrow(page).dispatchEvent('click');
  await list.getByRole('button', { name: CARDS[0].name }).nth(1).click();
  await solveAndGoOn(page, problemIds[1]);
  await expect(list).toBeVisible();
});

test('no answer is lost or counted twice', async ({ openApp, backend }) => {
  const [first, second] = CARDS[0].problemIds;
  const page = await openApp({ as: {}, path: cardPath(1) });
  await solvePuzzle(page, first);
  // The server works, its answer gets lost.
  await backend.control('fault', { path: `${ANSWERS}/${first}/passing`, drop: true });
  await submit(page);
  await expect(solved(page)).toBeVisible();
  await submit(page);

  await solvePuzzle(page, second);
  // Refused, the answer stays and can be sent again.
  await backend.control('fault', { path: `${ANSWERS}/${second}/passing`, status: 400 });
  const refusal = page.waitForResponse(response => response.status() === 400);
  await submit(page);
  await refusal;
  await page.context().setOffline(true);
  const loss = page.waitForEvent('requestfailed', request => request.url().includes('/passing'));
  await submit(page);
  await loss;
  await page.context().setOffline(false);
  await expect(solved(page)).toBeVisible();
});

test('a page of the network in between is no verdict, and an answer is sent although the app was closed before', async ({
  openApp,
  backend,
  context,
}) => {
  const [first, second] = CARDS[0].problemIds;
  const page = await openApp({ as: {}, path: cardPath(1) });
  await solvePuzzle(page, first);
  // A hotel's network answers with such a page until the guest has signed in.
  await page.route('**/passing?*', route => route.fulfill({ contentType: 'text/html', body: '<h1>Welcome!</h1>' }), {
    times: 2,
  });
  await submit(page);
  await expect(solved(page)).toBeVisible();
  await submit(page);

  await solvePuzzle(page, second);
  await page.route('**/passing?*', route => route.abort());
  const loss = page.waitForEvent('requestfailed', request => request.url().includes('/passing'));
  await submit(page);
  await loss;
  await page.close();
  // The delay lets the track load before the answer counts. The tick has to appear all the same.
  await backend.control('fault', { path: `${ANSWERS}/${second}/passing`, delayMs: 700 });
  const next = await context.newPage();
  await next.goto('/app/');
  await expect(next.getByTestId('solved')).toHaveCount(1);
  expect(await countAnswers(backend)).toBe(2);
});

test('who presses the cross while a puzzle loads is home', async ({ openApp, page }) => {
  await page.route('**/buy?*', () => {});
  await openApp({ as: {} });
  await page.getByRole('button', { name: CARDS[0].name }).click();
  const cross = page.getByRole('button', { name: 'Close' });
  await expect(cross).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await cross.click();
  await expect(cross).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Logic:' })).toBeVisible();
});

test('who leaves before the verdict finds the puzzle solved', async ({ openApp, backend }) => {
  const [first, second] = CARDS[0].problemIds;
  // A recording that hangs holds up nobody.
  await backend.control('fault', { path: '/media/puzzles/voices/', delayMs: 60_000 });
  const page = await openApp({ as: {}, path: cardPath(1) });
  await solvePuzzle(page, first);
  await backend.control('fault', { path: `${ANSWERS}/${first}/passing`, delayMs: 1500 });
  const verdict = page.waitForResponse(/\/passing/);
  await submit(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(arrow(page)).toBeHidden();
  await verdict;

  await page.getByRole('button', { name: CARDS[0].name }).click();
  await solveAndGoOn(page, second);
  await expect(page.getByRole('button', { name: CARDS[0].name })).toBeVisible();
  expect(await countAnswers(backend)).toBe(2);
});

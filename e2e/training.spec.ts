import type { Page } from '@playwright/test';
import { getProblem } from '../server/puzzles';
import { getQuestThread, QUEST_ID, SIDE_THREADS } from '../server/training/courses';
import { getCards, type Lesson } from '../server/training/logicCourse';
import type { Backend } from './backend';
import { expect, test } from './fixtures';
import { chooseWrongCard, solvePuzzle } from './solvePuzzle';

const FIRST_LESSON: Lesson = { targetLesson: 1, complexity: 1, number: 1 };
const CARDS = getCards(FIRST_LESSON);
const ANSWERS = '/service/training/api/problem';

const cardPath = (number: number) => `/app/training?exerciseBlockNumber=${number}&complexity=1&topicId=1`;
/** Goes on only when the arrow is pressed. */
const CAREFUL = { webAutoAnswerEnabled: false };

const arrow = (page: Page) => page.getByRole('button', { name: /^(Submit|Continue)$/ });
/** The arrow hops while it waits: a finger doesn't mind. */
const submit = (page: Page) => arrow(page).click({ force: true });

const QUIZ = SIDE_THREADS.find(({ isQuiz }) => isQuiz)!;

async function solveAndGoOn(page: Page, problemId: number): Promise<void> {
  await solvePuzzle(page, problemId);
  await submit(page);
  await arrow(page)
    .and(page.getByRole('button', { name: 'Continue' }))
    .click({ force: true });
}

/** Sent answers, as right or wrong ones the server has judged. */
async function countAnswers(backend: Backend): Promise<number> {
  const requests = await backend.requests(ANSWERS);
  return requests.filter(({ path }) => path.endsWith('/passing')).length;
}

test('a child forgets to answer, errs, solves a card and is back at the track', async ({ openApp, backend }) => {
  const [first, second] = CARDS[0].problemIds;
  const page = await openApp({ as: CAREFUL, path: cardPath(1) });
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
  await arrow(page).dblclick({ force: true });
  await expect(page.getByText('+5')).toBeVisible();
  expect(await countAnswers(backend)).toBe(2);
  await submit(page);

  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await solvePuzzle(page, second);
  await submit(page);
  await expect(page.getByText('+10')).toBeVisible();
  await submit(page);
  await expect(arrow(page)).toBeHidden();
  expect(await countAnswers(backend)).toBe(3);
});

test('the question is read aloud by itself, and can be stopped and heard again', async ({ openApp }) => {
  const page = await openApp({ as: CAREFUL });
  await page.getByRole('button', { name: CARDS[0].name }).click();
  const voice = page.getByRole('button', { name: 'Voice' });
  await expect(voice).toHaveAttribute('aria-pressed', 'true');
  await voice.click({ force: true });
  await expect(voice).toHaveAttribute('aria-pressed', 'false');
  await voice.click({ force: true });
  await expect(voice).toHaveAttribute('aria-pressed', 'true');
});

test('pieces of a drawing are put in place', async ({ openApp }) => {
  const [drawing] = CARDS[5].problemIds;
  const page = await openApp({ as: CAREFUL, path: cardPath(6) });
  await solvePuzzle(page, drawing);
  await submit(page);
  await expect(page.getByText('+10')).toBeVisible();
});

test('two answers need two cards', async ({ openApp }) => {
  const pairs = getCards({ ...FIRST_LESSON, targetLesson: 2 })[4].problemIds;
  const page = await openApp({ as: { ...CAREFUL, targetLessons: 2 }, path: cardPath(5) });
  const [first] = getProblem(pairs[0])!.solution.selectedVariants;
  await page.getByTestId(`variant-${first}`).click();
  await submit(page);
  await expect(page.getByText('This puzzle needs more answers')).toBeVisible();
});

test('a block ends with its stars, a quiz with its score', async ({ openApp }) => {
  const { blockId, problemIds } = CARDS[8];
  const page = await openApp({ as: CAREFUL, path: `/app/training?blockId=${blockId}&topicId=1` });
  for (const problemId of problemIds) await solveAndGoOn(page, problemId);
  await expect(page.getByText('Level completed!')).toBeVisible();

  await openApp({ as: CAREFUL, path: `/app/training?threadId=${QUIZ.id}&tenant=side-courses&topicId=32` });
  const [first, ...others] = Object.values(QUIZ.getProblems({ 1: 1, 2: 1, 3: 1 }, false)).flat();
  await chooseWrongCard(page, first);
  await submit(page);
  // The right card is marked beside the child's, and a quiz asks only once.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(2);
  await submit(page);
  for (const problemId of others) await solveAndGoOn(page, problemId);
  await expect(page.getByText('You scored')).toBeVisible();
});

test('a quest leads from riddle to riddle to its reward', async ({ openApp }) => {
  const page = await openApp({ as: CAREFUL, path: `/app/training?eventId=${QUEST_ID}&tenant=events&topicId=1` });
  for (const problemId of getQuestThread(1).getProblems({ 1: 1, 2: 1, 3: 1 }, false)[1]) {
    await solveAndGoOn(page, problemId);
  }
  await expect(page.getByText('Quest completed!')).toBeVisible();
});

test('from a list of puzzles each answer leads back to the list', async ({ openApp }) => {
  const { threadId, problemIds } = CARDS[0];
  const problem = `threadId=${threadId}&problemId=${problemIds[0]}&topicId=1`;
  const page = await openApp({ as: CAREFUL, path: `/app/training?fromPersonal=true&${problem}` });
  await solveAndGoOn(page, problemIds[0]);
  const list = page.getByRole('dialog');
  await expect(list).toBeVisible();
  // Closed without a choice, it opens again.
  await list.getByRole('button', { name: 'Close' }).last().click();
  await page.getByRole('button', { name: 'Puzzle Menu' }).click({ trial: true });
  await submit(page);
  await list.getByRole('button', { name: CARDS[0].name }).nth(1).click();
  await solveAndGoOn(page, problemIds[1]);
  await expect(list).toBeVisible();
});

test('no answer is lost or counted twice', async ({ openApp, backend }) => {
  const [first, second] = CARDS[0].problemIds;
  const page = await openApp({ as: CAREFUL, path: cardPath(1) });
  await solvePuzzle(page, first);
  // The server works, its answer gets lost.
  await backend.control('fault', { path: `${ANSWERS}/${first}/passing`, drop: true });
  await submit(page);
  await expect(page.getByText('+10')).toBeVisible();
  await submit(page);

  await solvePuzzle(page, second);
  await page.context().setOffline(true);
  await submit(page);
  await page.waitForTimeout(1000);
  await page.context().setOffline(false);
  await expect(page.getByText('+10')).toBeVisible();
});

test('who leaves before the verdict finds the puzzle solved', async ({ openApp, backend }) => {
  const [first, second] = CARDS[0].problemIds;
  // A picture that hangs holds up nobody.
  await backend.control('fault', { path: `/media/puzzles/${first}-card1.svg`, delayMs: 60_000 });
  const page = await openApp({ as: CAREFUL, path: cardPath(1) });
  await solvePuzzle(page, first);
  await backend.control('fault', { path: `${ANSWERS}/${first}/passing`, delayMs: 1500 });
  await submit(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(arrow(page)).toBeHidden();
  await expect.poll(() => countAnswers(backend)).toBe(1);

  await page.getByRole('button', { name: CARDS[0].name }).click();
  await solveAndGoOn(page, second);
  await expect(page.getByRole('button', { name: CARDS[0].name })).toBeVisible();
  expect(await countAnswers(backend)).toBe(2);
});

import { getQuestThread, QUEST_ID, SIDE_THREADS } from '../server/training/courses';
import { getCards } from '../server/training/logicCourse';
import { expect, test } from './fixtures';
import { arrow, chooseWrongCard, solveAndGoOn, submit } from './solvePuzzle';

const EVERYTHING = { 1: 1, 2: 1, 3: 1 };
const QUIZ = SIDE_THREADS.find(({ isQuiz }) => isQuiz)!;

test('a block ends with its stars, which reach a new border; then comes the track', async ({ openApp }) => {
  const { blockId, problemIds } = getCards({ targetLesson: 1, complexity: 1, number: 1 })[8];
  const page = await openApp({ as: { stars: 841 }, path: `/app/training?blockId=${blockId}&topicId=1` });
  for (const problemId of problemIds) await solveAndGoOn(page, problemId);
  await expect(page.getByRole('img', { name: /^★ [1-9]/ })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab').first()).toBeVisible();

  // The third level begins at 900: 20 for coming, 20 for two puzzles, 20 for the block.
  await page.getByTestId('profile').click();
  await page.getByRole('button', { name: 'Avatar', exact: true }).click();
  const isNew = page.getByText('New', { exact: true });
  await page.getByRole('tab', { name: 'Frame' }).click();
  await expect(isNew).toHaveCount(1);
  await page.getByRole('tab', { name: 'Avatar' }).click();
  await page.getByRole('tab', { name: 'Frame' }).click();
  await expect(isNew).toHaveCount(0);
});

test('a quiz ends with its score and can be done again', async ({ openApp }) => {
  const page = await openApp({
    as: {},
    path: `/app/training?threadId=${QUIZ.id}&tenant=side-courses&topicId=${QUIZ.topicId}`,
  });
  const [first, ...others] = Object.values(QUIZ.getProblems(EVERYTHING)).flat();
  await chooseWrongCard(page, first);
  await submit(page);
  // The right card is marked beside the child's, and a quiz asks only once.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(2);
  await submit(page);
  for (const problemId of others) await solveAndGoOn(page, problemId);
  await expect(page.getByText(`${others.length}/${others.length + 1}`)).toBeVisible();

  await page.getByRole('button', { name: 'Do quiz again' }).click();
  await expect(arrow(page)).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});

test('a quest leads from riddle to riddle to its award', async ({ openApp }) => {
  const page = await openApp({ as: {}, path: `/app/training?eventId=${QUEST_ID}&tenant=events&topicId=1` });
  for (const problemId of getQuestThread(1).getProblems(EVERYTHING)[1]) await solveAndGoOn(page, problemId);
  const title = page.getByRole('heading', { name: 'Quest completed!' });
  const collect = page.getByRole('button', { name: 'Collect award' });
  await page.route('**/server-time.php', route => route.abort());
  await collect.click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(title).toBeVisible();
  await page.unroute('**/server-time.php');
  const award = page.waitForEvent('popup');
  await collect.click();
  await expect(await award).toHaveURL(/\/media\/worksheets\//);
  await expect(title).toBeHidden();
});

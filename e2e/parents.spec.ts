import { getCards } from '../server/training/logicCourse';
import { expect, test } from './fixtures';
import { enterZone, press, tabs } from './parentZone';
import { solveNumbers } from './solveNumbers';
import { chooseWrongCard, solvePuzzle, submit } from './solvePuzzle';

const CHILD = { targetLessons: 1, name: 'Mia' };
const CARDS = getCards({ targetLesson: 1, complexity: 1, number: 1 });

test('digits lead to five tabs and today, and for a while none are asked again', async ({ openApp }) => {
  const page = await openApp({ as: CHILD });
  await enterZone(page);
  await expect(tabs(page)).toHaveText(['Stats', 'Scope', 'Certificates', 'Rankings', 'Settings']);
  await expect(page.getByRole('heading', { name: 'Today' })).toBeVisible();
  await press(page, 'Child zone');
  await expect(page.getByRole('heading', { name: 'Logic:' })).toBeVisible();
  await press(page, 'For Parents');
  await expect(page.getByRole('heading', { name: 'Today' })).toBeVisible();
});

test('a day tells the time and the puzzles, and leads to each of them and back', async ({ openApp }) => {
  // The first two cards were solved without a mistake; the third begins with one.
  const page = await openApp({ as: { ...CHILD, solved: 2 } });
  const {
    name,
    problemIds: [problemId],
  } = CARDS[2];
  await press(page, name);
  await chooseWrongCard(page, problemId);
  await submit(page);
  await solvePuzzle(page, problemId);
  await submit(page);
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  await press(page, 'Close');

  await enterZone(page);
  await press(page, /^Logic [1-9]\d* (second|minute)/);
  await expect(page.getByText('Puzzles solved:').locator('..')).toContainText('5');
  await expect(page.getByRole('button', { name }).last()).toBeVisible();
  await page.getByRole('tab', { name: 'On 1st try' }).click();
  await page.getByRole('button', { name: CARDS[0].name }).last().click();
  await press(page, 'Open puzzle');
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('tab', { name: 'On 1st try', selected: true })).toBeVisible();
});

test('the bar over an opened puzzle keeps its words whole in an upright window', async ({ openApp, page }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  const { problemIds } = CARDS[0];
  await openApp({ as: CHILD, path: `/app/training?problemId=${problemIds[0]}&threadId=101&fromPersonal=true` });
  const bar = (await page.getByRole('toolbar').boundingBox())!;
  const words = (await page.getByRole('toolbar').getByText('Puzzle Menu').boundingBox())!;
  expect(words.y).toBeGreaterThanOrEqual(bar.y);
  expect(words.y + words.height).toBeLessThanOrEqual(bar.y + bar.height);
});

test("another age changes the programme at once, on the child's side, too", async ({ openApp }) => {
  const page = await openApp({ as: CHILD });
  await enterZone(page);
  await tabs(page).nth(1).click();
  const logic = page.getByRole('button', { name: /^Logic and thinking/ });
  const before = await logic.innerText();
  await press(page, 'Age 7–8');
  await page.getByRole('radio', { name: 'Age 9+' }).click();
  await press(page, 'Select');
  await expect(page.getByText('Learning track switched')).toBeVisible();
  await expect(page.getByText('Learning track switched')).toBeHidden();
  await expect(logic).not.toHaveText(before);
  await press(page, 'Child zone');
  await expect(page.getByText('Age 9+').last()).toBeVisible();
});

test('a finished course gives a certificate with the name that the parent typed', async ({ openApp, backend }) => {
  const page = await openApp({ as: CHILD });
  await enterZone(page);
  await expect(page.getByText('Total progress').locator('..')).toContainText('0%');
  // The child plays on another device while the parent reads.
  await solveNumbers(page, backend);
  await tabs(page).nth(1).click();
  await tabs(page).first().click();
  // 27 of the 1332 puzzles for the child's age.
  await expect(page.getByText('Total progress').locator('..')).toContainText('2%');
  await tabs(page).nth(2).click();
  await press(page, 'Download: Number trail');
  await page.getByPlaceholder('Type in name').fill('Mia Sun');
  // Without a network no empty page stays in front of the app.
  await page.context().setOffline(true);
  await press(page, 'Download');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  expect(page.context().pages()).toHaveLength(1);
  await page.context().setOffline(false);
  const file = page.context().waitForEvent('request', request => /\.pdf/.test(request.url()));
  await press(page, 'Download');
  expect((await fetch((await file).url())).headers.get('content-type')).toBe('application/pdf');
  await expect(page.getByText('Certificate downloaded')).toBeVisible();
});

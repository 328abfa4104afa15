import type { Page } from '@playwright/test';
import { getProblem } from '../server/puzzles';
import { getCards, type Lesson } from '../server/training/logicCourse';

export const arrow = (page: Page) => page.getByRole('button', { name: /^(Submit|Continue)$/ });
/**
 * Presses the arrow as soon as no answer is being sent any more. A script presses it, as the arrow hops and a pointer
 * could miss it, and does so a frame late, as the arrow looks ready before it reacts. No finger is so fast.
 */
export const submit = (page: Page) =>
  arrow(page)
    .and(page.locator(':not([aria-busy="true"])'))
    .evaluate(
      (button: HTMLElement) =>
        new Promise<void>(resolve => {
          requestAnimationFrame(() =>
            setTimeout(() => {
              button.click();
              resolve();
            }),
          );
        }),
    );
/** Presses the arrow as soon as the answer is judged. */
export const goOn = (page: Page) => page.getByRole('button', { name: 'Continue' }).dispatchEvent('click');

/** Runs in a window, and ends when the window has received all messages that were sent to it before. */
const hearAll = () =>
  new Promise<void>(resolve => {
    const hear = ({ source }: MessageEvent) => {
      if (source !== window) return;
      window.removeEventListener('message', hear);
      resolve();
    };
    window.addEventListener('message', hear);
    window.postMessage('', '*');
  });

/** Puts the right answer together with presses, without sending it. */
export async function solvePuzzle(page: Page, problemId: number): Promise<void> {
  const { solution, graphic } = getProblem(problemId)!;
  // The arrow says "Submit" again when the puzzle before is gone.
  await page.getByRole('button', { name: 'Submit' }).waitFor();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const nodes = page.frameLocator('iframe[title="problem-ui"]').locator('.node');
  const nodeOf = (id: string) => nodes.nth(graphic!.items.findIndex(item => item.id === id));

  for (const id of solution.selectedVariants) await page.getByTestId(`variant-${id}`).click();
  for (const digit of solution.autoValidateString) await press(digit);
  for (const [id, state] of Object.entries(solution.graphicState)) {
    if ('droppable' in state) continue;
    // Digits go into the first empty box, and into the next one as soon as it's full.
    if ('inputable' in state) {
      for (const digit of state.inputable.text) await press(digit);
      continue;
    }
    await nodeOf(id).click();
    // A piece that lies in the zone already may take the press for its place.
    if ('draggable' in state) await nodeOf(state.draggable.target).click({ force: true });
    if ('replaceable' in state) await press(String(state.replaceable.index + 1));
  }
  // The drawing reports its last piece by a message. That comes long before a finger could reach the arrow, but a test
  // would be faster.
  if (graphic) for (const frame of page.frames().toReversed()) await frame.evaluate(hearAll);
}

const FIRST_LESSON: Lesson = { targetLesson: 1, complexity: 1, number: 1 };

/** Solves an opened card of the first lesson up to its last press, which leads back to the dashboard. */
export async function solveCard(page: Page, number: number): Promise<void> {
  for (const [place, problemId] of getCards(FIRST_LESSON)[number - 1].problemIds.entries()) {
    if (place > 0) await goOn(page);
    await solvePuzzle(page, problemId);
    await submit(page);
  }
}

export async function solveAndGoOn(page: Page, problemId: number): Promise<void> {
  await solvePuzzle(page, problemId);
  await submit(page);
  await goOn(page);
}

/** Chooses a card that isn't part of the answer. */
export async function chooseWrongCard(page: Page, problemId: number): Promise<void> {
  const { solution, problem } = getProblem(problemId)!;
  const wrong = problem.variants.find(({ id }) => !solution.selectedVariants.includes(id))!;
  await page.getByTestId(`variant-${wrong.id}`).click();
}

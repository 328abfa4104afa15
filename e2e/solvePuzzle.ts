import type { Page } from '@playwright/test';
import { getProblem } from '../server/puzzles';

/** Puts the right answer together with presses, without sending it. */
export async function solvePuzzle(page: Page, problemId: number): Promise<void> {
  const { solution, graphic } = getProblem(problemId)!;
  for (const id of solution.selectedVariants) await page.getByTestId(`variant-${id}`).click();
  for (const digit of solution.autoValidateString) {
    await page.getByRole('button', { name: digit, exact: true }).click();
  }
  const nodes = page.frameLocator('iframe[title="problem-ui"]').locator('.node');
  const nodeOf = (id: string) => nodes.nth(graphic!.items.findIndex(item => item.id === id));
  for (const [piece, state] of Object.entries(solution.graphicState)) {
    if (!('draggable' in state)) continue;
    await nodeOf(piece).click();
    // A piece that lies there already may take the press for its place.
    await nodeOf(state.draggable.target).click({ force: true });
  }
}

/** Chooses a card that isn't part of the answer. */
export async function chooseWrongCard(page: Page, problemId: number): Promise<void> {
  const { solution, problem } = getProblem(problemId)!;
  const wrong = problem.variants.find(({ id }) => !solution.selectedVariants.includes(id))!;
  await page.getByTestId(`variant-${wrong.id}`).click();
}

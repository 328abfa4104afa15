import type { Page } from '@playwright/test';
import { goOn, solvePuzzle, submit } from '../../../e2e/solvePuzzle';
import { getCards } from '../../../server/training/logicCourse';
import { Bench, CARD, pressCard, timePress } from '../Bench';
import { median, ms, type Row } from '../Row';

const RUNS = 5;
const [FIRST_CARD] = getCards({ targetLesson: 1, complexity: 1, number: 1 });

/** Milliseconds that the server has taken for the last answer. */
const getServerTime = (page: Page) =>
  page.evaluate(() => {
    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const answer = requests.findLast(({ name }) => name.includes('/passing'))!;
    return answer.responseEnd - answer.requestStart;
  });

/**
 * Measures a card's puzzle from opening it to the next one. `rest` is how long the child looks at the track first: if
 * it's short, the press still has to load the screen's code.
 */
async function play(bench: Bench, rest: number) {
  const page = await bench.newChild();
  await bench.openDashboard(page);
  await page.waitForTimeout(rest);
  const opening = await timePress(page, () => pressCard(page.locator(CARD).first()), '[data-testid^="variant-"]');
  await solvePuzzle(page, FIRST_CARD.problemIds[0]);
  const verdict = await timePress(page, () => submit(page), '[role="button"][aria-label="Continue"]');
  const server = await getServerTime(page);
  const next = await timePress(page, () => goOn(page), '[aria-label="Submit"]');
  await page.context().close();
  return { opening, verdict: verdict - server, next };
}

async function openTopics(bench: Bench): Promise<number[]> {
  const page = await bench.newChild();
  await bench.openDashboard(page);
  await page.waitForTimeout(3000);
  const times = [];
  for (const tab of (await page.getByRole('tab').all()).slice(1)) {
    const name = await tab.getAttribute('aria-label');
    // These tabs open other screens.
    if (name === 'Award cups' || name === 'Hero stickers') continue;
    // Waits until the tab is selected, as the cards of the topic before are shown until then.
    const isOpen = `[role="tab"][aria-selected="true"][aria-label="${name}"]`;
    times.push(await timePress(page, () => tab.click(), `body:has(${isOpen}) [data-testid="card"]`));
  }
  return times;
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const runs = [];
    for (let run = 0; run < RUNS; run += 1) runs.push(await play(bench, 3000));
    const atOnce = await play(bench, 0);
    const topics = await openTopics(bench);
    return [
      ['From the press on a card to its first puzzle', ms(median(runs.map(({ opening }) => opening))), '< 500 ms'],
      ['  pressed as soon as the track stands', ms(atOnce.opening)],
      [
        "From the answer to the verdict, beyond the server's time",
        ms(median(runs.map(run => run.verdict))),
        '< 100 ms',
      ],
      ['From the verdict to the next puzzle', ms(median(runs.map(({ next }) => next)))],
      ['A topic opens (the slowest of all)', ms(Math.max(...topics)), '< 200 ms'],
    ];
  });

/*
 * Measures two heavy cases: a track of 200 cards that scrolls, and a drawing of 30 pieces of which
 * one is dragged. In both, the page's request goes to the real backend, and its answer is enlarged
 * on the way back, so the app shows more than the server sent. The routes are set before the page
 * is opened, as the app asks for this data while it loads.
 */
import type { Page } from '@playwright/test';
import type { GraphicContent } from '../../../contract/graphic';
import { Bench, dragAbout, watchFrames } from '../Bench';
import type { Row } from '../Row';

const CARDS = 200;
const PIECES = 30;
const EXERCISE = '/service/training/api/cabinet/exercise/1/1';
/** The card of the first lesson in which pieces are put in their places. */
const DRAWN_CARD = 6;

/** Opens the track with one long lesson in place of the server's short ones. */
async function openLongTrack(bench: Bench): Promise<Page> {
  const page = await bench.newChild();
  await page.route(`**${EXERCISE}?*`, async route => {
    const answer = await route.fetch();
    // This request is made by the test and not by the app, so the app's authorization is copied
    // onto it.
    const headers = { authorization: (await route.request().allHeaders()).authorization };
    const record = await answer.json();
    // The offset grows by 10, like the limit, so the lessons follow on without repeats.
    for (let offset = 0; record.exercise.length < CARDS; offset += 10) {
      const url = `${bench.backend.url}${EXERCISE}/predict?limit=10&offset=${offset}`;
      const { exercises } = await (await page.request.get(url, { headers })).json();
      record.exercise.push(...exercises.flatMap((lesson: typeof record) => lesson.exercise));
    }
    // Whole lessons are added, which may go beyond 200 cards, so the rest is cut off.
    record.exercise.length = CARDS;
    await route.fulfill({ response: answer, json: record });
  });
  await bench.openDashboard(page);
  await page.waitForTimeout(3000);
  return page;
}

async function scroll(page: Page): Promise<void> {
  // The middle of the default screen of 844 by 390, so that the wheel turns over the track.
  await page.mouse.move(422, 195);
  for (let step = 0; step < 240; step += 1) {
    await page.mouse.wheel(60, 0);
    await page.waitForTimeout(16);
  }
}

/** Opens a drawing whose pieces are repeated until there are `PIECES`. */
async function openFullDrawing(bench: Bench): Promise<Page> {
  const page = await bench.newChild();
  await page.route('**/buy?*', async route => {
    const answer = await route.fetch();
    const card = await answer.json();
    const drawing: GraphicContent = card.problems[0].graphic.content;
    const pieces = drawing.items.filter(({ decorators }) => decorators.some(({ name }) => name === 'Draggable'));
    // Starts from the pieces already there: with 4 of them, 26 copies are added, and with 30 or
    // more none.
    for (let index = pieces.length; index < PIECES; index += 1) {
      // The steps of 97 and 61 scatter the copies, and the remainder keeps them inside the
      // drawing. If 300 units are free across, piece 4 gets x = 388 % 300 = 88.
      const x = (index * 97) % (drawing.width - pieces[0].width);
      const y = (index * 61) % (drawing.height - pieces[0].height);
      // A copy keeps its decorators, so it can be dragged too, but it needs an id of its own.
      drawing.items.push({ ...pieces[index % pieces.length], id: `more${index}`, x, y });
    }
    await route.fulfill({ response: answer, json: card });
  });
  await page.goto(`${bench.backend.url}/app/training?exerciseBlockNumber=${DRAWN_CARD}&complexity=1&topicId=1`);
  await page.getByRole('button', { name: 'Submit' }).waitFor();
  await page.waitForTimeout(2000);
  return page;
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const track = await openLongTrack(bench);
    const scrolling = await watchFrames(track, () => scroll(track));
    // Closes the first device so that its page does no work during the second measurement.
    await track.context().close();
    const drawing = await openFullDrawing(bench);
    const dragging = await watchFrames(drawing, () =>
      dragAbout(drawing, drawing.frameLocator('iframe[title="problem-ui"]').locator('.node').last()),
    );
    return [
      [`Late frames while ${CARDS} cards scroll`, scrolling.late, '0 %'],
      ['  main thread at work a frame', scrolling.work, '< 16 ms'],
      [`Late frames while one of ${PIECES} pieces is dragged`, dragging.late, '0 %'],
      ['  main thread at work a frame', dragging.work, '< 16 ms'],
    ];
  });

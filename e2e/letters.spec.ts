import type { Locator, Page } from '@playwright/test';
import { expectAt, findMiddle } from './findMiddle';
import { expect, test } from './fixtures';

const CHILD = { targetLessons: 1 };

const openGame = async (page: Page, name: string) => {
  await page.getByRole('tab', { name: 'Letters and numbers' }).click();
  await page.getByRole('button', { name, exact: true }).click();
};
const getFigure = (page: Page, name: string) =>
  page.frameLocator('iframe[title="trace-ui"]').getByRole('img', { name, exact: true });

/** Where the finger has to go for part of a figure's first line, in the window. */
async function findWay(page: Page, figure: Locator, from: number, to: number): Promise<[number, number][]> {
  const frame = (await page.locator('iframe[title="trace-ui"]').boundingBox())!;
  const way = await figure.evaluate(
    (svg, [first, last]) => {
      const line = svg.querySelector<SVGPathElement>('.guide')!;
      const places = Array.from({ length: 31 }, (_, i) => first + ((last - first) * i) / 30);
      return places.map(place => {
        const { x, y } = line.getPointAtLength(place * line.getTotalLength()).matrixTransform(line.getScreenCTM()!);
        return [x, y];
      });
    },
    [from, to],
  );
  return way.map(([x, y]) => [frame.x + x, frame.y + y]);
}

async function trace(page: Page, name: string, from = 0, to = 1): Promise<void> {
  const figure = getFigure(page, name);
  // The guide is drawn first.
  await expect(figure).toHaveClass('open');
  const [start, ...way] = await findWay(page, figure, from, to);
  await page.mouse.move(...start);
  await page.mouse.down();
  for (const place of way) await page.mouse.move(...place);
  await page.mouse.up();
}

async function scribble(page: Page, figure: Locator): Promise<void> {
  const way = await findWay(page, figure, 0.3, 1);
  await page.mouse.move(...way[0]);
  await page.mouse.down();
  for (const [index, [x, y]] of way.entries()) await page.mouse.move(x + (index % 2 ? 60 : -60), y);
  await page.mouse.up();
}

test('digits are traced one after another; the next time the child chooses from all ten', async ({
  openApp,
  backend,
}) => {
  const page = await openApp({ as: CHILD });
  await openGame(page, 'Numbers');
  // A hand that scribbles writes nothing; after a moment it may try again.
  await expect(getFigure(page, '1')).toHaveClass('open');
  await scribble(page, getFigure(page, '1'));
  await page.waitForTimeout(400);
  await trace(page, '1');
  await expect(page.locator('video')).toBeVisible();
  const seen = await backend.requests('/service/training/api/user/animation');
  expect(seen.map(({ body }) => body)).toContainEqual({ id: 'Ex7Z9yd3ZDKgBAM5' });

  // A lifted finger and a turned tablet change nothing: the figure goes on where it was.
  await trace(page, '2', 0, 0.5);
  await page.setViewportSize({ width: 700, height: 400 });
  await trace(page, '2', 0.48, 1);
  await expect(getFigure(page, '3')).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  await openGame(page, 'Numbers');
  for (const name of ['1', '6']) await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
});

test('who reaches for the running mark is led back to the beginning; a palm may slide along while the finger writes', async ({
  openApp,
}) => {
  const page = await openApp({ as: CHILD, path: '/app/traces/shapes' });
  await page.getByRole('button', { name: 'Rectangle' }).click();
  const figure = getFigure(page, 'rectangle');
  await expect(figure).toHaveClass('open');
  const mark = figure.locator('.mark');
  const start = (await mark.getAttribute('style'))!;
  await scribble(page, figure);
  await expect(mark).not.toHaveAttribute('style', start);
  await page.mouse.down();
  await expect(mark).toHaveAttribute('style', start, { timeout: 1000 });
  await page.mouse.up();

  const device = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: [number, number][]) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints: places.map(([x, y], id) => ({ x, y, id })) });
  for (const [index, [x, y]] of (await findWay(page, figure, 0, 1)).entries()) {
    await touch(index ? 'touchMove' : 'touchStart', [x, y], [x + 70, y + 40]);
  }
  await touch('touchEnd');
  await expect(figure).toHaveClass('written');
});

test('a letter on the wrong place springs back; a whole word brings the next one', async ({ openApp }) => {
  const page = await openApp({ as: CHILD });
  await openGame(page, 'Spelling');
  const slots = page.getByTestId('slot');
  await expect(slots).toHaveCount('Apple'.length);
  const drag = async (tile: Locator, slot: number) => {
    const [from, to] = [await findMiddle(tile), await findMiddle(slots.nth(slot))];
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    await page.mouse.move(to.x, to.y, { steps: 5 });
    await page.mouse.up();
  };

  const first = page.getByLabel('A', { exact: true });
  const rest = await findMiddle(first);
  await drag(first, 4);
  await expectAt(first, rest);

  for (const [slot, letter] of [...'Apple'].entries()) {
    const tiles = page.getByLabel(letter, { exact: true });
    await drag(slot === 2 ? tiles.last() : tiles.first(), slot);
  }
  await expect(page.getByLabel('Ball')).toBeVisible();
  await expect(slots).toHaveCount('Ball'.length);
});

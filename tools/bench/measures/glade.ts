import type { Page } from '@playwright/test';
import { Bench, dragAbout, watchFrames } from '../Bench';
import type { Row } from '../Row';

const TOYS = 60;

/** Opens the wood with that many toys near its beginning. */
async function openFullWood(bench: Bench): Promise<Page> {
  const page = await bench.openScreen('glades');
  const wood = page.getByRole('button', { name: 'Wood' });
  await wood.waitFor();
  await page.evaluate(count => {
    const child = Object.keys(localStorage)
      .find(key => /^\d+:/.test(key))!
      .split(':')[0];
    const toys = Array.from({ length: count }, (_, i) => [
      `toy${i}`,
      { itemId: 1 + (i % 18), x: 10 + (i % 15) * 46, y: 20 + Math.floor(i / 15) * 60, zIndex: i },
    ]);
    localStorage.setItem(`${child}:glades:1:items`, JSON.stringify(Object.fromEntries(toys)));
  }, TOYS);
  await wood.click();
  await page
    .getByTestId('placed-items')
    .getByRole('img')
    .nth(TOYS - 1)
    .waitFor();
  await page.waitForTimeout(3000);
  return page;
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await openFullWood(bench);
    const toy = page
      .getByTestId('placed-items')
      .getByRole('img')
      .nth(TOYS - 8);
    const { late, work } = await watchFrames(page, () => dragAbout(page, toy));
    return [
      [`Late frames while one of ${TOYS} toys is dragged`, late, '0 %'],
      ['  main thread at work a frame', work, '< 8 ms'],
    ];
  });

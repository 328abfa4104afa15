import type { Locator, Page } from '@playwright/test';
import { Bench, dragAbout, watchFrames } from '../Bench';
import type { Row } from '../Row';

async function findMiddle(thing: Locator): Promise<[number, number]> {
  const { x, y, width, height } = (await thing.boundingBox())!;
  return [x + width / 2, y + height / 2];
}

/** Holds a tool on the pet and moves it until the pet has become that much cleaner. */
async function wash(page: Page, tool: string, purity: number): Promise<void> {
  const [x, y] = await findMiddle(page.getByTestId('pet-head').last());
  await page.mouse.move(...(await findMiddle(page.getByRole('img', { name: tool }))));
  await page.mouse.down();
  const bar = page.getByRole('progressbar', { name: 'Bath' }).last();
  for (let step = 0; Number(await bar.getAttribute('aria-valuenow')) < purity; step += 1) {
    if (tool !== 'Watering can') await page.mouse.move(x + (step % 2 ? 15 : -15), y);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
}

/**
 * Measures the moment with the most work for the device: the breathing pet is full of foam, and a hand goes on washing.
 */
export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const page = await bench.openScreen('tamagotchi');
    await page.getByRole('button', { name: 'Dog' }).click();
    await page.getByRole('button', { name: 'Bath' }).click();
    await page.waitForTimeout(1000);
    for (const [tool, purity] of [
      ['Watering can', 63],
      ['Soap', 77],
      ['Sponge', 91],
    ] as const) {
      await wash(page, tool, purity);
    }
    await page.waitForTimeout(1000);
    const { late, work } = await watchFrames(page, () => dragAbout(page, page.getByRole('img', { name: 'Sponge' })));
    return [
      ['Late frames while a pet in foam is washed', late, '0 %'],
      ['Work for each of them', work, '< 8 ms'],
    ];
  });

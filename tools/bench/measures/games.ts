import type { Page } from '@playwright/test';
import { Bench, inspect, timePress } from '../Bench';
import { median, ms, type Row } from '../Row';

const RUNS = 3;
/**
 * A slow line, in bytes a second and milliseconds: a house far from the next exchange, or a phone that shares its line
 * with the tablet.
 */
const SLOW_LINE = { offline: false, downloadThroughput: 175_000, uploadThroughput: 84_375, latency: 150 };

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** Milliseconds from the press on a game's card until the game can be played. */
async function timeGame(bench: Bench, name: string, selector: string, playOn = async (_page: Page) => {}) {
  const page = await bench.newChild();
  const session = await inspect(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  await page.goto(`${bench.backend.url}/app/topic/33`);
  const time = await timePress(page, () => press(page, name), selector);
  await playOn(page);
  await page.context().close();
  return time;
}

/** Measures when games open, and when the pictures of the pet's bathroom are there, which load after that. */
export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const times: Record<'pet' | 'bath' | 'music' | 'dressUp', number[]> = { pet: [], bath: [], music: [], dressUp: [] };
    const visitBath = async (page: Page) => {
      await press(page, 'Dog');
      await page.getByRole('button', { name: 'Bath' }).waitFor();
      await timePress(page, () => press(page, 'Bath'), '[aria-label="Soap"]');
      const came = await page.evaluate(async () => (await window.probe.whenPicturesCame()) - window.probe.pressedAt);
      times.bath.push(came);
    };
    for (let run = 0; run < RUNS; run += 1) {
      times.pet.push(await timeGame(bench, 'My pet', '[aria-label="Dog"]', visitBath));
      times.music.push(await timeGame(bench, 'Music', '[aria-label="C"]'));
      times.dressUp.push(await timeGame(bench, 'Dress-up', '[aria-label="Character 1"]'));
    }
    return [
      ['On a slow line: from the card to the pets', ms(median(times.pet)), '< 3000 ms'],
      ['  from there at once to the bath with all its things', ms(median(times.bath)), '< 3000 ms'],
      ['  from the card to the piano', ms(median(times.music)), '< 3000 ms'],
      ['  from the card to the dressed-up characters', ms(median(times.dressUp)), '< 3000 ms'],
    ];
  });

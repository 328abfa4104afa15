import type { Page } from '@playwright/test';
import { Backend } from '../../../e2e/backend';
import { Bench, CARD } from '../Bench';
import { kb, median, ms, type Row } from '../Row';
import { type Start, timeStart } from '../timeStart';

const RUNS = 5;
/** Milliseconds that the splash stays after all is loaded, so that it doesn't just flash. */
const SPLASH_PAUSE = 1500;

async function startOnce(page: Page, address: string, selector: string): Promise<Start> {
  const start = await timeStart(page, address, selector);
  await page.context().close();
  return start;
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const empty = await Backend.start({ WEB_DIR: process.env.EMPTY_DIR });
    const ours: Start[] = [];
    const others: Start[] = [];
    try {
      for (let run = 0; run < RUNS; run += 1) {
        ours.push(await startOnce(await bench.newChild(), `${bench.backend.url}/app/`, CARD));
        const device = await bench.newDevice();
        others.push(await startOnce(await device.newPage(), `${empty.url}/app/`, '[data-testid="ready"]'));
      }
    } finally {
      await empty.stop();
    }
    const of = (results: Start[], name: keyof Start) => median(results.map(result => result[name]));
    return [
      [
        'Start until the first card can be pressed',
        ms(of(ours, 'time')),
        `${SPLASH_PAUSE} ms of it the splash's pause`,
      ],
      ['  the same of an empty app', ms(of(others, 'time'))],
      ['  main thread at work', ms(of(ours, 'busy')), `empty app: ${ms(of(others, 'busy'))}`],
      ['  in tasks of more than 50 ms', ms(of(ours, 'longTasks')), `empty app: ${ms(of(others, 'longTasks'))}`],
      ['Script loaded until then', kb(of(ours, 'script')), `< 700 KB; empty app: ${kb(of(others, 'script'))}`],
      ['All loaded until then', kb(of(ours, 'all'))],
    ];
  });

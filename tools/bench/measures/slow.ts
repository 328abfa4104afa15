import type { Page } from '@playwright/test';
import { Backend } from '../../../e2e/backend';
import { Bench, CARD, getMetrics, inspect, pressCard, timePress } from '../Bench';
import { kb, median, ms, percent, type Row } from '../Row';
import { timeStart } from '../timeStart';

const RUNS = 3;
const TABLET = { viewport: { width: 1180, height: 820 }, deviceScaleFactor: 2 };
/** "Fast 3G" of the browser's own tools, in bytes a second and milliseconds. */
const FAST_3G = { offline: false, downloadThroughput: 180_000, uploadThroughput: 84_375, latency: 562.5 };
const SLOWER = 6;
/**
 * Milliseconds without a request after which all has loaded. Between two screens that load in the background there are
 * fewer.
 */
const QUIET = 5000;
const REST = 5000;

/** Makes the browser as slow as a tablet of five years on a slow line. */
async function slowDown(page: Page): Promise<Page> {
  const session = await inspect(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', FAST_3G);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return page;
}

async function waitForQuiet(page: Page): Promise<void> {
  let last = Date.now();
  page.on('request', () => {
    last = Date.now();
  });
  while (Date.now() - last < QUIET) await page.waitForTimeout(500);
}

/** How much of its time the main thread works while nobody touches anything. */
async function watchRest(page: Page): Promise<number> {
  const session = await inspect(page);
  const before = await getMetrics(session);
  await page.waitForTimeout(REST);
  const { busy } = await getMetrics(session);
  return (busy - before.busy) / REST;
}

async function visit(bench: Bench) {
  const page = await slowDown(await bench.newChild({}, TABLET));
  const { time, all } = await timeStart(page, `${bench.backend.url}/app/`, CARD);
  const opening = await timePress(page, () => pressCard(page.locator(CARD).first()), '[data-testid^="variant-"]');
  await page.context().close();
  return { time, all, opening };
}

async function stay(bench: Bench) {
  const page = await slowDown(await bench.newChild({}, TABLET));
  await timeStart(page, `${bench.backend.url}/app/`, CARD);
  const pictures = await page.evaluate(() => window.probe.whenPicturesCame());
  return { page, pictures };
}

async function welcome(bench: Bench, url: string, selector: string) {
  const page = await slowDown(await (await bench.newDevice(TABLET)).newPage());
  const start = await timeStart(page, `${url}/app/`, selector);
  await page.context().close();
  return start;
}

async function runOnce(bench: Bench, emptyUrl: string) {
  const { page, pictures } = await stay(bench);
  await page.context().close();
  return {
    ...(await visit(bench)),
    pictures,
    welcome: (await welcome(bench, bench.backend.url, '[role="button"][aria-label="Start"]')).time,
    empty: await welcome(bench, emptyUrl, '[data-testid="ready"]'),
  };
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    const empty = await Backend.start({ WEB_DIR: process.env.EMPTY_DIR });
    const runs: Awaited<ReturnType<typeof runOnce>>[] = [];
    try {
      for (let run = 0; run < RUNS; run += 1) runs.push(await runOnce(bench, empty.url));
    } finally {
      await empty.stop();
    }
    const { page } = await stay(bench);
    await waitForQuiet(page);
    const rest = await watchRest(page);
    const of = (get: (run: (typeof runs)[number]) => number) => median(runs.map(get));
    return [
      ['An old tablet on a slow line: until the first card', ms(of(run => run.time)), '< 9800 ms'],
      ['  the same of an empty app', ms(of(run => run.empty.time))],
      ['  until all its pictures are there', ms(of(run => run.pictures)), '< 10500 ms'],
      ['  until a new family is welcomed', ms(of(run => run.welcome)), '< 8500 ms'],
      ['  from the press on a card at once to its puzzle', ms(of(run => run.opening)), '< 2400 ms'],
      ['  loaded until the first card', kb(of(run => run.all)), `< 783 KB; empty app: ${kb(of(run => run.empty.all))}`],
      ['  main thread at work while nothing happens', percent(rest), '< 7 %'],
    ];
  });

import {
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  type CDPSession,
  chromium,
  type Locator,
  type Page,
} from '@playwright/test';
import { Backend } from '../../e2e/backend';
import { installProbe } from './probe';
import { percent } from './Row';

const PHONE = { viewport: { width: 844, height: 390 } };

/** A browser and a backend of their own for one group of measurements. */
export class Bench {
  private constructor(
    readonly backend: Backend,
    private readonly browser: Browser,
  ) {}

  static async run<Result>(measure: (bench: Bench) => Promise<Result>): Promise<Result> {
    const backend = await Backend.start();
    const browser = await chromium.launch({
      executablePath: process.env.CHROMIUM_PATH || undefined,
      // Otherwise Chromium slows down the frames and timers of windows that nobody looks at.
      args: ['--disable-background-timer-throttling', '--disable-renderer-backgrounding', '--js-flags=--expose-gc'],
    });
    try {
      return await measure(new Bench(backend, browser));
    } finally {
      await browser.close();
      await backend.stop();
    }
  }

  /** A browser profile in which nothing is stored yet. */
  async newDevice(screen: BrowserContextOptions = PHONE): Promise<BrowserContext> {
    const device = await this.browser.newContext({ ...screen, locale: 'en-US' });
    // tsx adds calls of this function to our code, also to code that is sent into the page.
    await device.addInitScript('globalThis.__name = value => value');
    await device.addInitScript(installProbe);
    return device;
  }

  /** The app of a new child. */
  async newChild(fields: object = {}, screen?: BrowserContextOptions): Promise<Page> {
    const child = { targetLessons: 1, ...fields };
    const { refresh_token } = await this.backend.addUser(child);
    const device = await this.newDevice(screen);
    await device.addInitScript(token => localStorage.setItem('authToken', JSON.stringify(token)), refresh_token);
    return device.newPage();
  }

  /** A screen of the app as a new child finds it, by its address: 'memory', 'training?...'. */
  async openScreen(address: string): Promise<Page> {
    const page = await this.newChild();
    await page.goto(`${this.backend.url}/app/${address}`);
    return page;
  }

  async openDashboard(page: Page): Promise<void> {
    await page.goto(`${this.backend.url}/app/`);
    await page.evaluate(selector => window.probe.whenPressable(selector), CARD);
  }
}

export const CARD = '[data-testid="logic-card"]';

/** Presses a card by an event, as a pointer may miss it: the card bounces, and its track slides to it. */
export const pressCard = (card: Locator) => card.dispatchEvent('click');

/** How many milliseconds the browser's main thread has worked so far, and what its memory holds. */
export async function getMetrics(session: CDPSession) {
  const { metrics } = await session.send('Performance.getMetrics');
  const get = (name: string) => metrics.find(metric => metric.name === name)?.value ?? 0;
  return { busy: get('TaskDuration') * 1000, heap: get('JSHeapUsedSize'), nodes: get('Nodes') };
}

export async function inspect(page: Page): Promise<CDPSession> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  return session;
}

/** Milliseconds from the press until something that fits the selector is on the screen. */
export async function timePress(page: Page, press: () => Promise<unknown>, selector: string): Promise<number> {
  await page.evaluate(() => {
    window.probe.pressedAt = 0;
  });
  // Looks only after the press, as something else on the screen may fit the selector before.
  const shown = page.evaluate(async wanted => {
    while (window.probe.pressedAt === 0) await new Promise(resolve => requestAnimationFrame(resolve));
    return (await window.probe.whenPressable(wanted)) - window.probe.pressedAt;
  }, selector);
  // If the press itself fails, only that error is reported.
  shown.catch(() => {});
  await press();
  return shown;
}

/** Milliseconds from the press, which may also be one in a game's own page, until the app begins its next sound. */
export async function timeSound(page: Page, press: () => Promise<unknown>): Promise<number> {
  const inAllFrames = <Result>(ask: () => Result) => Promise.all(page.frames().map(frame => frame.evaluate(ask)));
  await inAllFrames(() => {
    window.probe.pressedAt = 0;
  });
  await press();
  // The clock of each frame starts when the frame loads, so the times are converted.
  const presses = await inAllFrames(() => window.probe.pressedAt && performance.timeOrigin + window.probe.pressedAt);
  const sound = await page.waitForFunction(
    pressedAt => window.probe.sounds.map(time => performance.timeOrigin + time - pressedAt).find(delay => delay > 0),
    Math.max(...presses),
  );
  return (await sound.jsonValue())!;
}

/** Counts the frames that come late while something moves, and how long the main thread works for each. */
export async function watchFrames(page: Page, move: () => Promise<void>): Promise<{ late: string; work: string }> {
  const session = await inspect(page);
  const before = await getMetrics(session);
  const stop = await page.evaluateHandle(() => window.probe.watchFrames());
  await move();
  const { shown, late } = await stop.evaluate(end => end());
  const { busy } = await getMetrics(session);
  return { late: percent(late / (shown + late)), work: `${((busy - before.busy) / shown).toFixed(1)} ms` };
}

/** Holds something for four seconds and moves it in circles around its place. */
export async function dragAbout(page: Page, thing: Locator): Promise<void> {
  const { x, y, width, height } = (await thing.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  for (let step = 0; step < 240; step += 1) {
    await page.mouse.move(x + 80 * Math.sin(step / 15), y + 60 * Math.cos(step / 15));
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
}

import { type Browser, type BrowserContext, type CDPSession, chromium, type Page } from '@playwright/test';
import { Backend } from '../../e2e/backend';
import { installProbe } from './probe';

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
      // Frames and timers run as in a window that somebody looks at.
      args: ['--disable-background-timer-throttling', '--disable-renderer-backgrounding', '--js-flags=--expose-gc'],
    });
    try {
      return await measure(new Bench(backend, browser));
    } finally {
      await browser.close();
      await backend.stop();
    }
  }

  /** A fresh device with nothing kept from before. */
  async newDevice(): Promise<BrowserContext> {
    const device = await this.browser.newContext({ viewport: { width: 844, height: 390 }, locale: 'en-US' });
    // The runner marks functions with this helper, also those that it sends into the page.
    await device.addInitScript('globalThis.__name = value => value');
    await device.addInitScript(installProbe);
    return device;
  }

  /** The app of a new child, who goes on only when the arrow is pressed. */
  async newChild(fields: object = {}): Promise<Page> {
    const child = { targetLessons: 1, webAutoAnswerEnabled: false, ...fields };
    const { refresh_token } = await this.backend.addUser(child);
    const device = await this.newDevice();
    await device.addInitScript(token => localStorage.setItem('authToken', JSON.stringify(token)), refresh_token);
    return device.newPage();
  }

  async openDashboard(page: Page): Promise<void> {
    await page.goto(`${this.backend.url}/app/`);
    await page.evaluate(selector => window.probe.whenPressable(selector), CARD);
  }
}

export const CARD = '[data-testid="logic-card"]';

/** What the browser's main thread has worked so far, and what lies in its memory. */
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

/** From the press until something that fits the selector is on the screen. */
export async function timePress(page: Page, press: () => Promise<unknown>, selector: string): Promise<number> {
  await page.evaluate(() => {
    window.probe.pressedAt = 0;
  });
  // What is on the screen before the press may fit, too: the watch begins only with it.
  const shown = page.evaluate(async wanted => {
    while (window.probe.pressedAt === 0) await new Promise(resolve => requestAnimationFrame(resolve));
    return (await window.probe.whenPressable(wanted)) - window.probe.pressedAt;
  }, selector);
  // When the press itself fails, that is the error to tell.
  shown.catch(() => {});
  await press();
  return shown;
}

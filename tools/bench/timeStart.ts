import type { Page } from '@playwright/test';
import { getMetrics, inspect } from './Bench';

export type Start = Awaited<ReturnType<typeof timeStart>>;

/** Opens the app with an empty cache, and measures until something that fits the selector can be pressed. */
export async function timeStart(page: Page, address: string, selector: string) {
  const session = await inspect(page);
  await session.send('Network.enable');
  const scripts = new Set<string>();
  let script = 0;
  let all = 0;
  session.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  // Counts the bytes as they arrive, as a large file may still be loading.
  session.on('Network.dataReceived', ({ requestId, encodedDataLength }) => {
    all += encodedDataLength;
    if (scripts.has(requestId)) script += encodedDataLength;
  });
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.evaluate(wanted => window.probe.whenPressable(wanted), selector);
  const { busy } = await getMetrics(session);
  const longTasks = await page.evaluate(() => window.probe.longTasks);
  return { time, busy, longTasks, script, all };
}

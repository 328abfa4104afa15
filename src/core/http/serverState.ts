import { showAlert } from '#/platform/alert';
import { i18n } from '../language/i18n';
import { timeout } from '../utilities/timeout';
import { waitAtMost } from '../utilities/waitAtMost';
import { getApiUrl } from './ApiService';
import { NetInfoWatcher } from './NetInfoWatcher';

/** Counts what was played. Children can play without it, and nobody waits for its answers. */
const STATISTICS = '/service/analytics/';

/** An address of the service that brings the puzzles. It refuses whoever sends no token, which is an answer, too. */
const PUZZLES = '/service/training/api/user/animation';
const PATIENCE_MS = 5000;
const ASK_EVERY_MS = 4000;

/** After this long without a refusal, the next one belongs to another outage. */
const CALM_MS = 60_000;

let refusedAt = -CALM_MS;
let isAlertOpen = false;
let isAsking = false;

/** Called for each answer with the status 503. Shows one alert for an outage, however many requests fail. */
export function noteOutage(address = ''): void {
  if (address.startsWith(STATISTICS)) return;
  checkServer();
  const isNew = performance.now() - refusedAt >= CALM_MS;
  refusedAt = performance.now();
  if (!isNew || isAlertOpen) return;
  isAlertOpen = true;
  const close = () => {
    isAlertOpen = false;
  };
  showAlert(i18n.t('shared:serverError'), undefined, [{ text: i18n.t('shared:gotIt'), onPress: close }]);
}

/**
 * Called for each request without an answer. The monitor of the network asks only once a minute: if it hasn't noticed
 * the loss some seconds later, the server is asked.
 */
export async function noteLoss(): Promise<void> {
  await timeout(ASK_EVERY_MS);
  if (!NetInfoWatcher.isOffline) checkServer();
}

/**
 * Called when an answer raises the doubt that the server can be reached. If it brings no puzzles either, it counts as
 * gone, and is asked every few seconds until it is back.
 */
export async function checkServer(): Promise<void> {
  if (isAsking) return;
  isAsking = true;
  while (!(await bringsPuzzles())) {
    NetInfoWatcher.setIsServerReachable(false);
    await timeout(ASK_EVERY_MS);
  }
  isAsking = false;
  NetInfoWatcher.setIsServerReachable(true);
}

async function bringsPuzzles(): Promise<boolean> {
  let isThere = false;
  const ask = async () => {
    const { status, headers } = await fetch(getApiUrl() + PUZZLES, { cache: 'no-store' });
    // The sign-in page of a hotel's Wi-Fi isn't JSON.
    isThere = status !== 503 && Boolean(headers.get('Content-Type')?.includes('json'));
  };
  await waitAtMost(PATIENCE_MS, ask());
  return isThere;
}

import { offlineCopies } from '../storage/offlineCopies';
import { waitAtMost } from '../utilities/waitAtMost';
import { ApiClient } from './ApiClient';
import { ASKED_ANEW } from './requestOptions';

/** An answer may never come. After this long the last one has to do, and the next visit asks again. */
export const ANSWER_PATIENCE_MS = 5000;

/** Where answers come from. */
export type Source = Pick<typeof ApiClient, 'get'>;

const server: Source = { get: (address, options) => ApiClient.get(address, { ...options, ...ASKED_ANEW }) };

/** The device itself, with the last good answer to each question that has an `offlineKey`. */
const device: Source = {
  async get<Body>(address: string, { offlineKey }: Parameters<Source['get']>[1] = {}) {
    const copy = offlineKey ? await offlineCopies.read(offlineKey) : null;
    if (!copy) throw new Error(`Nothing is kept of ${address}`);
    return { data: copy.data as Body, fromOffline: true };
  },
};

/** Shows what the server answers, whenever that is. Where nothing is there, what was kept shows meanwhile. */
export async function bringOrKept<Result>(
  load: (source: Source) => Promise<Result>,
  show: (result: Result) => void,
  isMissing: () => boolean,
): Promise<void> {
  const answer = load(server);
  const standIn = async () => {
    if ((await waitAtMost(ANSWER_PATIENCE_MS, answer)) || !isMissing()) return;
    const kept = await load(device);
    if (isMissing()) show(kept);
  };
  standIn().catch(() => {
    // Nothing was kept: the screen waits for the answer.
  });
  show(await answer);
}

import { offlineCopies } from '../storage/offlineCopies';
import { waitAtMost } from '../utilities/waitAtMost';
import { ApiClient } from './ApiClient';
import { ANSWER_PATIENCE_MS } from './requestOptions';

/** Answers requests: the server, or the device with its offline copies. */
export type Source = Pick<typeof ApiClient, 'get'>;

/** Gives the offline copy of each request that has an `offlineKey`. */
const device: Source = {
  async get<Body>(address: string, { offlineKey }: Parameters<Source['get']>[1] = {}) {
    const copy = offlineKey ? await offlineCopies.read(offlineKey) : null;
    if (!copy) throw new Error(`Nothing is kept of ${address}`);
    return { data: copy.data as Body, fromOffline: true };
  },
};

/** Shows the server's answer, however late it comes, and until then the offline copies if nothing else is there. */
export async function bringOrKept<Result>(
  load: (source: Source) => Promise<Result>,
  show: (result: Result) => void,
  isMissing: () => boolean,
): Promise<void> {
  const answer = load(ApiClient);
  const standIn = async () => {
    if ((await waitAtMost(ANSWER_PATIENCE_MS, answer)) || !isMissing()) return;
    const kept = await load(device);
    if (isMissing()) show(kept);
  };
  standIn().catch(() => {
    // There is no offline copy: the screen waits for the answer.
  });
  show(await answer);
}

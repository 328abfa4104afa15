import { takeEarlyAnswer } from './earlyAnswer';
import { syncStore } from './keyValueStore';

/**
 * Safari forgets all that scripts have stored when nobody comes for a week. The backend therefore keeps the session in
 * a cookie, too, which only this address reads.
 */
const ADDRESS = '/auth/kept-session';

/**
 * Names, from a sign-out until the backend has heard of it, the session that ended: a child that has left must not come
 * back.
 */
const ENDED_STORAGE_KEY = 'sessionEnded';

const ask = (method: string, refreshToken?: string) => {
  const headers = refreshToken ? { Authorization: `Bearer ${refreshToken}` } : undefined;
  return fetch(ADDRESS, { method, headers, credentials: 'same-origin', keepalive: true });
};

/** Drawings and pets lie in this browser alone: it shall not clear them away for want of room. */
function protectStorage(): void {
  // Firefox would ask the child; others decide by themselves, and for a page on the home screen.
  if (!navigator.userAgent.includes('Firefox')) navigator.storage?.persist?.().catch(() => {});
}

export function keepSession(refreshToken: string): void {
  protectStorage();
  syncStore.removeItem(ENDED_STORAGE_KEY);
  // What gets lost is made good by the next start.
  ask('PUT', refreshToken).catch(() => {});
}

export async function endKeptSession(refreshToken: string): Promise<void> {
  try {
    syncStore.setItem(ENDED_STORAGE_KEY, refreshToken);
    const { ok } = await ask('DELETE', refreshToken);
    if (ok) syncStore.removeItem(ENDED_STORAGE_KEY);
  } catch {
    // Without a network the next start tries again.
  }
}

/** The session of a browser that has forgotten it, or null where there is none. Fails while nobody answers. */
export async function findKeptSession(): Promise<string | null> {
  const ended = syncStore.getItem(ENDED_STORAGE_KEY);
  if (ended) {
    endKeptSession(ended);
    return null;
  }
  const answer = (await takeEarlyAnswer(window.location.origin + ADDRESS)) ?? (await ask('POST'));
  const { refresh_token: refreshToken } = await answer.json();
  // A page under another name is refused for good.
  if (answer.status === 403) return null;
  if (refreshToken === undefined) throw new Error(`The session can't be asked for: ${answer.status}`);
  return refreshToken;
}

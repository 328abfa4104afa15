import { takeEarlyAnswer } from './earlyAnswer';
import { syncStore } from './keyValueStore';

/**
 * Safari forgets all that scripts have stored when nobody comes for a week. The backend therefore keeps the session in
 * a cookie, too, which only this address reads.
 */
const ADDRESS = '/auth/kept-session';

/**
 * After a sign-out, the refresh token of the ended session, until the backend has removed it from the cookie. Otherwise
 * the next start would sign the child in again.
 */
const ENDED_STORAGE_KEY = 'sessionEnded';

const ask = (method: string, refreshToken?: string) => {
  const headers = refreshToken ? { Authorization: `Bearer ${refreshToken}` } : undefined;
  return fetch(ADDRESS, { method, headers, credentials: 'same-origin', keepalive: true });
};

/** Asks the browser not to delete our data when it runs out of space: drawings and pets are stored only here. */
function protectStorage(): void {
  // Firefox would ask the child. Others decide by themselves, and agree for a page on the home screen.
  if (!navigator.userAgent.includes('Firefox')) navigator.storage?.persist?.().catch(() => {});
}

export function keepSession(refreshToken: string): void {
  protectStorage();
  syncStore.removeItem(ENDED_STORAGE_KEY);
  // If this fails, the next start sends the session again.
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

/** The session in the cookie, for a browser that has forgotten its own, or null. Throws when nobody answers. */
export async function findKeptSession(): Promise<string | null> {
  const ended = syncStore.getItem(ENDED_STORAGE_KEY);
  if (ended) {
    endKeptSession(ended);
    return null;
  }
  const answer = (await takeEarlyAnswer(window.location.origin + ADDRESS)) ?? (await ask('POST'));
  const { refresh_token: refreshToken } = await answer.json();
  // The backend gives no session to pages of another origin, however often they ask.
  if (answer.status === 403) return null;
  if (refreshToken === undefined) throw new Error(`The session can't be asked for: ${answer.status}`);
  return refreshToken;
}

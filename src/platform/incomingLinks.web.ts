import { expo } from '../../app.json';

const BASE = `${expo.experiments.baseUrl}/`;

/** What follows the app's own address, as in "/app/memory"; the address itself then goes back to the plain one. */
export async function getStartLink(): Promise<string | null> {
  const { pathname, search } = window.location;
  const path = pathname.startsWith(BASE) ? pathname.slice(BASE.length) : '';
  if (!path && !search) return null;
  window.history.replaceState(null, '', BASE);
  return path + search;
}

/** A new address loads the page anew, so nothing arrives later. */
export function onIncomingLink(): () => void {
  return () => {};
}

import { expo } from '../../app.json';

const BASE = `${expo.experiments.baseUrl}/`;

/** What follows the app's own address, such as "memory" in "/app/memory". It is then removed from the address bar. */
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

import { expo } from '../../app.json';

const BASE = `${expo.experiments.baseUrl}/`;

/**
 * The scripts of the open page and the folder of its local pages. Whenever the app changes, one of these names does.
 */
const NAMES = Array.from(
  document.querySelectorAll(`body script[src^="${BASE}"], meta[name="local-pages"]`),
  part => part.getAttribute('src') ?? part.getAttribute('content') ?? '',
);

/** Under this key a tab remembers the `NAMES` of the app that it has left, and whether that was for a newer one. */
const LEFT = 'leftApp';
const PATIENCE_MS = 10_000;
/** This many characters are more than what a child did last can take. */
const ROOM = 100_000;

/**
 * Whether a script was on its way long before the server answered now: it was lost when the server went away. Browsers
 * don't ask for it again, only a new page does.
 */
function isOwed(script: HTMLElement): boolean {
  script.dataset.since ??= String(Date.now());
  return Date.now() - Number(script.dataset.since) > PATIENCE_MS;
}

/**
 * Loads the app anew at this path if the server has a newer one, or never sent some of its code, unless `isWanted` says
 * no by then. Fails if the server doesn't answer in time.
 */
export async function loadNewerApp(path: string, isWanted: () => boolean): Promise<void> {
  const question = new AbortController();
  setTimeout(() => question.abort(), PATIENCE_MS);
  const answer = await fetch(BASE, { cache: 'no-cache', signal: question.signal });
  const page = await answer.text();
  // The answer isn't the app's page, but perhaps the sign-in page of a hotel's Wi-Fi.
  if (!page.includes('name="local-pages"')) throw new Error('Something else answered for the app');
  const isNewer = !NAMES.every(name => page.includes(name));
  const isScriptOwed = Array.from(document.querySelectorAll<HTMLElement>('script[src]:not([defer])')).some(isOwed);
  if (!(isNewer || isScriptOwed) || !isWanted()) return;
  // This tab has left these scripts before for the same reason and got them again, perhaps from a cache. It stays, or it
  // would load for ever.
  const names = `${NAMES} ${isNewer}`;
  if (sessionStorage.getItem(LEFT) === names) return;
  // What the child did last may only be in the page's memory, if the device is full. Then this write fails, and the
  // page isn't left.
  localStorage.setItem(LEFT, ' '.repeat(ROOM));
  localStorage.removeItem(LEFT);
  sessionStorage.setItem(LEFT, names);
  window.location.replace(BASE + path);
}

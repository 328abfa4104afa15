import { expo } from '../../app.json';

const BASE = `${expo.experiments.baseUrl}/`;

/** The scripts and the folder of local pages that the open page names. Any change of the app gives one a new name. */
const NAMES = Array.from(
  document.querySelectorAll(`body script[src^="${BASE}"], meta[name="local-pages"]`),
  part => part.getAttribute('src') ?? part.getAttribute('content') ?? '',
);

/** Under this key a tab keeps the names of the app that it has left for a newer one. */
const LEFT = 'leftApp';
const PATIENCE_MS = 10_000;
/** Characters: more than any record of what a child did takes. */
const ROOM = 100_000;

/**
 * Loads the page anew, at this path of the app, when the server has a newer app than the open one and this is still
 * wanted then. Fails when the server doesn't answer in time.
 */
export async function loadNewerApp(path: string, isWanted: () => boolean): Promise<void> {
  const question = new AbortController();
  setTimeout(() => question.abort(), PATIENCE_MS);
  const answer = await fetch(BASE, { cache: 'no-cache', signal: question.signal });
  const page = await answer.text();
  // Such as the sign-in page of a hotel's Wi-Fi.
  if (!page.includes('name="local-pages"')) throw new Error('Something else answered for the app');
  if (NAMES.every(name => page.includes(name)) || !isWanted()) return;
  // The page was loaded anew already, and the old app came back: another try would begin a circle.
  const names = NAMES.join();
  if (sessionStorage.getItem(LEFT) === names) return;
  // On a full device only the page may hold what the child did last. Then this line fails, and the page stays.
  localStorage.setItem(LEFT, ' '.repeat(ROOM));
  localStorage.removeItem(LEFT);
  sessionStorage.setItem(LEFT, names);
  window.location.replace(BASE + path);
}

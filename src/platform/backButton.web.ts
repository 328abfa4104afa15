/**
 * The browser's back button goes back inside the app; one entry of our own in the history catches it. On the first
 * screen, where `goBack` answers false, the page is left only by a second press in a row: browsers also take a sideways
 * swipe past the end of a list for the back button.
 */
export function onBackButton(goBack: () => boolean): () => void {
  const catchNext = () => window.history.pushState(null, '');
  const handle = () => {
    if (goBack()) catchNext();
    else window.addEventListener('pointerdown', catchNext, { once: true });
  };
  catchNext();
  window.addEventListener('popstate', handle);
  return () => {
    window.removeEventListener('popstate', handle);
    window.removeEventListener('pointerdown', catchNext);
  };
}

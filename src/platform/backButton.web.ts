/**
 * The browser's back button closes what lies over the screen or goes back inside the app; one entry of our own in the
 * history catches it. On the first screen, where `goBack` answers false, the page is left only by a second press in a
 * row: browsers also take a sideways swipe past the end of a list for the back button. Escape closes only.
 */
export function onBackButton(closeTopmost: () => boolean, goBack: () => boolean): () => void {
  const catchNext = () => window.history.pushState(null, '');
  const handleBack = () => {
    if (closeTopmost() || goBack()) catchNext();
    else window.addEventListener('pointerdown', catchNext, { once: true });
  };
  const handleKey = ({ key, isComposing }: KeyboardEvent) => {
    // An alert closes by itself, and nothing below it.
    const isForAlert = document.querySelector('dialog[open]') !== null;
    if (key === 'Escape' && !isComposing && !isForAlert) closeTopmost();
  };
  catchNext();
  window.addEventListener('popstate', handleBack);
  // Heard on its way down: text fields let no key come up again.
  window.addEventListener('keydown', handleKey, true);
  return () => {
    window.removeEventListener('popstate', handleBack);
    window.removeEventListener('keydown', handleKey, true);
    window.removeEventListener('pointerdown', catchNext);
  };
}

/** A local page that was touched last keeps the keys while it slides away: what opens over it must hear Escape. */
export function takeKeys(): void {
  const focused = document.activeElement;
  if (focused instanceof HTMLIFrameElement) focused.blur();
}

/**
 * The browser's back button closes what lies over the screen or goes back inside the app. An extra entry in the
 * history keeps it from leaving the page. On the first screen, where `goBack` answers false, only a second press in a
 * row leaves the page: browsers also take a sideways swipe past the end of a list for the back button. Escape only
 * closes.
 */
export function onBackButton(closeTopmost: () => boolean, goBack: () => boolean): () => void {
  const catchNext = () => window.history.pushState(null, '');
  const handleBack = () => {
    if (closeTopmost() || goBack()) catchNext();
    else window.addEventListener('pointerdown', catchNext, { once: true });
  };
  const handleKey = ({ key, isComposing }: KeyboardEvent) => {
    // An open alert hears Escape itself. What lies below it stays open.
    const isForAlert = document.querySelector('dialog[open]') !== null;
    if (key === 'Escape' && !isComposing && !isForAlert) closeTopmost();
  };
  catchNext();
  window.addEventListener('popstate', handleBack);
  // In the capture phase, since text fields stop the events of their keys.
  window.addEventListener('keydown', handleKey, true);
  return () => {
    window.removeEventListener('popstate', handleBack);
    window.removeEventListener('keydown', handleKey, true);
    window.removeEventListener('pointerdown', catchNext);
  };
}

/**
 * Takes the focus from a local page that was touched last. The app doesn't hear the keys that are pressed in a frame,
 * but what now opens must hear Escape.
 */
export function takeKeys(): void {
  const focused = document.activeElement;
  if (focused instanceof HTMLIFrameElement) focused.blur();
}

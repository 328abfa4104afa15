/**
 * The browser's back button goes back inside the app. `goBack` answers false on the first screen: then the page is
 * left. One entry of our own in the history catches the button.
 */
export function onBackButton(goBack: () => boolean): () => void {
  const catchNext = () => window.history.pushState(null, '');
  const handle = () => {
    if (goBack()) catchNext();
    else window.history.back();
  };
  catchNext();
  window.addEventListener('popstate', handle);
  return () => window.removeEventListener('popstate', handle);
}

/** On a tablet the app lies in a frame of the page "/". Two fingers then enlarge that page, so it counts, too. */
const findViewports = () =>
  [document, window.frameElement?.ownerDocument].flatMap(
    page => page?.querySelector<HTMLMetaElement>('meta[name=viewport]') ?? [],
  );

/**
 * For pages that are read: two fingers enlarge them, and they take the colours that the reader's system is set to. The
 * returned function ends both; the page is then as large as before.
 */
export function adaptToReader(): () => void {
  const viewports = findViewports().map(element => ({ element, fixed: element.content }));
  for (const { element, fixed } of viewports) {
    element.content = fixed.replace(/, (maximum-scale|user-scalable)=\w+/g, '');
  }
  // The styles lie in `public/index.html`.
  document.body.classList.add('read');
  return () => {
    for (const { element, fixed } of viewports) element.content = fixed;
    document.body.classList.remove('read');
  };
}

/**
 * For pages that are read: two fingers enlarge them, and they take the colours that the reader's system is set to. The
 * returned function ends both; the page is then as large as before.
 */
export function adaptToReader(): () => void {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  const fixed = viewport?.content ?? '';
  const draw = (isRead: boolean) => {
    if (viewport) viewport.content = isRead ? fixed.replace(/, (maximum-scale|user-scalable)=\w+/g, '') : fixed;
    // The styles lie in `public/index.html`.
    document.body.classList.toggle('read', isRead);
  };
  draw(true);
  return () => draw(false);
}

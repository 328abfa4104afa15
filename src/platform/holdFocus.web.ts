/** By how many open frames something is covered. */
const covers = new Map<HTMLElement, number>();

function cover(element: HTMLElement, change: 1 | -1): void {
  const count = (covers.get(element) ?? 0) + change;
  element.inert = count > 0;
  if (count > 0) covers.set(element, count);
  else covers.delete(element);
}

/** What lies below the frame comes before it in the page, on every level. */
function findCovered(frame: HTMLElement): HTMLElement[] {
  const covered: HTMLElement[] = [];
  for (let level: Element | null = frame; level && level !== document.body; level = level.parentElement) {
    for (let other = level.previousElementSibling; other; other = other.previousElementSibling) {
      if (other instanceof HTMLElement) covered.push(other);
    }
  }
  return covered;
}

/** Takes the focus into a frame that covers the screen, keeps it there, and gives it back in the end. */
export function holdFocus(frame: HTMLElement): () => void {
  const before = document.activeElement;
  const isInside = frame.contains(before);
  const covered = findCovered(frame);
  for (const element of covered) cover(element, 1);
  const enter = () => {
    if (!frame.contains(document.activeElement)) frame.focus({ preventScroll: true });
  };
  const isNamed = Boolean(frame.ariaLabel);
  const takeName = () => {
    const heading = frame.querySelector('[role=heading]');
    if (heading && !isNamed) frame.ariaLabel = heading.textContent;
  };
  takeName();
  enter();
  // A frame that goes through several pages, or loads them, is called as the one that shows; the pressed button may
  // have left with the page before, and the focus with it.
  const pages = new MutationObserver(() => {
    takeName();
    if (document.activeElement === document.body) enter();
  });
  pages.observe(frame, { childList: true, subtree: true });
  // What comes in by an animation is invisible until that has begun, and takes no focus.
  const enterLater = () => requestAnimationFrame(enter);
  frame.addEventListener('animationstart', enterLater);

  return () => {
    pages.disconnect();
    frame.removeEventListener('animationstart', enterLater);
    const { activeElement } = document;
    const isFree = !activeElement || activeElement === document.body || frame.contains(activeElement);
    for (const element of covered) cover(element, -1);
    if (isFree && !isInside && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}

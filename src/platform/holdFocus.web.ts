/** How many open frames (modals that cover the screen) lie over each element. */
const covers = new Map<HTMLElement, number>();

function cover(element: HTMLElement, change: 1 | -1): void {
  const count = (covers.get(element) ?? 0) + change;
  element.inert = count > 0;
  if (count > 0) covers.set(element, count);
  else covers.delete(element);
}

/** Finds what lies below the frame: the elements that come before it or before one of its parents. */
function findCovered(frame: HTMLElement): HTMLElement[] {
  const covered: HTMLElement[] = [];
  for (let level: Element | null = frame; level && level !== document.body; level = level.parentElement) {
    for (let other = level.previousElementSibling; other; other = other.previousElementSibling) {
      if (other instanceof HTMLElement) covered.push(other);
    }
  }
  return covered;
}

/** Moves the focus into a frame that covers the screen and keeps it there. The returned function gives it back. */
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
  // When a frame shows another page of its content, it takes the name of that page's heading. If the focused button has
  // gone with the page before, the focus returns to the frame.
  const pages = new MutationObserver(() => {
    takeName();
    if (document.activeElement === document.body) enter();
  });
  pages.observe(frame, { childList: true, subtree: true });
  // A frame that comes in by an animation is invisible until the animation begins, and can't take the focus before.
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

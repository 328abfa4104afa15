/** Makes screen readers and the Tab key go on from this title of a new page, and scrolls the page to its top. */
export function readFrom(title: HTMLElement | null): void {
  title?.focus({ preventScroll: true });
  for (let around = title?.parentElement; around; around = around.parentElement) around.scrollTop = 0;
}

/** Screen readers, and the Tab key, go on from this title of a new page, which begins at its top. */
export function readFrom(title: HTMLElement | null): void {
  title?.focus({ preventScroll: true });
  for (let around = title?.parentElement; around; around = around.parentElement) around.scrollTop = 0;
}

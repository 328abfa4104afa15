/** Only browsers need this: phones keep screen readers inside a view that is marked as `aria-modal`. */
export function holdFocus(_frame: unknown): () => void {
  return () => {};
}

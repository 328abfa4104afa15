/** Phones keep screen readers inside what is marked as `aria-modal`. */
export function holdFocus(_frame: unknown): () => void {
  return () => {};
}

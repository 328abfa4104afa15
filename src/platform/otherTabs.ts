/** Phones show the app once. */
export function tellOtherTabs(): void {}

export function followOtherTabs(_onChildChange: () => void): () => void {
  return () => {};
}

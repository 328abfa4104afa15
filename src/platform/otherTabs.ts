export type News = 'child' | 'choice';

/** Phones show the app once. */
export function tellOtherTabs(_news: News): void {}

export function followOtherTabs(_news: News, _listener: () => void): () => void {
  return () => {};
}

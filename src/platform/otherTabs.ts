/** "child": another child was chosen for all tabs. "choice": the server has answered a choice of the present child. */
export type News = 'child' | 'choice';

/** Phones have no tabs. */
export function tellOtherTabs(_news: News): void {}

export function followOtherTabs(_news: News, _listener: () => void): () => void {
  return () => {};
}

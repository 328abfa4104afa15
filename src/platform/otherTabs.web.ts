import type { News } from './otherTabs';

/** All tabs of a browser share one session, so that the server takes them for one device. */
const channel = new BroadcastChannel('family');

/** Another child was chosen, who is the child of all tabs; or something was chosen for this one. */
export function tellOtherTabs(news: News): void {
  channel.postMessage(news);
}

export function followOtherTabs(news: News, listener: () => void): () => void {
  const hear = ({ data }: MessageEvent<News>) => {
    if (data === news) listener();
  };
  channel.addEventListener('message', hear);
  return () => channel.removeEventListener('message', hear);
}

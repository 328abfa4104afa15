import type { News } from './otherTabs';

/** All tabs of a browser share one session. The server takes them for one device, so they tell each other the news. */
const channel = new BroadcastChannel('family');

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

import { Image } from 'react-native';
import type { FileRecord } from '#contract/file';
import { fill } from './fill';
import { mediaCache } from './mediaCache';
import { loadVimeoStream } from './vimeoStream';

/** One media file of the server or of the app's assets: a picture, an svg drawing or a video. */
export class File {
  id: number | string = 0;
  url = '';
  previewUrl = '';
  /** The svg text, once known. */
  content = '';
  vimeoId = '';
  youtubeId = '';
  loop = false;
  autoplay = false;
  /** Place among the pictures of a course's track. */
  pos?: number;

  constructor(record?: FileInput | null) {
    fill(this, record);
    const cached = this.url && mediaCache.get(this.url);
    if (typeof cached === 'string' && cached) this.content = cached;
  }

  isVideo(): boolean {
    return Boolean(this.vimeoId || this.youtubeId) || this.url.endsWith('.mp4');
  }

  isSvg(): boolean {
    return !this.vimeoId && !this.youtubeId && this.url.endsWith('.svg');
  }

  getContent(useCache = true): string | undefined {
    if (this.content) return this.content;
    const cached = useCache && this.url ? mediaCache.get(this.url) : undefined;
    return typeof cached === 'string' ? cached : undefined;
  }

  /** Fetches what the file needs ahead of display. What can't be fetched now is fetched when it is shown. */
  async preload(): Promise<void> {
    if (this.isVideo()) {
      if (this.vimeoId && !this.url) this.url = await loadVimeoStream(this.vimeoId);
      if (this.previewUrl) await prefetch(this.previewUrl);
    } else if (this.isSvg()) {
      this.content = this.getContent() ?? (await loadText(this.url));
    } else if (this.url) {
      await prefetch(this.url);
    }
  }
}

export type FileInput = Partial<Omit<FileRecord, 'id'>> & { id?: number | string; content?: string };

async function prefetch(url: string): Promise<void> {
  await Image.prefetch(url).catch(() => false);
}

async function loadText(url: string): Promise<string> {
  try {
    const response = await fetch(url);
    // The server sent an error page in place of the svg.
    if (!response.ok) return '';
    const text = await response.text();
    mediaCache.set(url, text);
    return text;
  } catch {
    // The view draws the svg from its address instead.
    return '';
  }
}

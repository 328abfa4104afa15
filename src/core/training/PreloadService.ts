import { Image } from 'react-native';
import { mediaCache } from '#/core/content/mediaCache';
import { Narration } from '#/core/content/Narration';
import { Theory } from '#/core/content/Theory';
import { getApiUrl } from '#/core/http/ApiService';
import { ASSET_SCALE } from '#/core/utilities/pickScale';
import type { PictureHeight } from '#contract/pictureHeights';
import type { HintRecord } from '#contract/problem';
import { AnimationService } from './AnimationService';
import { NarrationService } from './NarrationService';
import { ProblemService } from './ProblemService';
import { TheoryApi } from './TheoryApi';

export const HintType = {
  image: 'image',
  theory: 'theory',
  animation: 'animation',
  sound: 'sound',
  graphicContent: 'graphicContent',
} as const;
export type HintType = (typeof HintType)[keyof typeof HintType];

/** Names a file or text that a block's problems will need, as the server lists them. */
export type PreloadHint = Partial<Omit<HintRecord, 'type'>> & { type: HintType };

/** Height at which an svg picture is asked for as pixels, by what it is for. */
const HEIGHTS: Record<string, PictureHeight> = { variant: 100, content: 200 };

export const getTheoryParams = (ids: number[]) => ({
  isEnabled: true,
  id: ids.join(','),
  paginate: 0,
  withNarrations: true,
  withAudio: true,
});

/** Fetches the pictures, sounds and texts of problems before they are shown, and knows which are there. */
export const PreloadService = new (class PreloadService {
  private loaded = new Set<string>();

  async processPreloadHints(hints: PreloadHint[], tenant = ''): Promise<void> {
    const batches = new Map<HintType, PreloadHint[]>();
    const work: Promise<void>[] = [];
    for (const hint of hints) {
      if (hint.type !== HintType.theory && hint.type !== HintType.sound) work.push(this.processHint(hint));
      else batches.set(hint.type, [...(batches.get(hint.type) ?? []), hint]);
    }
    for (const [type, batch] of batches) work.push(this.processBatch(type, batch, tenant));
    await Promise.all(work);
  }

  async processHint(hint: PreloadHint): Promise<void> {
    if (hint.type === HintType.image) await this.processImage(hint);
    if (hint.type === HintType.animation) await this.processAnimation(hint);
    if (hint.type === HintType.graphicContent) await this.processGraphicContent(hint);
  }

  async processBatch(type: HintType, hints: PreloadHint[], tenant = ''): Promise<void> {
    if (type === HintType.theory) await this.processTheories(hints, tenant);
    if (type === HintType.sound) await this.processSounds(hints);
  }

  /** Never fails: a picture that can't be fetched now is fetched by the view that shows it. */
  async processImage({ link, purpose }: PreloadHint): Promise<void> {
    if (!link || mediaCache.has(link)) return;
    try {
      if (link.endsWith('.svg') && purpose && HEIGHTS[purpose]) {
        await this.transformSVG({ link, purpose }, HEIGHTS[purpose]);
        return;
      }
      if (link.endsWith('.svg')) {
        const response = await fetch(link);
        if (!response.ok) return;
        mediaCache.set(link, await response.text());
      } else {
        await Image.prefetch(link);
      }
      this.setLoaded(HintType.image, link);
    } catch {
      // The view that shows the picture fetches it.
    }
  }

  /** Lets the server turn an svg picture into pixels, which phones draw much faster. */
  async transformSVG({ link, purpose }: Pick<PreloadHint, 'link' | 'purpose'>, height: PictureHeight): Promise<void> {
    const address = getProxyAddress(link ?? '', height);
    const key = `${link}?purpose=${purpose}`;
    if (!(await Image.prefetch(address))) return;
    this.setLoaded(HintType.image, key);
    mediaCache.set(key, address);
  }

  async transformSvgAndPrefetch(link: string, height: PictureHeight, prefetch: boolean): Promise<string | undefined> {
    try {
      const address = getProxyAddress(link, height);
      if (prefetch && (await Image.prefetch(address))) mediaCache.set(address, true);
      return address;
    } catch {
      return undefined;
    }
  }

  async processAnimation({ id, link, previewLink }: PreloadHint): Promise<void> {
    if (!id || !link || !previewLink) return;
    this.setItem(HintType.animation, id, await AnimationService.preload(id, previewLink, link));
  }

  async processGraphicContent({ link }: PreloadHint): Promise<void> {
    if (!link || this.isLoaded(HintType.graphicContent, link)) return;
    this.setItem(HintType.graphicContent, link, await ProblemService.loadGraphicContent(link));
  }

  /** Narrations that couldn't be kept count as loaded, too: they are played from their address. */
  async processSounds(hints: PreloadHint[]): Promise<void> {
    const requests = hints.flatMap(({ id, link }) => (id && link ? { id, link, hash: Narration.getHash(link) } : []));
    await NarrationService.preloadNarrations(requests);
    for (const { id } of hints) if (id) this.setLoaded(HintType.sound, id);
  }

  async processTheories(hints: PreloadHint[], tenant = ''): Promise<void> {
    const ids = hints.flatMap(({ id }) => id ?? []);
    if (ids.length === 0) return;
    const { data } = await TheoryApi.list(getTheoryParams(ids), tenant);
    for (const theory of data) this.setItem(HintType.theory, theory.id, new Theory(theory));
  }

  getItem<Item>(type: HintType, key: string | number): Item | undefined {
    return mediaCache.get(this.getCacheKey(type, key)) as Item | undefined;
  }

  setItem(type: HintType, key: string | number, item: unknown): void {
    mediaCache.set(this.getCacheKey(type, key), item);
  }

  getCacheKey(type: HintType, key: string | number): string {
    return `${type}:${key}`;
  }

  isLoaded(type: HintType, key: string | number): boolean {
    const cacheKey = this.getCacheKey(type, key);
    return this.loaded.has(cacheKey) || mediaCache.has(cacheKey);
  }

  setLoaded(type: HintType, key: string | number): void {
    this.loaded.add(this.getCacheKey(type, key));
  }
})();

/**
 * The address at which the server gives an svg picture as pixels. `link` isn't encoded in it, as the server and its
 * caches know the pictures by exactly this address.
 */
function getProxyAddress(link: string, height: PictureHeight): string {
  return `${getApiUrl()}/service/image/proxy?src=${link}&h=${height * ASSET_SCALE}`;
}

/** The address from which a view of this height loads a picture. The server sends svg pictures as pixels. */
export function toPixels(address: string, height: PictureHeight): string {
  return address.endsWith('.svg') ? getProxyAddress(address, height) : address;
}

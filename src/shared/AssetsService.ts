import type { ImageRequireSource, ImageURISource } from 'react-native';

import { EventEmitter } from '#/core/EventEmitter';
import { captureException } from '#/platform/crashReports';
import { fetchAhead, packsComeLater } from '#/platform/packDelivery';

/** The asset packs of the larger games. */
export const AssetPacksIds = {
  Music: 'music',
  Tamagotchi: 'tamagotchi',
  Glade: 'glade',
  DressUp: 'games',
} as const;

/** A file inside an asset pack; it is looked up anew whenever it is drawn or loaded. */
export interface PackedAssetRef {
  packName: string;
  fileName: string;
}

/** What views and players open: an address or a file that the bundler knows. */
export type OpenSource = ImageURISource | ImageRequireSource | string;

/** A pack's files by their path inside the pack. */
export type PackFiles = Readonly<Record<string, OpenSource>>;

interface AssetsEvents {
  progress: { assetId: string; progress: number };
  success: string;
}

const FETCHES_AT_ONCE = 6;
const RETRY_PAUSE = 2000;

const addressOf = (source: OpenSource) => (typeof source === 'object' ? source.uri : String(source));

/** Knows the files of every asset pack, fetches what isn't there yet and tells how far it is. */
class AssetsServiceClass extends EventEmitter<AssetsEvents> {
  private readonly packs = new Map<string, PackFiles>();
  private readonly fetched = new Set<string>();
  private readonly loading = new Set<string>();

  /** A game hands over its files when its code is loaded. */
  registerPack(packName: string, files: PackFiles): void {
    this.packs.set(packName, files);
  }

  isAssetPackReady(packName: string): boolean {
    return !packsComeLater || !this.packs.has(packName) || this.fetched.has(packName);
  }

  /** The answer comes as events: "progress" and, once, "success". */
  preloadAssetPack(packName: string): void {
    if (this.isAssetPackReady(packName) || this.loading.has(packName)) return;
    this.loading.add(packName);
    this.fetchPack(packName, Object.values(this.packs.get(packName) ?? {}))
      .catch(captureException)
      .finally(() => this.loading.delete(packName));
  }

  /** The file's source, or the reference itself while nobody has registered its pack. */
  resolveAsset(packName: string, fileName: string): OpenSource | PackedAssetRef {
    return this.packs.get(packName)?.[fileName] ?? { packName, fileName };
  }

  private async fetchPack(packName: string, sources: OpenSource[]): Promise<void> {
    const waiting = sources.map(addressOf).filter(address => address !== undefined);
    const total = waiting.length;
    let done = 0;

    const fetchWaiting = async () => {
      for (let address = waiting.pop(); address; address = waiting.pop()) {
        await this.fetchPatiently(address);
        done += 1;
        this.emit('progress', { assetId: packName, progress: done / total });
      }
    };
    await Promise.all(Array.from({ length: FETCHES_AT_ONCE }, fetchWaiting));

    this.fetched.add(packName);
    this.emit('success', packName);
  }

  /** One lost file must not keep a child out of the game: after a second try its place stays empty. */
  private async fetchPatiently(address: string): Promise<void> {
    try {
      await fetchAhead(address);
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY_PAUSE));
      await fetchAhead(address).catch(captureException);
    }
  }
}

export const AssetsService = new AssetsServiceClass();

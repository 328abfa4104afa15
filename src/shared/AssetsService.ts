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

/** Puts files into a folder inside a pack, as a picture and a sound may have the same name. */
export const inFolder = (folder: string, files: PackFiles | readonly OpenSource[]): PackFiles =>
  Object.fromEntries(Object.entries(files).map(([name, file]) => [`${folder}/${name}`, file]));

interface AssetsEvents {
  progress: { assetId: string; progress: number };
  success: string;
}

/**
 * How many files of a pack are fetched at a time. A browser asks a server for six at most, so that the later files must
 * leave room for those that the child wants to see now.
 */
const AT_ONCE = { high: 6, low: 2 } as const;
const RETRY_PAUSE = 2000;

interface Pack {
  /** The game opens when these are there. */
  first: PackFiles;
  /** These are fetched while the child already plays. */
  later: PackFiles;
}

const addressOf = (source: OpenSource) => (typeof source === 'object' ? source.uri : String(source));

/** Knows the files of every asset pack, fetches what isn't there yet and tells how far it is. */
export const AssetsService = new (class AssetsService extends EventEmitter<AssetsEvents> {
  private readonly packs = new Map<string, Pack>();
  private readonly opened = new Set<string>();
  private readonly completed = new Set<string>();
  private readonly loading = new Set<string>();

  /**
   * Called by a game when its code is loaded. The game opens when the `first` files are there, and the `later` ones
   * follow in their order. A browser that has to draw or play one of these earlier fetches it at once.
   */
  registerPack(packName: string, first: PackFiles, later: PackFiles = {}): void {
    this.packs.set(packName, { first, later });
  }

  /** Whether the game can open. */
  isAssetPackReady(packName: string): boolean {
    return !packsComeLater || !this.packs.has(packName) || this.opened.has(packName);
  }

  /** Whether all of the game can be played without a network. */
  isAssetPackComplete(packName: string): boolean {
    return !packsComeLater || !this.packs.has(packName) || this.completed.has(packName);
  }

  /** Fetches the pack's files. The event "progress" tells how far that is, "success" that the game can open. */
  preloadAssetPack(packName: string): void {
    const pack = this.packs.get(packName);
    if (!pack || this.isAssetPackReady(packName) || this.loading.has(packName)) return;
    this.loading.add(packName);
    this.fetchPack(packName, pack)
      .catch(captureException)
      .finally(() => this.loading.delete(packName));
  }

  /** The file's source, or the reference itself while nobody has registered its pack. */
  resolveAsset(packName: string, fileName: string): OpenSource | PackedAssetRef {
    const pack = this.packs.get(packName);
    return pack?.first[fileName] ?? pack?.later[fileName] ?? { packName, fileName };
  }

  private async fetchPack(packName: string, { first, later }: Pack): Promise<void> {
    const total = Object.keys(first).length;
    let done = 0;
    await this.fetchFiles(first, 'high', () => {
      done += 1;
      this.emit('progress', { assetId: packName, progress: done / total });
    });
    this.opened.add(packName);
    this.emit('success', packName);

    await this.fetchFiles(later, 'low');
    this.completed.add(packName);
  }

  private async fetchFiles(files: PackFiles, priority: keyof typeof AT_ONCE, onFetched = () => {}): Promise<void> {
    const waiting = Object.values(files).values();
    const fetchWaiting = async () => {
      for (const source of waiting) {
        const address = addressOf(source);
        if (address) await this.fetchPatiently(address, priority);
        onFetched();
      }
    };
    await Promise.all(Array.from({ length: AT_ONCE[priority] }, fetchWaiting));
  }

  /** Tries a file twice, then goes on without it: one missing file must not keep a child out of the game. */
  private async fetchPatiently(address: string, priority: keyof typeof AT_ONCE): Promise<void> {
    try {
      await fetchAhead(address, priority);
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY_PAUSE));
      await fetchAhead(address, priority).catch(captureException);
    }
  }
})();

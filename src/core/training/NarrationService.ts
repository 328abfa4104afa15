import { Narration } from '#/core/content/Narration';
import { keepFile } from '#/core/utilities/keepFile';
import { cachesFolder, makeFolder } from '#/platform/files';

export interface NarrationRequest {
  id: number;
  link: string;
  hash?: string;
}

/** Keeps the recordings of spoken texts in the device's cache, which the system may clear. */
export const NarrationService = new (class NarrationService {
  get narrationDirectoryPath(): string {
    return `${cachesFolder}/narrations`;
  }

  getNarrationFilePath({ id, hash }: Pick<NarrationRequest, 'id' | 'hash'>): string {
    return `${this.narrationDirectoryPath}/${Narration.getLocalFileName(id, hash)}`;
  }

  /** Never fails: a recording that isn't on the device is played from the server. */
  async preloadNarrations(requests: NarrationRequest[]): Promise<void> {
    try {
      await makeFolder(this.narrationDirectoryPath);
    } catch {
      return;
    }
    const paths = requests.map(request => keepFile(request.link, this.getNarrationFilePath(request)));
    await Promise.allSettled(paths);
  }
})();

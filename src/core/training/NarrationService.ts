import { Narration } from '#/core/content/Narration';
import { keepFile } from '#/core/utilities/keepFile';
import { cachesFolder, makeFolder } from '#/platform/files';

export interface NarrationRequest {
  id: number;
  link: string;
  hash?: string;
}

/** Spoken texts on the device, where the system may clear them away. */
export const NarrationService = new (class NarrationService {
  get narrationDirectoryPath(): string {
    return `${cachesFolder}/narrations`;
  }

  getNarrationFilePath({ id, hash }: Pick<NarrationRequest, 'id' | 'hash'>): string {
    return `${this.narrationDirectoryPath}/${Narration.getLocalFileName(id, hash)}`;
  }

  /** Never fails: what isn't on the device is played from its address. */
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

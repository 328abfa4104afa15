import { Narration } from '#/core/content/Narration';
import { keepFile } from '#/core/utilities/keepFile';
import { cachesFolder, makeFolder } from '#/platform/files';

export interface NarrationRequest {
  id: number;
  link: string;
  hash?: string;
}

/** Spoken texts on the device, where the system may clear them away. */
export class NarrationService {
  static get narrationDirectoryPath(): string {
    return `${cachesFolder}/narrations`;
  }

  static getNarrationFilePath({ id, hash }: Pick<NarrationRequest, 'id' | 'hash'>): string {
    return `${NarrationService.narrationDirectoryPath}/${Narration.getLocalFileName(id, hash)}`;
  }

  /** Never fails: what isn't on the device is played from its address. */
  static async preloadNarrations(requests: NarrationRequest[]): Promise<void> {
    try {
      await makeFolder(NarrationService.narrationDirectoryPath);
    } catch {
      return;
    }
    const paths = requests.map(request => keepFile(request.link, NarrationService.getNarrationFilePath(request)));
    await Promise.allSettled(paths);
  }
}

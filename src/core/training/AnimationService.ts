import { keepFile } from '#/core/utilities/keepFile';
import { documentsFolder, exists, getFileAddress, makeFolder, remove } from '#/platform/files';

interface LocalAnimation {
  localImagePath: string;
  localVideoPath: string;
}

/** Reward clips, kept on the device for good. */
export class AnimationService {
  static get directoryPath(): string {
    return `${documentsFolder}/animations`;
  }

  /** Without its ending: ".png" is the still picture, ".mp4" the clip. */
  static getFilePath(id: number | string): string {
    return `${AnimationService.directoryPath}/${encodeURIComponent(id)}`;
  }

  static async preload(id: number | string, previewUrl: string, url: string): Promise<LocalAnimation> {
    await makeFolder(AnimationService.directoryPath);
    const path = AnimationService.getFilePath(id);
    const [localImagePath, localVideoPath] = await Promise.all([
      keepOrStream(previewUrl, `${path}.png`),
      keepOrStream(url, `${path}.mp4`),
    ]);
    return { localImagePath, localVideoPath };
  }

  /** A clip that can't be played is fetched anew the next time. */
  static async forget(id: number | string): Promise<void> {
    const path = AnimationService.getFilePath(id);
    await Promise.allSettled([remove(`${path}.png`), remove(`${path}.mp4`)]);
  }
}

/** A file that couldn't be kept is shown from its address. */
async function keepOrStream(address: string, path: string): Promise<string> {
  if (address) await keepFile(address, path).catch(() => {});
  return (await exists(path)) ? getFileAddress(path) : address;
}

import { keepFile } from '#/core/utilities/keepFile';
import { documentsFolder, exists, getFileAddress, makeFolder, remove } from '#/platform/files';

interface LocalAnimation {
  localImagePath: string;
  localVideoPath: string;
}

/** Reward clips, kept on the device for good. */
export const AnimationService = new (class AnimationService {
  get directoryPath(): string {
    return `${documentsFolder}/animations`;
  }

  /** Without its ending: ".png" is the still picture, ".mp4" the clip. */
  getFilePath(id: number | string): string {
    return `${this.directoryPath}/${encodeURIComponent(id)}`;
  }

  async preload(id: number | string, previewUrl: string, url: string): Promise<LocalAnimation> {
    await makeFolder(this.directoryPath);
    const path = this.getFilePath(id);
    const [localImagePath, localVideoPath] = await Promise.all([
      keepOrStream(previewUrl, `${path}.png`),
      keepOrStream(url, `${path}.mp4`),
    ]);
    return { localImagePath, localVideoPath };
  }

  /** A clip that can't be played is fetched anew the next time. */
  async forget(id: number | string): Promise<void> {
    const path = this.getFilePath(id);
    await Promise.allSettled([remove(`${path}.png`), remove(`${path}.mp4`)]);
  }
})();

/** A file that couldn't be kept is shown from its address. */
async function keepOrStream(address: string, path: string): Promise<string> {
  if (address) await keepFile(address, path).catch(() => {});
  return (await exists(path)) ? getFileAddress(path) : address;
}

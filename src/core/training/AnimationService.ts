import { keepFile } from '#/core/utilities/keepFile';
import { documentsFolder, exists, getFileAddress, makeFolder, remove } from '#/platform/files';

interface LocalAnimation {
  localImagePath: string;
  localVideoPath: string;
}

/** Keeps the files of reward clips on the device for good. */
export const AnimationService = new (class AnimationService {
  get directoryPath(): string {
    return `${documentsFolder}/animations`;
  }

  /** The path of a clip's files without their ending, which is ".png" for the still picture and ".mp4" for the clip. */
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

  /** Deletes the files of a clip that can't be played, so that the next `preload` fetches them again. */
  async forget(id: number | string): Promise<void> {
    const path = this.getFilePath(id);
    await Promise.allSettled([remove(`${path}.png`), remove(`${path}.mp4`)]);
  }
})();

/** Keeps a file on the device and returns its address there. If that fails, this is the server's address. */
async function keepOrStream(address: string, path: string): Promise<string> {
  if (address) await keepFile(address, path).catch(() => {});
  return (await exists(path)) ? getFileAddress(path) : address;
}

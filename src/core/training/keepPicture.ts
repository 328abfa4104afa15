import { getFSAssetPath } from '#/core/utilities/getFSAssetPath';
import { toPixels } from './PreloadService';

/** Brings a showcase's picture to the device, svg as pixels of that height, and tells where it lies. */
export async function keepPicture(url: string, height: number): Promise<string> {
  const address = toPixels(url, height);
  return (await getFSAssetPath(address)) ?? address;
}

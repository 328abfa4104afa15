import { getFSAssetPath } from '#/core/utilities/getFSAssetPath';
import type { PictureHeight } from '#contract/pictureHeights';
import { toPixels } from './PreloadService';

/** Brings a showcase's picture to the device, svg as pixels of that height, and tells where it lies. */
export async function keepPicture(url: string, height: PictureHeight): Promise<string> {
  const address = toPixels(url, height);
  return (await getFSAssetPath(address)) ?? address;
}

import { getFSAssetPath } from '#/core/utilities/getFSAssetPath';
import { deviceInfo } from '#/platform/deviceInfo';
import type { PictureHeight } from '#contract/pictureHeights';
import { toPixels } from './PreloadService';

/**
 * Height of the pictures of topics and worksheets in the showcases. There are few in a row, so tablets get larger ones.
 */
export const SHOWCASE_PICTURE_HEIGHT: PictureHeight = deviceInfo.isTablet ? 300 : 150;

/** Keeps a picture on the device, svg pictures as pixels of this height, and returns its address there. */
export async function keepPicture(url: string, height: PictureHeight): Promise<string> {
  const address = toPixels(url, height);
  return (await getFSAssetPath(address)) ?? address;
}

import { getFSAssetPath } from '#/core/utilities/getFSAssetPath';
import { deviceInfo } from '#/platform/deviceInfo';
import type { PictureHeight } from '#contract/pictureHeights';
import { toPixels } from './PreloadService';

/** Height at which the showcases draw topics and worksheets: few stand in a row, so they grow with the screen. */
export const SHOWCASE_PICTURE_HEIGHT: PictureHeight = deviceInfo.isTablet ? 300 : 150;

/** Brings a showcase's picture to the device, svg as pixels of that height, and tells where it lies. */
export async function keepPicture(url: string, height: PictureHeight): Promise<string> {
  const address = toPixels(url, height);
  return (await getFSAssetPath(address)) ?? address;
}

import type { ImageRequireSource, ImageURISource } from 'react-native';

/** The page itself carries a start picture (public/index.html) that stands until the script has drawn. */
export function keepSplashPicture(): void {}

export function hideSplashPicture(): void {
  document.getElementById('start-picture')?.remove();
}

/** The logo on the splash: in browsers the file of the start picture, which is already loaded. */
export const getSplashLogo = (_file: ImageRequireSource): ImageURISource => ({ uri: '/app/start-picture.webp' });

import type { ImageRequireSource, ImageURISource } from 'react-native';

/** The page itself carries a start picture (public/index.html) that stands until the script has drawn. */
export function keepSplashPicture(): void {}

export function hideSplashPicture(): void {
  document.getElementById('start-picture')?.remove();
}

/** What the splash draws in its place: the very file, which is there already. */
export const getSplashLogo = (_file: ImageRequireSource): ImageURISource => ({ uri: '/app/start-picture.webp' });

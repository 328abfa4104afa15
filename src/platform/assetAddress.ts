import { Image } from 'react-native';

/** The address under which the app serves a file of its own. */
export function getAssetAddress(file: number): string {
  return Image.resolveAssetSource(file).uri;
}

import { Image } from 'react-native';

import type { OpenSource } from './AssetsService';

/** The address under which the platform serves a file of the app. */
export function getAssetAddress(source: OpenSource): string {
  if (typeof source === 'string') return source;
  // Phones know the app's files by number, browsers already by address.
  const found = typeof source === 'number' ? Image.resolveAssetSource(source) : source;
  return found?.uri ?? '';
}

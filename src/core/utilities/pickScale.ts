import { PixelRatio } from 'react-native';

/** The smallest of the ascending scales that is sharp enough for the screen. */
export function pickScale(scales: readonly number[], ratio = PixelRatio.get()): number {
  return scales.find(scale => scale >= ratio) ?? scales.at(-1) ?? 1;
}

export const ASSET_SCALE = pickScale([1, 2, 3]);

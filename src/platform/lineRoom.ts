import { PixelRatio, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** The line height that our fonts are made for, in font sizes. */
const getFullHeight = (face = '') => (face.includes('Noto') ? 1.448 : 1.364);

const toNumber = (...lengths: unknown[]): number => Number(lengths.find(length => length !== undefined) ?? 0);

/**
 * Our lines are lower than the fonts are made for, and phones cut off what reaches beyond a text's frame: the dots of
 * "Ö", on iOS also the tops of all capitals. Padding gives the letters the missing room, and negative margins keep the
 * text as large as before in its layout.
 */
export function giveLineRoom(style: StyleProp<TextStyle>, _isOnOneLine = false): StyleProp<TextStyle> {
  const own = StyleSheet.flatten(style) ?? {};
  const { fontFamily, fontSize = 0, lineHeight = Number.NaN, height } = own;
  // Whole pixels: Android cuts tails off at a frame that its text doesn't fill exactly.
  const half = PixelRatio.roundToNearestPixel((getFullHeight(fontFamily) * fontSize - lineHeight) / 2);
  const margins = [own.marginTop, own.marginBottom].map(margin => toNumber(margin, own.marginVertical, own.margin));
  // Percentages can't be added to.
  if (!(half > 0) || typeof height === 'string' || margins.some(Number.isNaN)) return style;

  // The size of a coloured frame is visible, so it must not grow.
  const room = own.backgroundColor ? 0 : half;
  // iOS takes all that is missing from above the letters, Android takes a half from either side, as browsers do.
  const shift = Platform.OS === 'ios' ? half : 0;
  return {
    ...own,
    height: height && toNumber(height) + 2 * room,
    marginTop: margins[0] - room,
    marginBottom: margins[1] - room,
    paddingTop: toNumber(own.paddingTop, own.paddingVertical, own.padding) + room + shift,
    paddingBottom: toNumber(own.paddingBottom, own.paddingVertical, own.padding) + room - shift,
  };
}

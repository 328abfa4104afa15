import { Platform } from 'react-native';

import { isCnApp } from '#/core/config/editions';
import { i18n } from '#/core/language/i18n';

import { moderateScale } from './scaling';

export type FontWeight = 'regular' | 'bold' | 'black';
export type FontSize = 'xtiny' | 'tiny' | 'small' | 'regular' | 'medium' | 'big' | 'large' | 'huge';
export type LineKind = 'header' | 'text';
export type FontSet = Record<FontWeight, string>;

const SIZES: Record<FontSize, { fontSize: number } & Record<LineKind, number>> = {
  xtiny: { fontSize: 10, header: 12, text: 12 },
  tiny: { fontSize: 12, header: 12, text: 12 },
  small: { fontSize: 14, header: 14, text: 18 },
  regular: { fontSize: 18, header: 18, text: 24 },
  medium: { fontSize: 22, header: 24, text: 30 },
  big: { fontSize: 26, header: 30, text: 36 },
  large: { fontSize: 34, header: 36, text: 42 },
  huge: { fontSize: 48, header: 48, text: 48 },
};

/** Android looks faces up by file name, the others by the face's own name. */
const face = (name: string) => name + Platform.select({ android: '-Regular', default: 'Regular' });

const NUNITO: FontSet = {
  regular: Platform.select({ android: 'Nunito-Regular', default: 'NunitoRegular' }),
  bold: face('NunitoExtraBold'),
  black: face('NunitoBlack'),
};

const NOTO_SANS_SC: FontSet = {
  regular: face('NotoSansSCThin'),
  bold: face('NotoSansSCThinExtraBold'),
  black: face('NotoSansSCThinBlack'),
};

export const getFontByLangCode = (code: string): FontSet => (code === 'zh-cn' ? NOTO_SANS_SC : NUNITO);

/** The faces of the moment's language. */
export const FONTS = (): FontSet => (isCnApp ? NOTO_SANS_SC : getFontByLangCode(i18n.language));

type TextArguments = [weight?: FontWeight, size?: FontSize, kind?: LineKind];

/** The plain sizes as a style for native views. */
export function textStyle(...[weight = 'regular', size = 'regular', kind = 'header']: TextArguments) {
  return {
    fontFamily: FONTS()[weight],
    fontSize: moderateScale(SIZES[size].fontSize),
    lineHeight: moderateScale(SIZES[size][kind]),
  };
}

/** Nunito is drawn small for its size; this evens it out with Noto. */
const NUNITO_FACTOR = 1.1;

/** The style of most texts: evened out, so that every font looks equally large. */
export function textObject(...options: TextArguments) {
  const { fontFamily, fontSize, lineHeight } = textStyle(...options);
  const factor = fontFamily.includes('Noto') ? 1 : NUNITO_FACTOR;
  return { fontFamily, fontSize: fontSize * factor, lineHeight: lineHeight * factor };
}

/** The plain sizes for style sheets written as text. Native views take `textStyle`. */
export function text(...options: TextArguments) {
  const { fontFamily, fontSize, lineHeight } = textStyle(...options);
  return { fontFamily, fontSize: `${fontSize}px`, lineHeight: `${lineHeight}px` };
}

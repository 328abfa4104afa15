import { captureException } from '#/platform/crashReports';

import { FONTS, type FontWeight, getFontByLangCode } from './typography';

const NUNITO = getFontByLangCode('en');
const NOTO_SANS_SC = getFontByLangCode('zh-cn');
const CHINESE = 'U+2E80-9FFF, U+F900-FAFF, U+FF00-FFEF';
/** Milliseconds: on a poor line texts begin in the system's font and change when ours is there. */
const PATIENCE = 3000;

const FILES: Record<FontWeight, { nunito: string; noto: string }> = {
  regular: { nunito: require('./fonts/nunito-regular.woff2'), noto: require('./fonts/noto-sans-sc-regular.woff2') },
  bold: { nunito: require('./fonts/nunito-bold.woff2'), noto: require('./fonts/noto-sans-sc-bold.woff2') },
  black: { nunito: require('./fonts/nunito-black.woff2'), noto: require('./fonts/noto-sans-sc-black.woff2') },
};

/**
 * Names the fonts' files; the browser fetches one when a text needs it. Chinese characters in a text set in Nunito are
 * drawn in Noto: the name of the language in a list, or all texts when the language changes while the app runs.
 */
function addFaces(): void {
  for (const [weight, { nunito, noto }] of Object.entries(FILES) as [FontWeight, (typeof FILES)[FontWeight]][]) {
    document.fonts.add(new FontFace(NUNITO[weight], `url(${nunito})`));
    document.fonts.add(new FontFace(NUNITO[weight], `url(${noto})`, { unicodeRange: CHINESE }));
    document.fonts.add(new FontFace(NOTO_SANS_SC[weight], `url(${noto})`));
  }
}

export async function loadFonts(): Promise<void> {
  addFaces();
  const faces = Object.values(FONTS()).map(name => document.fonts.load(`16px ${name}`).catch(captureException));
  await Promise.race([Promise.all(faces), new Promise(resolve => setTimeout(resolve, PATIENCE))]);
}

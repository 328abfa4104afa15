import { captureException } from '#/platform/crashReports';

import { FONTS, type FontSet, getFontByLangCode } from './typography';

const NUNITO = getFontByLangCode('en');
/** Milliseconds: on a poor line texts begin in the system's font and change when ours is there. */
const PATIENCE = 3000;

const getFiles = (faces: FontSet): Record<string, string> =>
  faces === NUNITO
    ? {
        [faces.regular]: require('./fonts/nunito-regular.woff2'),
        [faces.bold]: require('./fonts/nunito-bold.woff2'),
        [faces.black]: require('./fonts/nunito-black.woff2'),
      }
    : {
        [faces.regular]: require('./fonts/noto-sans-sc-regular.woff2'),
        [faces.bold]: require('./fonts/noto-sans-sc-bold.woff2'),
        [faces.black]: require('./fonts/noto-sans-sc-black.woff2'),
      };

async function loadFace([name, address]: [name: string, address: string]): Promise<void> {
  const face = new FontFace(name, `url(${address})`);
  document.fonts.add(face);
  await face.load().catch(captureException);
}

export async function loadFonts(): Promise<void> {
  const faces = Promise.all(Object.entries(getFiles(FONTS())).map(loadFace));
  await Promise.race([faces, new Promise(resolve => setTimeout(resolve, PATIENCE))]);
}

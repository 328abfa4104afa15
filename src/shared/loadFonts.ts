import { loadAsync } from 'expo-font';

import { captureException } from '#/platform/crashReports';

import { FONTS, type FontSet, getFontByLangCode } from './typography';

const NUNITO = getFontByLangCode('en');

const getFiles = (faces: FontSet) =>
  faces === NUNITO
    ? {
        [faces.regular]: require('./fonts/nunito-regular.ttf'),
        [faces.bold]: require('./fonts/nunito-bold.ttf'),
        [faces.black]: require('./fonts/nunito-black.ttf'),
      }
    : {
        [faces.regular]: require('./fonts/noto-sans-sc-regular.ttf'),
        [faces.bold]: require('./fonts/noto-sans-sc-bold.ttf'),
        [faces.black]: require('./fonts/noto-sans-sc-black.ttf'),
      };

/** Brings in the faces of the current language. Without them texts are drawn in the system's font. */
export async function loadFonts(): Promise<void> {
  await loadAsync(getFiles(FONTS())).catch(captureException);
}

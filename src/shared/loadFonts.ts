import { loadAsync } from 'expo-font';

import { captureException } from '#/platform/crashReports';

import { FONTS, getFontByLangCode } from './typography';

const NUNITO = getFontByLangCode('en');
const NOTO_SANS_SC = getFontByLangCode('zh-cn');

const loadNunito = () =>
  loadAsync({
    [NUNITO.regular]: require('./fonts/nunito-regular.ttf'),
    [NUNITO.bold]: require('./fonts/nunito-bold.ttf'),
    [NUNITO.black]: require('./fonts/nunito-black.ttf'),
  }).catch(captureException);

const loadNoto = () =>
  loadAsync({
    [NOTO_SANS_SC.regular]: require('./fonts/noto-sans-sc-regular.ttf'),
    [NOTO_SANS_SC.bold]: require('./fonts/noto-sans-sc-bold.ttf'),
    [NOTO_SANS_SC.black]: require('./fonts/noto-sans-sc-black.ttf'),
  }).catch(captureException);

/** Waits for the fonts of the current language. The others follow, as lists of languages write some names in them. */
export async function loadFonts(): Promise<void> {
  const [first, second] = FONTS() === NUNITO ? [loadNunito, loadNoto] : [loadNoto, loadNunito];
  await first();
  second();
}

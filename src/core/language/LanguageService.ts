import dayjs from 'dayjs';
import cs from 'dayjs/locale/cs';
import de from 'dayjs/locale/de';
import esMx from 'dayjs/locale/es-mx';
import fr from 'dayjs/locale/fr';
import it from 'dayjs/locale/it';
import pl from 'dayjs/locale/pl';
import pt from 'dayjs/locale/pt';
import ru from 'dayjs/locale/ru';
import tr from 'dayjs/locale/tr';
import uk from 'dayjs/locale/uk';
import zhCn from 'dayjs/locale/zh-cn';
import type { ImageRequireSource } from 'react-native';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { getSystemLocale } from '#/platform/deviceInfo';
import { isAvailableLocale, type Locale } from '#/translations/locales';
import type { LanguageRecord } from '#contract/locales';
import { GlobalApi } from '../http/GlobalApi';
import { syncStorage } from '../storage/syncStorage';
import { i18n, loadLanguage } from './i18n';

/** Names of months and days, and the day on which a week begins. English is built in. */
const DATES: Record<Locale, string | typeof cs> = {
  en: 'en',
  ru,
  de,
  uk,
  cs,
  pl,
  tr,
  'pt-br': pt,
  'es-mx': esMx,
  'zh-cn': zhCn,
  fr,
  it,
};

type FlagSize = 24 | 30;
type FindFlag = (countryCode: string, size: FlagSize) => ImageRequireSource;

export const LanguageService = new (class LanguageService {
  /** The server's languages that the app speaks, in the server's order; empty until `configure` has run. */
  languagesConfig: LanguageRecord[] = [];

  private findFlag?: FindFlag;

  /** The flag pictures lie in `src/shared`, which core can't import. `src/app/handOver.ts` hands over their look-up. */
  registerFlags(findFlag: FindFlag): void {
    this.findFlag = findFlag;
  }

  async configure(): Promise<void> {
    const { languagesData } = await GlobalApi.loadLanguages(true);
    this.languagesConfig = languagesData.filter(({ code }) => isAvailableLocale(code));
  }

  /**
   * Makes the code the language of texts and dates and remembers it; codes that the app doesn't speak are ignored.
   * False when the texts couldn't be loaded: a browser without a network shows them only after its next start.
   */
  async setLocale(code: string): Promise<boolean> {
    if (!isAvailableLocale(code)) return false;
    dayjs.locale(DATES[code]);
    try {
      syncStorage.setItem('userLocale', code);
    } catch (error) {
      // The device is full. The next start takes the system's or the account's language.
      captureException(error);
    }
    if (code === i18n.language) return true;
    // If the texts can't be loaded, the present language stays until the next start: the new one would show English.
    try {
      await loadLanguage(code);
      await i18n.changeLanguage(code);
      return true;
    } catch (error) {
      captureException(error, { code });
      return false;
    }
  }

  /** Chinese has a font of its own, and styles choose their font only when the app starts. */
  needToRestart(code: string): boolean {
    return code !== i18n.language && (code === 'zh-cn' || i18n.language === 'zh-cn');
  }

  showAlert(onChange: () => void, onCancel?: () => void): void {
    showAlert(i18n.t('shared:changeLanguage.title'), i18n.t('shared:changeLanguage.text'), [
      { text: i18n.t('shared:changeLanguage.change'), onPress: onChange },
      { text: i18n.t('shared:cancel'), onPress: onCancel },
    ]);
  }

  /** The device's locale identifier, such as "ru_RU". */
  getAppLanguage(): string {
    return getSystemLocale() || 'en_US';
  }

  getDeviceLocale(): string {
    return this.getAppLanguage().slice(0, 2);
  }

  getDeviceRegion(): string {
    return this.getAppLanguage().slice(-2);
  }

  getFlagByLocale(code: string, size: FlagSize = 30): ImageRequireSource | undefined {
    const language = this.find(code);
    return language && this.findFlag?.(language.flag, size);
  }

  getTextByLocale(code: string): string | undefined {
    return this.find(code)?.title;
  }

  isSoundAvailableByLocale(code: string): boolean | undefined {
    return this.find(code)?.soundAvailable;
  }

  private find(code: string): LanguageRecord | undefined {
    return this.languagesConfig.find(language => language.code === code);
  }
})();

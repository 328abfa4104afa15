import dayjs from 'dayjs';
import { GlobalApi } from '../http/GlobalApi';
import { syncStorage } from '../storage/syncStorage';
import { i18n } from './i18n';
import { LanguageService } from './LanguageService';

jest.mock('../http/GlobalApi', () => ({ GlobalApi: { loadLanguages: jest.fn() } }));

test('a chosen language holds for texts, dates and the next start', async () => {
  await LanguageService.setLocale('pt-br');
  expect([i18n.language, dayjs.locale(), syncStorage.getItem('userLocale')]).toEqual(['pt-br', 'pt', 'pt-br']);

  await LanguageService.setLocale('xx');
  expect([i18n.language, dayjs.locale(), syncStorage.getItem('userLocale')]).toEqual(['pt-br', 'pt', 'pt-br']);
});

test.each([
  ['ru', 'zh-cn', true],
  ['zh-cn', 'en', true],
  ['ru', 'de', false],
  ['zh-cn', 'zh-cn', false],
])('from %s to %s the app must start again: %s', async (from, to, restart) => {
  await LanguageService.setLocale(from);
  expect(LanguageService.needToRestart(to)).toBe(restart);
});

test("keeps the server's languages that the app speaks", async () => {
  const languagesData = ['ja', 'ru', 'en'].map(code => ({
    code,
    flag: code,
    title: `<${code}>`,
    soundAvailable: code === 'ru',
    enabled: true,
  }));
  jest.mocked(GlobalApi.loadLanguages).mockResolvedValue({ languagesData });
  await LanguageService.configure();
  expect(LanguageService.languagesConfig.map(({ code }) => code)).toEqual(['ru', 'en']);
  expect(LanguageService.getTextByLocale('ru')).toBe('<ru>');
  expect(LanguageService.isSoundAvailableByLocale('ja')).toBeUndefined();
});

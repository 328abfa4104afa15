import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getSystemLocale } from '#/platform/deviceInfo';
import { RichText } from '#/shell/RichText';
import type { Locale } from '#/translations/locales';
import type { TextKey } from '#/translations/Translations';
import { getLng, i18n } from './i18n';
import { isSameWord } from './isSameWord';

jest.mock('#/platform/deviceInfo', () => ({ getSystemLocale: jest.fn(() => 'en_US') }));

afterEach(() => i18n.changeLanguage('en'));

test.each([
  ['ru_RU', 'ru'],
  ['pt_PT', 'pt-br'],
  ['es_AR', 'es-mx'],
  ['zh_TW', 'zh-cn'],
  ['ja_JP', 'en'],
])('a device set to %s starts in %s', (device, locale) => {
  jest.mocked(getSystemLocale).mockReturnValueOnce(device);
  expect(getLng()).toBe(locale);
});

test('a later start begins in the chosen language', () => {
  jest.isolateModules(() => {
    require('../storage/syncStorage').syncStorage.setItem('userLocale', 'zh-cn');
    expect(require('./i18n').i18n.language).toBe('zh-cn');
  });
});

/** For each language, the number of the form that it chooses for each of the counts below. */
test.each<[Locale, string]>([
  ['en', '1 0 1 1 1 1 1'],
  ['de', '1 0 1 1 1 1 1'],
  ['ru', '2 0 1 2 2 0 1'],
  ['uk', '2 0 1 2 2 0 1'],
  ['cs', '2 0 1 2 2 2 2'],
  ['pl', '2 0 1 2 2 2 1'],
  ['tr', '0 0 1 1 1 1 1'],
  ['pt-br', '0 0 1 1 1 1 1'],
  ['es-mx', '1 0 1 1 1 1 1'],
  ['zh-cn', '2 0 1 2 2 0 1'],
  ['fr', '0 0 1 1 1 1 1'],
  ['it', '1 0 1 1 1 1 1'],
])('%s picks its plural forms for 0, 1, 2, 5, 11, 21 and 22', async (locale, forms) => {
  i18n.addResourceBundle(locale, 'shared', { form_0: '0', form_1: '1', form_2: '2' }, true);
  await i18n.changeLanguage(locale);
  expect([0, 1, 2, 5, 11, 21, 22].map(count => i18n.t('shared:form' as TextKey, { count })).join(' ')).toBe(forms);
});

test('texts take their values as they are', async () => {
  await i18n.changeLanguage('ru');
  expect(i18n.t('personal:StatisticsScreen.minutes', { count: 22 })).toBe('22 минуты');
  expect(i18n.t('settings:TimeLimitScreen.minutes', { count: 15 })).toBe('15 минут');
  expect(i18n.t('cabinet:TimeLimitBlockScreen.course', { count: 5, course: "Cats & 'dogs'" })).toContain(
    "«Cats & 'dogs'»",
  );
});

test('a tagged text is one paragraph whose value cannot bring tags of its own', () => {
  const screen = render(
    <Text testID="text">
      <RichText
        i18nKey="start:Login4.subtitle"
        values={{ email: 'a<b>/&@x.y' }}
        components={{ bold: <Text testID="bold" /> }}
      />
    </Text>,
  );
  expect(screen.getByTestId('bold')).toHaveTextContent('a<b>/&@x.y');
  expect(screen.getByTestId('text')).toHaveTextContent('Check your inbox at a<b>/&@x.y for further steps');
});

test.each([
  ['ONAYLIYORUM', 'Onaylıyorum', true],
  ['SİL', 'Sil', true],
  [' usuń ', 'USUŃ', true],
  ['löschen', 'LÖSCHEN', true],
  ['Agreed', 'Agree', false],
  ['', 'Agree', false],
])('"%s" typed for "%s": %s', (typed, expected, same) => {
  expect(isSameWord(typed, expected)).toBe(same);
});

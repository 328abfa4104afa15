import { isSameWord } from '#/core/language/isSameWord';
import type { Locale } from './locales';
import type { Translations } from './Translations';
import { bundledTables } from './tables';

type Texts = Record<string, string>;

function flatten(table: object, path = ''): Texts {
  return Object.entries(table).reduce<Texts>(
    (texts, [name, value]) =>
      Object.assign(texts, typeof value === 'string' ? { [path + name]: value } : flatten(value, `${path}${name}.`)),
    {},
  );
}

/** Placeholders and tags in a fixed order; blanks inside the braces don't count. */
const marksOf = (text: string) => (text.match(/{{.*?}}|<\/?\w+>/g) ?? []).map(mark => mark.replace(/\s/g, '')).sort();

const DELETION = 'settings.SettingsScreen.modals.deleteAccount';

/** These say the same with a mark more or less. */
const FREE_MARKS: Partial<Record<string, Locale[]>> = {
  // A warning in bold opens the hint in most languages.
  'cabinet.SideCourseResetProgressModalV2.hint': ['ru', 'uk', 'cs', 'pl', 'pt-br', 'es-mx', 'zh-cn', 'fr', 'it'],
  // Names the two characters itself.
  [`${DELETION}.placeholder2`]: ['zh-cn'],
};

const LINE_BREAKS: [key: string, breaks: number, onOneLine?: Locale[]][] = [
  ['start.Ob3Steps.ProfileComplete.subtitle', 2],
  ['start.Ob3Steps.Progress.title', 2],
  ['settings.SettingsScreen.modals.avatarSettings.borderTooltipText', 2],
  ['cabinet.TrophyModal.title', 2],
  ['shared.serverError', 1],
  ['cabinet.SideCourseCertificateModal.title', 1],
  ['cabinet.SideCourseCertificateModal.communityTitle', 1, ['de', 'zh-cn']],
  ['cabinet.NewLeagueModal.subtitle', 1, ['tr', 'it']],
];

/** Screens find an answer or a heading by its text, so these may not repeat. */
const MUST_DIFFER = ['start.Ob3Steps.Loader', 'start.Ob3Steps.WhoseDevice', 'start.Ob3Steps.UseDevice'];

const NAMES_THE_PRODUCT = [
  'start.Type10.StartScreen.title',
  'start.Ob3Steps.Widget.title',
  'cabinet.RateAndroidModal.title',
  'cabinet.UpdateScreen.header',
  'personal.Share.message',
  'personal.Share.ogTitle',
  'personal.certificates.CertificateScreen.community',
  'shared.serverError',
];

/** Digits from zero on, units of time, the word that resets the progress and the one that deletes the account. */
const FIXED_WORDS: Record<Locale, string> = {
  en: 'zero one two three four five six seven eight nine | sec min hr | Agree | Delete',
  ru: 'ноль один два три четыре пять шесть семь восемь девять | сек мин ч | Перейти | Удалить',
  de: 'null eins zwei drei vier fünf sechs sieben acht neun | Sek Min Std | Wechseln | Löschen',
  uk: 'нуль один два три чотири п’ять шість сім вісім дев’ять | сек хв год | Перейти | Видалити',
  cs: 'nula jedna dva tři čtyři pět šest sedm osm devět | sek min hod | Pokračovat | Smazat',
  pl: 'zero jeden dwa trzy cztery pięć sześć siedem osiem dziewięć | sek min godz | Potwierdź | Usuń',
  tr: 'sıfır bir iki üç dört beş altı yedi sekiz dokuz | sn dak saat | Onaylıyorum | Sil',
  'pt-br': 'zero um dois três quatro cinco seis sete oito nove | sec min h | Validar | Excluir',
  'es-mx': 'cero uno dos tres cuatro cinco seis siete ocho nueve | seg min hrs | Confirmar | Eliminar',
  'zh-cn': '零 一 二 三 四 五 六 七 八 九 | 秒 分 小时 | 确认更改 | 删除',
  fr: 'zéro un deux trois quatre cinq six sept huit neuf | sec min h | Valider | Supprimer',
  it: 'zero uno due tre quattro cinque sei sette otto nove | sec min h | Conferma | Elimina',
};

/** What a careful author of the language would never leave in a text. */
const SLIPS: Partial<Record<Locale, RegExp>> = {
  ru: /["“”\u00a0]/,
  de: /["«»]/,
  uk: /["“”']/,
  cs: /[«»…]|"{{/,
  pl: /[«»\u00a0—]|"{{/,
  tr: /[“”«»…]/,
  'pt-br': /[“”«»…]/,
  'es-mx': /[“”«»\u00a0]|^[^¿]*\?|^[^¡]*!/,
  'zh-cn': /[";!?]|,(?!\d)|(?<!…)…(?!…)|\p{Script=Han} \p{Script=Han}/u,
  fr: /[“”«»…;\u00a0\u202f]|[^ ][?!]|[^ ]:(?!\/\/)/,
  it: /[“”«»…\u00a0]/,
};

describe.each(Object.entries(bundledTables) as [Locale, Translations][])('%s', (locale, tables) => {
  const texts = flatten(tables);
  const english = flatten(bundledTables.en);

  test('every text has the placeholders and tags that its screen fills', () => {
    for (const [key, text] of Object.entries(english)) {
      if (!FREE_MARKS[key]?.includes(locale)) expect([key, marksOf(texts[key])]).toEqual([key, marksOf(text)]);
    }
  });

  test('texts are clean', () => {
    const slips = SLIPS[locale];
    const dirty = Object.entries(texts).filter(
      ([, text]) => text === '' || text !== text.trim() || text.includes('  ') || slips?.test(text),
    );
    expect(dirty).toEqual([]);
  });

  test('texts have the form that code and layouts rely on', () => {
    for (const [key, breaks, onOneLine] of LINE_BREAKS) {
      expect([key, texts[key].split('\n').length - 1]).toEqual([key, onOneLine?.includes(locale) ? 0 : breaks]);
    }
    for (const group of MUST_DIFFER) {
      const answers = Object.keys(texts).filter(key => key.startsWith(`${group}.`) && !/title$/.test(key));
      expect(new Set(answers.map(key => texts[key])).size).toBe(answers.length);
    }
    for (const key of NAMES_THE_PRODUCT)
      expect([key, texts[key]]).toEqual([key, expect.stringMatching(/Zendry|Зендр[иі]/)]);

    const { kNumbers, zero, one, two, three, four, five, six, seven, eight, nine } = tables.shared;
    const digits = [zero, one, two, three, four, five, six, seven, eight, nine].join(' ');
    const units = [kNumbers.sec, kNumbers.min, kNumbers.hour].join(' ');
    const deletion = tables.settings.SettingsScreen.modals.deleteAccount;
    const words = [digits, units, tables.cabinet.ResetProgressModal.keyword, deletion.delete_button].join(' | ');
    expect(words).toBe(FIXED_WORDS[locale]);
    expect(isSameWord(deletion.deleteKeyword, deletion.delete_button)).toBe(true);
  });
});

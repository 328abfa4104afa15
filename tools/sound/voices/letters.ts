import { LETTER_WORDS, type LetterLocale } from '../../../src/modules/cabinet-traces/letters/words';
import { WORDS } from '../../art/clipTable';

/** The names of the letters, spelled so that the voices say them correctly. */
const NAMES: Record<LetterLocale, string> = {
  en: 'ay bee see dee ee F gee H eye jay kay ell em en oh pee cue are ess tee you vee double-you ex why zee',
  'es-mx': 'a be ce de e efe ge hache i jota ka ele eme ene eñe o pe cu erre ese te u uve doble-u equis ye zeta',
  de: 'A Be Zeh De E Eff Ge Ha I Jott Ka Ell Emm Enn O Pe Ku Err Ess Te U Fau We Ix Ypsilon Zett',
};

const PHRASES: Record<LetterLocale, (name: string, word: string) => string> = {
  en: (name, word) => `${name}, is for ${word}.`,
  'es-mx': (name, word) => `${name}, de ${word}.`,
  de: (name, word) => `${name}, wie ${word}.`,
};

const SOUNDS = 'src/modules/cabinet-traces/sounds';

/** Lists the recordings for the letters: their names, the words that begin with them, and the words to spell. */
export function listLetterLines(): { locale: string; text: string; file: string }[] {
  const letters = (Object.keys(NAMES) as LetterLocale[]).flatMap(locale => {
    const names = NAMES[locale].split(' ').map(name => name.replace('-', ' '));
    const [letter, phrase] = locale === 'de' ? ['_letter', '_phrase'] : ['', ''];
    return Object.entries(LETTER_WORDS[locale]).flatMap(([key, word], i) => [
      { locale, text: `${names[i]}.`, file: `${SOUNDS}/letters/${locale}/${key}${letter}@opt.mp3` },
      { locale, text: PHRASES[locale](names[i], word), file: `${SOUNDS}/phrases/${locale}/${key}${phrase}@opt.mp3` },
    ]);
  });
  return [
    ...letters,
    ...Object.keys(WORDS).map(word => ({ locale: 'en', text: `${word}.`, file: `${SOUNDS}/words/${word}@opt.mp3` })),
  ];
}

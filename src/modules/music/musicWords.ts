/*
 * Keeps the names of the instruments and of the two ways to play in each supported language, and
 * hands a component the set for the current one. The English table defines which words exist, its
 * keys become the word type, and the big table must then hold that full set for each locale. The
 * hook picks a whole set at once, so there is no mixing of languages word by word.
 */
import { useTranslation } from '#/core/language/i18n';
import type { Locale } from '#/translations/locales';

/**
 * A key added here widens `MusicWord`, and the compiler then asks for it in each locale below.
 */
const en = {
  piano: 'Piano',
  pipe: 'Pipe',
  guitar: 'Guitar',
  glockenspiel: 'Glockenspiel',
  drum: 'Drums',
  melody: 'Songs',
  free: 'Free play',
};
export type MusicWord = keyof typeof en;

/** Nothing here is written on the screen: these are the names for those who hear what others see. */
const WORDS: Record<Locale, Record<MusicWord, string>> = {
  en,
  ru: {
    piano: 'Пианино',
    pipe: 'Дудочка',
    guitar: 'Гитара',
    glockenspiel: 'Металлофон',
    drum: 'Барабаны',
    melody: 'Песни',
    free: 'Свободная игра',
  },
  de: {
    piano: 'Klavier',
    pipe: 'Flöte',
    guitar: 'Gitarre',
    glockenspiel: 'Glockenspiel',
    drum: 'Schlagzeug',
    melody: 'Lieder',
    free: 'Freies Spiel',
  },
  uk: {
    piano: 'Піаніно',
    pipe: 'Сопілка',
    guitar: 'Гітара',
    glockenspiel: 'Металофон',
    drum: 'Барабани',
    melody: 'Пісні',
    free: 'Вільна гра',
  },
  cs: {
    piano: 'Klavír',
    pipe: 'Flétna',
    guitar: 'Kytara',
    glockenspiel: 'Zvonkohra',
    drum: 'Bicí',
    melody: 'Písničky',
    free: 'Volná hra',
  },
  pl: {
    piano: 'Pianino',
    pipe: 'Flet',
    guitar: 'Gitara',
    glockenspiel: 'Dzwonki',
    drum: 'Perkusja',
    melody: 'Piosenki',
    free: 'Swobodna gra',
  },
  tr: {
    piano: 'Piyano',
    pipe: 'Flüt',
    guitar: 'Gitar',
    glockenspiel: 'Metalofon',
    drum: 'Davul',
    melody: 'Şarkılar',
    free: 'Serbest çalma',
  },
  'pt-br': {
    piano: 'Piano',
    pipe: 'Flauta',
    guitar: 'Violão',
    glockenspiel: 'Metalofone',
    drum: 'Bateria',
    melody: 'Músicas',
    free: 'Tocar livremente',
  },
  'es-mx': {
    piano: 'Piano',
    pipe: 'Flauta',
    guitar: 'Guitarra',
    glockenspiel: 'Metalófono',
    drum: 'Batería',
    melody: 'Canciones',
    free: 'Tocar libremente',
  },
  'zh-cn': {
    piano: '钢琴',
    pipe: '笛子',
    guitar: '吉他',
    glockenspiel: '钟琴',
    drum: '鼓',
    melody: '歌曲',
    free: '自由演奏',
  },
  fr: {
    piano: 'Piano',
    pipe: 'Flûte',
    guitar: 'Guitare',
    glockenspiel: 'Glockenspiel',
    drum: 'Batterie',
    melody: 'Chansons',
    free: 'Jeu libre',
  },
  it: {
    piano: 'Pianoforte',
    pipe: 'Flauto',
    guitar: 'Chitarra',
    glockenspiel: 'Metallofono',
    drum: 'Batteria',
    melody: 'Canzoni',
    free: 'Gioco libero',
  },
};

export function useMusicWords(): Record<MusicWord, string> {
  // This calls a hook itself, so it may be used only at the top level of a component or of another
  // hook.
  const { i18n } = useTranslation();
  // The cast checks nothing at run time. A language that isn't a key of the table gives undefined,
  // and `??` then returns the English set.
  return WORDS[i18n.language as Locale] ?? en;
}

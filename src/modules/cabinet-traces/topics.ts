import type { ImageRequireSource } from 'react-native';
import type { TextKey } from '#/translations/Translations';

/** How the list of a tracing game looks. */
interface Look {
  title: TextKey;
  color: string;
  background: ImageRequireSource;
  picture: ImageRequireSource;
}

const english = {
  color: '#C8641C',
  background: require('./images/abc-bg@opt.png'),
  picture: require('./images/abc-image@opt.png'),
};
const foreign = {
  color: '#2E8B40',
  background: require('./images/abc-es-mx-bg@opt.png'),
  picture: require('./images/abc-image-es-mx@opt.png'),
};
const math: Look = {
  title: 'course:elementaryMath.title',
  color: '#296296',
  background: require('./images/math-bg@opt.png'),
  picture: require('./images/math-image@opt.png'),
};

const SPELLING: Look = { ...english, title: 'course:abc.spellWords' };
const ALPHABETS: Readonly<Record<string, Look>> = {
  en: { ...english, title: 'course:abc.abc' },
  'es-mx': { ...foreign, title: 'course:abc.abcEsMx' },
  de: { ...foreign, title: 'course:abc.abcDe' },
};

export function getLook(type: string, locale = 'en'): Look {
  if (type === 'spellWords') return SPELLING;
  return type === 'digits' || type === 'shapes' ? math : (ALPHABETS[locale] ?? ALPHABETS.en);
}

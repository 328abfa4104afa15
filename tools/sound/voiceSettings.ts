/** The voices of the languages that espeak-ng speaks. */
export const VOICES: Record<string, string> = {
  cs: 'cs+Annie',
  de: 'de+Annie',
  'es-mx': 'es-419+Annie',
  fr: 'fr-fr+Annie',
  pl: 'pl+Annie',
  'pt-br': 'pt-br+Annie',
  ru: 'ru+Annie',
  tr: 'tr+Annie',
  uk: 'uk+Annie',
  'zh-cn': 'cmn-latn-pinyin+Annie',
};

/** English has a voice cut from real speech: a little slower and higher than it is by itself. */
export const ENGLISH_VOICE =
  '-voice slt --setf duration_stretch=1.1 --setf int_f0_target_mean=208 --setf int_f0_target_stddev=32'.split(' ');

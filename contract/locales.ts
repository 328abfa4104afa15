/** Languages of the interface, as codes that the app, its texts and the server share. */
export const LOCALES = ['en', 'ru', 'de', 'uk', 'cs', 'pl', 'tr', 'pt-br', 'es-mx', 'zh-cn', 'fr', 'it'] as const;
export type LocaleCode = (typeof LOCALES)[number];

export interface LanguageRecord {
  code: string;
  /** Country code of the flag drawn beside the language. */
  flag: string;
  title: string;
  /** Whether puzzles are read aloud in this language, so that their texts may stay hidden. */
  soundAvailable: boolean;
  enabled: boolean;
}

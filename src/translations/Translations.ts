import type { en } from './en';

/** The shape of every language's tables: what English has, the others have too, and nothing else. */
export type Translations = typeof en;

type WithoutPluralForm<Name extends string> = Name extends `${infer Base}_${0 | 1 | 2}` ? Base : Name;

type Path<Table> = {
  [Name in keyof Table & string]: Table[Name] extends string ? WithoutPluralForm<Name> : `${Name}.${Path<Table[Name]>}`;
}[keyof Table & string];

/** `personal:StatisticsScreen.minutes`; a text with plural forms goes by its name without the form's number. */
export type TextKey = {
  [Namespace in keyof Translations]: `${Namespace}:${Path<Translations[Namespace]>}`;
}[keyof Translations];

import type { FastifyRequest } from 'fastify';
import { LOCALES } from '../../contract/locales';
import { getTexts } from '../puzzles';
import { COLUMNS, PHRASES } from './phrases';

const KNOWN: readonly string[] = LOCALES;
const dictionaries = new Map<string, Map<string, string>>();

/** The phrases of a language by their English text, with the names of the kinds of puzzles, which the puzzles have. */
function getDictionary(locale: string): Map<string, string> {
  const known = dictionaries.get(locale);
  if (known) return known;
  const column = (COLUMNS as readonly string[]).indexOf(locale);
  const phrases = Object.entries(PHRASES).map(([english, row]) => [english, row[column] ?? english] as const);
  const theirs: Record<string, string> = getTexts(locale).names;
  const kinds = Object.entries(getTexts('en').names).map(([key, english]) => [english, theirs[key]] as const);
  const dictionary = new Map([...phrases, ...kinds]);
  dictionaries.set(locale, dictionary);
  return dictionary;
}

const toKnown = (locale: string) => (KNOWN.includes(locale) ? locale : 'en');

/** The language of a request. The app sends it in a header, or in the query of addresses that it opens in a browser. */
export function localeOf(request: FastifyRequest): string {
  const { locale } = request.query as { locale?: unknown };
  return toKnown(String(request.headers.locale ?? locale));
}

/** Translates an English phrase. Without a translation it stays English. `amount` takes the place of "{amount}". */
export function say(locale: string, phrase: string, amount?: number): string {
  const text = getDictionary(toKnown(locale)).get(phrase) ?? phrase;
  return amount === undefined ? text : text.replace('{amount}', String(amount));
}

const TEXT_FIELDS = ['name', 'title', 'shortTitle', 'description', 'about', 'resultText', 'topbarText'];

/**
 * Translates the texts in our own content into the language of the request. Don't use it for what people have typed: a
 * child may be called "Fish".
 */
export function tell<Content>(request: FastifyRequest, content: Content): Content {
  const locale = localeOf(request);
  const walk = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(walk);
    if (value === null || typeof value !== 'object') return value;
    return Object.fromEntries(
      Object.entries(value).map(([key, item]) => [
        key,
        typeof item === 'string' && TEXT_FIELDS.includes(key) ? say(locale, item) : walk(item),
      ]),
    );
  };
  return locale === 'en' ? content : (walk(content) as Content);
}

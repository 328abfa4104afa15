import { fill } from './explain';
import type { PuzzleTexts, QuestionKey, RuleKey } from './questions/en';
import { getTexts } from './questions/getTexts';

const count = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, at) => first + at);
const each = (name: string, first: number, last: number) => count(first, last).map(value => ({ [name]: value }));

/** Explanations whose numbers have few values are recorded with each of them. */
const COUNTED: Partial<Record<string, Record<string, number>[]>> = {
  howMany: each('answer', 2, 10),
  howManyLike: each('answer', 3, 8),
  howManyFacing: each('answer', 3, 8),
  most: each('answer', 4, 8),
  fewest: each('answer', 1, 4),
  rowRepeats: each('count', 2, 4),
  allDots: each('dots', 2, 4),
  longerSteps: each('step', 1, 3),
  alwaysMore: each('step', 1, 10),
  alwaysLess: each('step', 1, 10),
  upAndDown: count(1, 3).flatMap(down => count(down + 1, down + 4).map(up => ({ up, down }))),
} satisfies Partial<Record<QuestionKey | RuleKey, Record<string, number>[]>>;

/**
 * All other numbers are recorded in pieces, from which `joinPieces` puts a sum together. Each has the sign before it. A
 * full stop behind it says that the voice falls.
 */
const PIECES = [
  ...count(1, 99).map(value => `${value}`),
  ...count(1, 80).flatMap(value => [`+ ${value}`, `− ${value}`]),
  ...count(1, 12).map(value => `× ${value}`),
  ...count(1, 144).map(value => `= ${value}.`),
  ...count(1, 48).map(value => `${value}.`),
];

interface Recordings {
  /** All that puzzles say in one go, with the names of the files. Equal sentences share the first one's. */
  sentences: ReadonlyMap<string, string>;
  /** What is only heard together with other pieces. */
  pieces: ReadonlySet<string>;
}

const listed = new Map<PuzzleTexts, Recordings>();

export function getRecordings(locale: string): Recordings {
  const texts = getTexts(locale);
  const known = listed.get(texts);
  if (known) return known;
  const sentences = new Map<string, string>();
  const pieces = new Set(PIECES);
  const add = (text: string, name: string) => {
    if (!sentences.has(text)) sentences.set(text, name);
  };
  const addExplanation = (key: string, text: string) => {
    const [beginning, blank] = text.split('{');
    if (COUNTED[key]) {
      for (const values of COUNTED[key]) add(fill(text, values), `${key}-why-${Object.values(values).join('-')}`);
    } else if (blank === undefined) add(text, `${key}-why`);
    else if (beginning) pieces.add(beginning.trim());
  };
  const questions = Object.entries(texts.questions);
  for (const [key, { question, hint }] of questions) {
    add(question, `${key}-question`);
    add(hint, `${key}-hint`);
  }
  for (const [key, { explanation }] of questions) if (explanation) addExplanation(key, explanation);
  for (const [key, rule] of Object.entries(texts.rules)) addExplanation(key, rule);
  const recordings = { sentences, pieces };
  listed.set(texts, recordings);
  return recordings;
}

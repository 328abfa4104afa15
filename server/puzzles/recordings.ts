import type { PuzzleTexts, QuestionKey, RuleKey } from './questions/en';
import { getTexts } from './questions/getTexts';

/** Explanations that hold a number with few values are recorded with each, from the first to the last. */
const COUNTED: Partial<Record<QuestionKey | RuleKey, [number, number]>> = {
  howMany: [2, 10],
  howManyLike: [3, 8],
  howManyFacing: [3, 8],
  most: [4, 8],
  fewest: [1, 4],
  rowRepeats: [2, 4],
  allDots: [2, 4],
  longerSteps: [1, 3],
  alwaysMore: [1, 10],
  alwaysLess: [1, 10],
};

const listed = new Map<PuzzleTexts, Map<string, string>>();

/** All that puzzles say in a language, with the names of the recordings. Equal sentences share the first one's. */
export function getRecordings(locale: string): ReadonlyMap<string, string> {
  const texts = getTexts(locale);
  const known = listed.get(texts);
  if (known) return known;
  const recordings = new Map<string, string>();
  const add = (text: string, name: string) => {
    if (!recordings.has(text)) recordings.set(text, name);
  };
  const addExplanation = (key: string, text: string) => {
    const [first, last] = COUNTED[key as keyof typeof COUNTED] ?? [0, -1];
    for (let value = first; value <= last; value++) add(text.replace(/\{\w+\}/, String(value)), `${key}-why-${value}`);
    if (!text.includes('{')) add(text, `${key}-why`);
  };
  const questions = Object.entries(texts.questions);
  for (const [key, { question, hint }] of questions) {
    add(question, `${key}-question`);
    add(hint, `${key}-hint`);
  }
  for (const [key, { explanation }] of questions) if (explanation) addExplanation(key, explanation);
  for (const [key, rule] of Object.entries(texts.rules)) addExplanation(key, rule);
  listed.set(texts, recordings);
  return recordings;
}

import type { TheoryRecord } from '../../contract/problem';
import { findNarration } from './findNarration';
import { getTexts } from './questions/getTexts';
import { QUESTION_KEYS } from './questions/theoryIds';

/** The hint that belongs to a wording. */
export function getTheory(id: number, locale = 'en'): TheoryRecord | null {
  const key = QUESTION_KEYS[id - 1];
  if (!key) return null;
  const { hint } = getTexts(locale).questions[key];
  const narration = findNarration(hint, locale, { itemId: id, itemType: 'theory' });
  return {
    id,
    name: getTexts(locale).things.hint,
    body: `<p>${hint}</p>`,
    emoji: '',
    image: { id, url: `/media/puzzles/example-${id}.svg` },
    isCommon: false,
    settings: { imagePlacement: 'image-bottom' },
    status: 1,
    technicalName: key,
    weight: 0,
    ...(narration && { narration }),
  };
}

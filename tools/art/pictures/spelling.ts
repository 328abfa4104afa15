import { compose } from '../../../art/compose';
import { STAGES } from '../../../art/stages';
import { WORDS } from '../clipTable';
import { drawFrame, SIDE } from '../filming';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-traces/images/spell-words';
const AS_PNG = new Set(['apple', 'egg', 'jug', 'kite', 'pen', 'rabbit', 'up', 'yacht']);
/** The letter for which a word stands, if it isn't the word's first. */
const LETTERS: Record<string, string> = { fox: 'x' };

/** Each word has a tile in the list, and a picture to spell from, which is the first frame of its film. */
export const spelling: Picture[] = Object.entries(WORDS).flatMap(([word, plan], seed) => [
  {
    file: `${FOLDER}/images/${word}@opt.${AS_PNG.has(word) ? 'png' : 'webp'}`,
    width: SIDE,
    height: SIDE,
    sharpness: 1,
    art: STAGES[plan.stage].draw(SIDE, SIDE, seed) + drawFrame(plan, 0, 0),
  },
  {
    file: `${FOLDER}/preview/${LETTERS[word] ?? word[0]}@opt.webp`,
    width: 156,
    height: 126,
    art: compose({ stage: plan.stage, things: [{ name: plan.cast[0], tall: 0.72 }], seed }, 156, 126),
  },
]);

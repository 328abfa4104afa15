import { compose } from '../../../art/compose';
import { STAGES } from '../../../art/stages';
import { WORDS } from '../clipTable';
import { drawFrame, SIDE } from '../filming';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-traces/images/spell-words';
const AS_PNG = new Set(['apple', 'egg', 'jug', 'kite', 'pen', 'rabbit', 'up', 'yacht']);
/** The letter that a word stands for, where it isn't its first. */
const LETTERS: Record<string, string> = { fox: 'x' };

/** Every word has a tile in the list, and its film's first moment as the picture to spell from. */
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

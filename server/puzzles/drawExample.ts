import { FOUND, PALETTE, panel, shade, toSvg, write } from './draw';
import { drawBoard } from './drawBoard';
import { embed } from './embed';
import { solve } from './judge';
import type { Card, Puzzle } from './Puzzle';
import { PUZZLE_KINDS } from './puzzleKinds';
import type { QuestionKey } from './questions/en';
import { QUESTION_KEYS } from './questions/theoryIds';
import { Random } from './Random';
import { DEMANDS } from './way';

const WIDTH = 352;
const HEIGHT = 286;
const ROOM = { x: 20, y: 20, width: WIDTH - 40, height: HEIGHT - 40 };

/** Puzzles of all kinds, the easiest first. */
function* makeAll(): Generator<Puzzle, undefined> {
  for (const demand of DEMANDS) {
    for (const { generate } of PUZZLE_KINDS) {
      for (let seed = 1; seed <= 3; seed++) yield generate(new Random(seed), demand);
    }
  }
}

const left = makeAll();
const easiest = new Map<QuestionKey, Puzzle>();

/** The easiest puzzle with this wording. The search goes on where the one before it ended. */
function findPuzzle(question: QuestionKey): Puzzle | undefined {
  while (!easiest.has(question)) {
    const { value: puzzle } = left.next();
    if (!puzzle) return undefined;
    if (!easiest.has(puzzle.question)) easiest.set(puzzle.question, puzzle);
  }
  return easiest.get(question);
}

/** The cards side by side, the right ones in green. */
function drawCards(cards: readonly Card[], y: number, height: number, rows: number): string {
  const columns = Math.ceil(cards.length / rows);
  const [width, step] = [Math.min(height / rows, ROOM.width / columns), ROOM.width / columns];
  return cards
    .map(({ picture, text, isRight }, at) => {
      const left = ROOM.x + (at % columns) * step + (step - width) / 2;
      const top = y + (Math.floor(at / columns) * height) / rows + (height / rows - width) / 2;
      const look = isRight ? { fill: '#E9F9EC', line: PALETTE.green, lineWidth: 5 } : { lineWidth: 3 };
      const place = { x: left + 10, y: top + 10, width: width - 20, height: width - 20 };
      const face = picture ? embed(picture, place) : write(text ?? '', left + width / 2, top + width / 2, width * 0.45);
      return panel(left + 4, top + 4, width - 8, width - 8, { ...look, radius: 14 }) + face;
    })
    .join('');
}

function drawSolved({ scene = '', solved, answer }: Puzzle): string {
  if (answer.form === 'board') return embed(drawBoard(answer.board, solve(answer).graphicState), ROOM);
  if (solved) return embed(solved, ROOM);
  const upper = { ...ROOM, height: 150 };
  if (answer.form === 'number') {
    return embed(scene, { ...ROOM, height: 180 }) + write(String(answer.value), WIDTH / 2, 236, 48, FOUND);
  }
  return scene
    ? embed(scene, upper) + drawCards(answer.cards, 180, 86, 1)
    : drawCards(answer.cards, ROOM.y, ROOM.height, 2);
}

const drawn = new Map<number, string>();

/** What a hint shows: another puzzle of the same kind, solved. */
export function drawExample(theoryId: number): string | null {
  const question = QUESTION_KEYS[theoryId - 1];
  const puzzle = question && !drawn.has(theoryId) && findPuzzle(question);
  if (puzzle) {
    const ground = `<rect width="${WIDTH}" height="${HEIGHT}" fill="${shade(PALETTE.sky, 0.8)}"/>`;
    drawn.set(theoryId, toSvg(WIDTH, HEIGHT, ground + drawSolved(puzzle)));
  }
  return drawn.get(theoryId) ?? null;
}

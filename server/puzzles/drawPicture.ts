import { MOTIFS } from '../../art/motifs';
import type { Box } from '../../contract/arrange';
import { PALETTE, shade, thing, toSvg } from './draw';
import { drawBoard } from './drawBoard';
import { drawExample } from './drawExample';
import { embed } from './embed';
import { solve } from './judge';
import { makePuzzle } from './makePuzzle';
import type { Answer, Puzzle } from './Puzzle';
import { makeProblemId } from './problemId';
import { PUZZLE_KINDS } from './puzzleKinds';
import { seedAt } from './way';

const GROUNDS = [PALETTE.sky, PALETTE.yellow, PALETTE.pink, PALETTE.lime, PALETTE.violet, PALETTE.orange, PALETTE.teal];

const FRAME = 3;
const PADDING = 12;

/** The whole puzzle on a tinted ground with round corners. */
function drawPreview({ scene, answer }: Puzzle, ground: string, width: number, height: number): string {
  const inside: Box = { x: PADDING, y: PADDING, width: width - 2 * PADDING, height: height - 2 * PADDING };
  const edge = `<rect x="${FRAME}" y="${FRAME}" width="${width - 2 * FRAME}" height="${height - 2 * FRAME}" rx="20"`;
  let body = '';
  if (scene) body = embed(scene, inside);
  else if (answer.form === 'board') body = embed(drawBoard(answer.board), inside);
  else if (answer.form === 'choice') body = drawCards(answer.cards, inside);
  return toSvg(
    width,
    height,
    `${edge} fill="${shade(ground, 0.82)}" stroke="${shade(ground, 0.25)}" stroke-width="5"/>${body}`,
  );
}

/** In two rows, each as wide as the window. */
function drawCards(cards: readonly { picture?: string }[], inside: Box): string {
  const columns = Math.ceil(cards.length / 2);
  const [width, height] = [inside.width / columns, inside.height / 2];
  return cards
    .map(({ picture }, at) => {
      const [x, y] = [inside.x + (at % columns) * width + 3, inside.y + Math.floor(at / columns) * height + 3];
      return picture ? embed(picture, { x, y, width: width - 6, height: height - 6 }) : '';
    })
    .join('');
}

/** The picture on a card of the track. */
const CARD = [192, 126] as const;

/** How much of a square window a puzzle fills. */
function getSquareness({ scene, answer }: Puzzle): number {
  const [, width, height] = /viewBox="0 0 ([\d.]+) ([\d.]+)"/.exec(scene ?? '') ?? [];
  const size = answer.form === 'board' ? answer.board : { width: Number(width ?? 1), height: Number(height ?? 1) };
  return Math.min(size.width / size.height, size.height / size.width);
}

/** The picture of a kind of puzzle: of some puzzles for six-year-olds, the one that fills the square best. */
function drawKind(kind: number): string {
  const puzzles = Array.from({ length: 20 }, (_, at) => {
    const seed = seedAt(at + 1, 0, 0);
    return makePuzzle(makeProblemId({ kind, targetLesson: 5, complexity: 2, seed }))!.puzzle;
  });
  const best = puzzles.reduce((one, other) => (getSquareness(other) > getSquareness(one) ? other : one));
  return drawPreview(best, GROUNDS[kind % GROUNDS.length], 192, 192);
}

const drawSolvedBoard = (answer: Answer): string | null =>
  answer.form === 'board' ? drawBoard(answer.board, solve(answer).graphicState) : null;

/**
 * Every picture of the puzzles by its name: a motif, "kind-3", "example-3" for a hint, or a part of a problem such as
 * "12340741-scene".
 */
export function drawPicture(name: string): string | null {
  if (Object.values(MOTIFS).some(names => names.includes(name))) return thing(name);
  const [, owner, part] = /^(\d+|kind|example)-([a-z]*\d*)$/.exec(name) ?? [];
  if (!owner) return null;
  if (owner === 'example') return drawExample(Number(part));
  if (owner === 'kind') return PUZZLE_KINDS.some(({ id }) => String(id) === part) ? drawKind(Number(part)) : null;
  const made = makePuzzle(Number(owner));
  if (!made) return null;
  const { puzzle, plan } = made;
  if (part === 'scene') return puzzle.scene ?? null;
  if (part === 'solved') return puzzle.solved ?? drawSolvedBoard(puzzle.answer);
  if (part === 'preview') return drawPreview(puzzle, GROUNDS[(plan.seed + plan.kind) % GROUNDS.length], ...CARD);
  const card = /^card(\d+)$/.exec(part);
  return (card && puzzle.answer.form === 'choice' && puzzle.answer.cards[Number(card[1]) - 1]?.picture) || null;
}

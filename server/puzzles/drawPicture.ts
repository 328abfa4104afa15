import type { GraphicContent } from '../../contract/graphic';
import { MOTIFS } from '../../tools/art/motifs';
import { PALETTE, shade, thing, toSvg } from './draw';
import { makePuzzle } from './makePuzzle';
import type { Puzzle } from './Puzzle';
import { makeProblemId } from './problemId';
import { PUZZLE_KINDS } from './puzzleKinds';

const GROUNDS = [PALETTE.sky, PALETTE.yellow, PALETTE.pink, PALETTE.lime, PALETTE.violet, PALETTE.orange, PALETTE.teal];

/** A drawing inside another: fitted into a box. */
function embed(svg: string, x: number, y: number, width: number, height: number): string {
  return svg.replace(/ width="[^"]*" height="[^"]*">/, ` x="${x}" y="${y}" width="${width}" height="${height}">`);
}

/** The board as it lies before the child begins. */
function drawBoard({ width, height, pictures, items }: GraphicContent): string {
  const nodes = items.map(item =>
    item.picture === undefined ? '' : embed(pictures[item.picture].svg, item.x, item.y, item.width, item.height),
  );
  return toSvg(width, height, nodes.join(''));
}

/** What a card of the track shows: a look at the puzzle on a coloured ground. */
function drawPreview({ scene, answer }: Puzzle, ground: string): string {
  const back = `<rect width="216" height="192" fill="${shade(ground, 0.55)}"/><circle cx="40" cy="20" r="90" fill="${shade(ground, 0.72)}"/>`;
  const sheet = '<rect x="14" y="14" width="188" height="164" rx="22" fill="#FFFFFF"/>';
  if (scene) return toSvg(216, 192, back + sheet + embed(scene, 24, 24, 168, 144));
  if (answer.form === 'board') return toSvg(216, 192, back + sheet + embed(drawBoard(answer.board), 22, 22, 172, 148));
  const cards = answer.form === 'choice' ? answer.cards : [];
  const columns = cards.length > 4 ? 3 : 2;
  const size = cards.length > 4 ? 52 : 64;
  const places = cards.slice(0, columns * 2).map(({ picture }, at) => {
    const x = 108 + ((at % columns) - columns / 2) * (size + 6) + 3;
    return picture ? embed(picture, x, 96 + (Math.floor(at / columns) - 1) * (size + 6) + 3, size, size) : '';
  });
  return toSvg(216, 192, back + sheet + places.join(''));
}

/** An easy puzzle of the kind stands for all of them. */
function drawKind(kind: number): string | null {
  const made = makePuzzle(makeProblemId({ kind, targetLesson: 5, complexity: 1, seed: 7 }));
  if (!made) return null;
  const ground = GROUNDS[kind % GROUNDS.length];
  return toSvg(
    192,
    192,
    `<rect width="192" height="192" fill="${shade(ground, 0.55)}"/>${embed(drawPreview(made.puzzle, ground), -12, 0, 216, 192)}`,
  );
}

/** Every picture of the puzzles by its name: a motif, "kind-3", or a part of a problem such as "12340741-scene". */
export function drawPicture(name: string): string | null {
  if (Object.values(MOTIFS).some(names => names.includes(name))) return thing(name);
  const [, owner, part] = /^(\d+|kind)-([a-z]*\d*)$/.exec(name) ?? [];
  if (!owner) return null;
  if (owner === 'kind') return PUZZLE_KINDS.some(({ id }) => String(id) === part) ? drawKind(Number(part)) : null;
  const made = makePuzzle(Number(owner));
  if (!made) return null;
  const { puzzle, plan } = made;
  if (part === 'scene') return puzzle.scene ?? null;
  if (part === 'solved') return puzzle.solved ?? null;
  if (part === 'preview') return drawPreview(puzzle, GROUNDS[(plan.seed + plan.kind) % GROUNDS.length]);
  const card = /^card(\d+)$/.exec(part);
  return (card && puzzle.answer.form === 'choice' && puzzle.answer.cards[Number(card[1]) - 1]?.picture) || null;
}

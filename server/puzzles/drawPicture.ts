import type { GraphicContent } from '../../contract/graphic';
import { MOTIFS } from '../../tools/art/motifs';
import { PALETTE, shade, thing, toSvg } from './draw';
import { makePuzzle } from './makePuzzle';
import type { Puzzle } from './Puzzle';
import { makeProblemId } from './problemId';
import { PUZZLE_KINDS } from './puzzleKinds';

const GROUNDS = [PALETTE.sky, PALETTE.yellow, PALETTE.pink, PALETTE.lime, PALETTE.violet, PALETTE.orange, PALETTE.teal];

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A drawing in the middle of a box inside another drawing. `zoom` lets a flat one grow wider than the box. */
function embed(
  svg: string,
  { x, y, width, height }: Box,
  zoom = 0,
  align: 'start' | 'middle' | 'end' = 'middle',
): string {
  const [, ownWidth, ownHeight] = (/viewBox="0 0 ([\d.]+) ([\d.]+)"/.exec(svg) ?? []).map(Number);
  const fitting = Math.min(height / ownHeight, width / ownWidth);
  const scale = Math.max(fitting, Math.min((height / ownHeight) * 0.72, fitting * zoom));
  const share = scale * ownWidth <= width || align === 'middle' ? 0.5 : align === 'start' ? 0 : 1;
  const place = [x + (width - ownWidth * scale) * share, y + (height - ownHeight * scale) / 2, scale].map(
    value => Math.round(value * 1000) / 1000,
  );
  const body = svg.slice(svg.indexOf('>') + 1, -'</svg>'.length);
  return `<g transform="translate(${place[0]} ${place[1]}) scale(${place[2]})">${body}</g>`;
}

/** The board as it lies before the child begins. */
function drawBoard({ width, height, pictures, items }: GraphicContent): string {
  const nodes = items.map(item => (item.picture === undefined ? '' : embed(pictures[item.picture].svg, item)));
  return toSvg(width, height, nodes.join(''));
}

const CARDS: Box = { x: 30, y: 28, width: 156, height: 136 };
const SHEET: Box = { x: 24, y: 24, width: 168, height: 144 };
const SHEET_EDGE = '<rect x="14" y="14" width="188" height="164" rx="24"';

/** What a card of the track shows: through a window in a coloured wall, a part of the puzzle, large. */
function drawPreview({ scene, answer }: Puzzle, ground: string): string {
  let body = '';
  if (scene) body = embed(scene, SHEET, 2.2, 'end');
  else if (answer.form === 'board') body = embed(drawBoard(answer.board), SHEET, 1.7, 'start');
  else if (answer.form === 'choice') {
    const columns = answer.cards.length > 4 ? 3 : 2;
    const [width, height] = [CARDS.width / columns, CARDS.height / 2];
    body = answer.cards
      .map(({ picture }, at) => {
        const [x, y] = [CARDS.x + (at % columns) * width + 3, CARDS.y + Math.floor(at / columns) * height + 3];
        return picture ? embed(picture, { x, y, width: width - 6, height: height - 6 }) : '';
      })
      .join('');
  }
  return toSvg(
    216,
    192,
    `<defs><clipPath id="window">${SHEET_EDGE}/></clipPath></defs>` +
      `<rect width="216" height="192" fill="${shade(ground, 0.45)}"/>${SHEET_EDGE} fill="#FFFFFF"/>` +
      `<g clip-path="url(#window)">${body}</g>${SHEET_EDGE} fill="none" stroke="${ground}" stroke-width="5"/>`,
  );
}

/** An easy puzzle of the kind stands for all of them. */
function drawKind(kind: number): string | null {
  const made = makePuzzle(makeProblemId({ kind, targetLesson: 5, complexity: 1, seed: 7 }));
  if (!made) return null;
  return toSvg(
    192,
    192,
    `<g transform="translate(-12 0)">${drawPreview(made.puzzle, GROUNDS[kind % GROUNDS.length])}</g>`,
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

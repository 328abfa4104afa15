import { INK, PALETTE, shade, toSvg, write } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';

const BLOCK = 46;
const [ACROSS, DOWN] = [BLOCK * 0.87, BLOCK * 0.5];
const PAINTS = [PALETTE.yellow, PALETTE.sky, PALETTE.pink, PALETTE.lime, PALETTE.violet];

/** A block around the middle of its top. */
function drawBlock(x: number, y: number, paint: string, opacity: number): string {
  const line = `stroke="${INK}" stroke-width="3.2" stroke-linejoin="round"`;
  return (
    `<g opacity="${opacity}">` +
    `<path d="M${x} ${y - DOWN}L${x + ACROSS} ${y}L${x} ${y + DOWN}L${x - ACROSS} ${y}Z" fill="${shade(paint, 0.45)}" ${line}/>` +
    `<path d="M${x - ACROSS} ${y}L${x} ${y + DOWN}V${y + DOWN + BLOCK}L${x - ACROSS} ${y + BLOCK}Z" fill="${paint}" ${line}/>` +
    `<path d="M${x + ACROSS} ${y}L${x} ${y + DOWN}V${y + DOWN + BLOCK}L${x + ACROSS} ${y + BLOCK}Z" fill="${shade(paint, -0.18)}" ${line}/></g>`
  );
}

interface BuildingPlan {
  /** How many towers stand from the back corner to the left (`rows`) and to the right (`columns`). */
  rows: number;
  columns: number;
  highest: number;
}

/** What the child counts: all blocks, those that are missing in the box around them, or those that can't be seen. */
type Asked = 'blocks' | 'blocksMissing' | 'blocksHidden';

/** Towers never rise towards the viewer, so the top of each is seen and nothing has to be guessed. */
function buildTowers(random: Random, { rows, columns, highest }: BuildingPlan): number[][] {
  const towers: number[][] = [];
  for (let row = 0; row < rows; row++) {
    towers.push([]);
    for (let column = 0; column < columns; column++) {
      const limit = Math.min(row ? towers[row - 1][column] : highest, column ? towers[row][column - 1] : highest);
      towers[row].push(row + column === 0 ? highest : random.int(Math.max(0, limit - 2), limit));
    }
  }
  return towers;
}

type Point = (row: number, column: number, up: number) => [x: number, y: number];

/** The floor and the two walls behind the building, a square for each block. */
function drawCorner({ rows, columns, highest }: BuildingPlan, point: Point): string {
  const line = (from: Parameters<Point>, to: Parameters<Point>) =>
    `M${point(...from).join(' ')}L${point(...to).join(' ')}`;
  const numbers = (last: number) => Array.from({ length: last + 1 }, (_, at) => at);
  const corners = [
    point(rows, 0, 0),
    point(rows, 0, highest),
    point(0, 0, highest),
    point(0, columns, highest),
    point(0, columns, 0),
    point(rows, columns, 0),
  ];
  const lines = [
    ...numbers(rows).flatMap(row => [line([row, 0, highest], [row, 0, 0]), line([row, 0, 0], [row, columns, 0])]),
    ...numbers(columns).flatMap(column => [
      line([0, column, highest], [0, column, 0]),
      line([0, column, 0], [rows, column, 0]),
    ]),
    ...numbers(highest).flatMap(up => [line([0, 0, up], [rows, 0, up]), line([0, 0, up], [0, columns, up])]),
  ];
  return (
    `<path d="M${corners.map(corner => corner.join(' ')).join('L')}Z" fill="#EEF3FD" stroke="#9FB0D6" stroke-width="5" stroke-linejoin="round"/>` +
    `<path d="${lines.join('')}" stroke="#9FB0D6" stroke-width="2.500" stroke-linecap="round"/>`
  );
}

export function countBlocks(asked: Asked, rows: number, columns: number, highest: number) {
  const plan = { rows, columns, highest };
  const [middle, floor] = [rows * ACROSS + 12, highest * BLOCK + 12];
  const point: Point = (row, column, up) => [
    middle + (column - row) * ACROSS,
    floor + (column + row) * DOWN - up * BLOCK,
  ];
  return (random: Random): Puzzle => {
    for (;;) {
      const heights = buildTowers(random, plan);
      const heightAt = (row: number, column: number) => heights[row]?.[column] ?? 0;
      const towers = heights.flatMap((line, row) =>
        line.map((height, column) => ({ row, column, height, gap: highest - height })),
      );
      const blocks = towers.flatMap(({ row, column, height }) =>
        Array.from({ length: height }, (_, up) => ({
          row,
          column,
          up,
          isHidden: up < Math.min(height - 1, heightAt(row + 1, column), heightAt(row, column + 1)),
        })),
      );
      const value = {
        blocks: blocks.length,
        blocksMissing: rows * columns * highest - blocks.length,
        blocksHidden: blocks.filter(({ isHidden }) => isHidden).length,
      }[asked];
      const counted = towers.map(({ height, gap }) => (asked === 'blocksMissing' ? gap : height));
      // A single tower or a full box would be too easy.
      if (towers.filter(({ height }) => height).length < 3 || towers.filter(({ gap }) => gap).length < 2 || value < 2)
        continue;

      const paint = random.pick(PAINTS);
      const draw = (isSolved: boolean) => {
        const body = asked === 'blocksMissing' ? [drawCorner(plan, point)] : [];
        for (const { row, column, up, isHidden } of blocks) {
          const isFaint = isSolved && asked === 'blocksHidden' && !isHidden;
          body.push(drawBlock(...point(row + 0.5, column + 0.5, up + 1), paint, isFaint ? 0.25 : 1));
        }
        if (isSolved && asked !== 'blocksHidden') {
          towers.forEach(({ row, column, height }, at) => {
            if (counted[at]) body.push(write(String(counted[at]), ...point(row + 0.5, column + 0.5, height), 26));
          });
        }
        return toSvg((rows + columns) * ACROSS + 24, floor + (rows + columns) * DOWN + 12, body.join(''));
      };
      return {
        question: asked,
        values: { answer: value, towers: counted.filter(Boolean).join(' + ') },
        scene: draw(false),
        solved: draw(true),
        answer: { form: 'number', value },
      };
    }
  };
}

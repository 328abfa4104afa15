/**
 * Draws the levels of the one-line game: `npx tsx tools/one-line/build.ts`. Checks that each figure can be drawn in one
 * line and that no two are alike, and puts the easy ones first. With `--sheet FILE` it also draws all of them on one
 * page.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { findWay } from '../../pages/one-line/findWay';
import { CANVAS, drawFigure } from '../../src/modules/cabinet-one-line/drawFigure';
import { document } from '../art/picture';
import { writeSheet } from '../art/sheet';
import { ANIMALS } from './figures/animals';
import { FOOD } from './figures/food';
import { MACHINES } from './figures/machines';
import { OUTDOORS } from './figures/outdoors';
import { THINGS } from './figures/things';
import { findFault, findOddPoints, type Graph, toGraph, trace } from './graph';
import { fitTo, type Piece } from './strokes';

/**
 * Things that a child knows. They are put together from closed outlines that touch or cross, with at most one open line
 * (a mast, a string, a door). Such figures can always be drawn in one line.
 */
const DRAWINGS = { ...ANIMALS, ...FOOD, ...MACHINES, ...OUTDOORS, ...THINGS };

const FILE = join(__dirname, '../../src/modules/cabinet-one-line/figures.json');
const MARGIN = 24;
/** The numbers of the levels. What a child has solved is stored under them, so they must never change. */
const LEVELS = Array.from({ length: 180 }, (_, i) => i + 1).filter(id => id !== 96);
/** The number of figures that can only be drawn in one line from the right starting point. */
const DEMANDING = 148;
/** Two figures may share at most this part of their lines. */
const ALIKE = 0.72;

const toPath = (pieces: readonly Piece[]): string => {
  const at = ({ x, y }: { x: number; y: number }) => `${Math.round(x)} ${Math.round(y)}`;
  return `M${at(pieces[0].from)}${pieces.map(({ bend, to }) => (bend ? `C${[...bend, to].map(at).join(' ')}` : `L${at(to)}`)).join('')}`;
};

/** How hard a figure is. Lines count a little, and points where a child has to choose its way count most. */
function rate(graph: Graph): number {
  const choices = graph.points.map((_, point) => graph.edges.filter(({ from, to }) => from === point || to === point));
  return (
    graph.edges.length * 0.5 +
    choices.reduce((sum, { length }) => sum + Math.max(0, length - 2), 0) +
    findOddPoints(graph).length
  );
}

/** The squares of a coarse grid through which the lines run, to compare two figures. */
function toNet({ edges }: Graph): Set<number> {
  const cells = edges.flatMap(({ pieces }) =>
    trace(pieces).map(({ x, y }) => Math.round(x / 28) + 100 * Math.round(y / 28)),
  );
  return new Set(cells);
}

function compare(a: Set<number>, b: Set<number>): number {
  const shared = [...a].filter(cell => b.has(cell)).length;
  return shared / (a.size + b.size - shared);
}

async function main(): Promise<void> {
  const figures = Object.entries(DRAWINGS).map(([name, drawing]) => {
    const graph = toGraph(fitTo(drawing, CANVAS.width, CANVAS.height, MARGIN));
    const fault = findFault(graph);
    if (fault) throw new Error(`${name}: ${fault}`);
    const start = findOddPoints(graph)[0] ?? 0;
    if (!findWay(graph.edges, start)) throw new Error(`${name} can't be drawn in one line`);
    return { name, graph, net: toNet(graph) };
  });
  for (const [i, a] of figures.entries()) {
    const twin = figures.slice(i + 1).find(b => compare(a.net, b.net) > ALIKE);
    if (twin) throw new Error(`${a.name} and ${twin.name} are alike`);
  }
  if (figures.length !== LEVELS.length) throw new Error(`${figures.length} figures for ${LEVELS.length} levels`);

  const demanding = figures.filter(({ graph }) => findOddPoints(graph).length > 0).length;
  if (demanding !== DEMANDING) throw new Error(`${demanding} figures have a wrong place to begin, not ${DEMANDING}`);

  figures.sort((a, b) => rate(a.graph) - rate(b.graph));
  const levels = figures.map(({ name, graph }, i) => ({
    id: LEVELS[i],
    name,
    lines: graph.edges.map(({ pieces }) => toPath(pieces)),
  }));
  writeFileSync(FILE, `${JSON.stringify(Object.fromEntries(levels.map(({ id, lines }) => [id, lines])), null, 1)}\n`);

  const sheet = process.argv.indexOf('--sheet');
  if (sheet < 0) return;
  const items = levels.map(({ id, name, lines }) => ({
    name: `${id} ${name}`,
    picture: Buffer.from(document(drawFigure(lines), CANVAS.width, CANVAS.height)),
  }));
  await writeSheet(process.argv[sheet + 1], items, { cell: 170, columns: 15, ground: '#6852C2' });
}

void main();

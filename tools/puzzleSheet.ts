/**
 * Many puzzles of one kind on a page, to solve them by eye:   npx tsx tools/puzzleSheet.ts oddOneOut [--level 4]
 * [--complexity 1] [--lessons 1,12,24] [--locale de] [--blind] [--solved] [--out sheet.png] A row is a lesson; its last
 * puzzle is the harder one. `--blind` shows them as red-green blind children see them.
 */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { getProblem, makeProblemId, PUZZLE_KINDS } from '../server/puzzles';
import { panel, toSvg, write } from '../server/puzzles/draw';
import { drawBoard } from '../server/puzzles/drawBoard';
import { embed } from '../server/puzzles/embed';
import { makePuzzle } from '../server/puzzles/makePuzzle';
import { CARDS, findPeak, PROBLEMS_A_CARD, seedAt } from '../server/puzzles/way';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    level: { type: 'string', default: '4,5,1,2' },
    complexity: { type: 'string', default: '1,2,3' },
    lessons: { type: 'string', default: '1,12,24' },
    locale: { type: 'string', default: 'en' },
    columns: { type: 'string', default: '5' },
    blind: { type: 'boolean', default: false },
    solved: { type: 'boolean', default: false },
    out: { type: 'string', default: join(tmpdir(), 'puzzles.png') },
  },
});
const [WIDTH, HEIGHT, TITLE] = [420, 300, 26];

function drawPuzzle(id: number): string {
  const { puzzle } = makePuzzle(id)!;
  const { answer, scene, solved } = puzzle;
  const inner = { x: 8, y: 4, width: WIDTH - 16, height: HEIGHT - TITLE - 10 };
  if (values.solved && solved) return embed(solved, inner);
  if (answer.form === 'board') return embed(drawBoard(answer.board), inner);
  const upper = { ...inner, height: answer.form === 'choice' ? inner.height * 0.62 : inner.height };
  if (answer.form === 'number') return embed(scene!, upper);
  const top = scene ? upper.height + 8 : 4;
  const rows = scene ? 1 : 2;
  const columns = Math.ceil(answer.cards.length / rows);
  const size = Math.min((inner.height - top) / rows, inner.width / columns) - 4;
  const cards = answer.cards.map(({ picture, text, isRight }, at) => {
    const x = inner.x + (at % columns) * (size + 6);
    const y = top + Math.floor(at / columns) * (size + 4);
    const plate = panel(x, y, size, size, {
      radius: 10,
      lineWidth: 2,
      line: values.solved && isRight ? '#20A040' : '#C0CAE0',
    });
    const place = { x: x + 5, y: y + 5, width: size - 10, height: size - 10 };
    return plate + (picture ? embed(picture, place) : write(text ?? '', x + size / 2, y + size / 2, size * 0.5));
  });
  return (scene ? embed(scene, upper) : '') + cards.join('');
}

const toText = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

function drawCell(id: number, label: string): Promise<Buffer> {
  const { problem, solutionComment } = getProblem(id, values.locale)!;
  const text = toText((values.solved ? solutionComment : problem.content).replace(/<\/?p>/g, ''));
  const title =
    `<text x="8" y="${HEIGHT - 14}" font-size="11" font-family="DejaVu Sans" fill="#333">${label}</text>` +
    `<text x="8" y="${HEIGHT - 2}" font-size="${text.length > 66 ? 8 : 10}" font-family="DejaVu Sans" fill="#333">${text}</text>`;
  const ground = `<rect x="1" y="1" width="${WIDTH - 2}" height="${HEIGHT - 2}" fill="#FFFFFF" stroke="#99A"/>`;
  const svg = toSvg(WIDTH, HEIGHT, ground + drawPuzzle(id) + title);
  return sharp(Buffer.from(svg), { density: 72 })
    .resize(WIDTH, HEIGHT)
    .flatten({ background: '#fff' })
    .png()
    .toBuffer();
}

/** How colours look to eyes without the cones for green, in linear light. */
const BLIND = [
  [0.367322, 0.860646, -0.227968],
  [0.280085, 0.672501, 0.047413],
  [-0.01182, 0.04294, 0.968881],
];

async function toBlind(picture: Buffer): Promise<Buffer> {
  const { data, info } = await sharp(picture).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const linear = Array.from({ length: 256 }, (_, value) => (value / 255) ** 2.2);
  for (let at = 0; at < data.length; at += 3) {
    const seen = [linear[data[at]], linear[data[at + 1]], linear[data[at + 2]]];
    BLIND.forEach((row, channel) => {
      const light = row.reduce((sum, share, from) => sum + share * seen[from], 0);
      data[at + channel] = Math.round(Math.min(1, Math.max(0, light)) ** (1 / 2.2) * 255);
    });
  }
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 3 } })
    .png()
    .toBuffer();
}

const kind = PUZZLE_KINDS.find(({ key, id }) => key === positionals[0] || String(id) === positionals[0]);
if (!kind) throw new Error(`Name a kind: ${PUZZLE_KINDS.map(({ key }) => key).join(', ')}`);
const columns = Number(values.columns);
const cells: Promise<Buffer>[] = [];
for (const targetLesson of values.level.split(',').map(Number)) {
  for (const complexity of values.complexity.split(',').map(Number)) {
    for (const lesson of values.lessons.split(',').map(Number)) {
      for (let place = 0; place < columns; place++) {
        const isHarder = place === columns - 1;
        // The seeds are those of the lesson's cards, even if this kind has none there.
        const seed = isHarder
          ? findPeak(lesson)
          : seedAt(lesson, place % CARDS, place < CARDS ? 0 : PROBLEMS_A_CARD - 1);
        const id = makeProblemId({ kind: kind.id, targetLesson, complexity, seed });
        cells.push(
          drawCell(id, `${id}  level ${targetLesson}.${complexity} lesson ${lesson}${isHarder ? ' HARDER' : ''}`),
        );
      }
    }
  }
}
async function main(): Promise<void> {
  const pictures = await Promise.all(cells);
  const sheet = await sharp({
    create: {
      width: columns * WIDTH,
      height: Math.ceil(pictures.length / columns) * HEIGHT,
      channels: 3,
      background: '#fff',
    },
  })
    .composite(
      pictures.map((input, at) => ({ input, left: (at % columns) * WIDTH, top: Math.floor(at / columns) * HEIGHT })),
    )
    .png()
    .toBuffer();
  writeFileSync(values.out, values.blind ? await toBlind(sheet) : sheet);
  console.log(`${pictures.length} puzzles in ${values.out}`);
}

main();

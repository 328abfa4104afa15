import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dice } from '../../art/ink';
import { drawMotif } from '../../art/motifs';
import { PALETTE } from '../../art/style';
import { ART_TOPIC_ID, LOGIC_TOPIC_ID } from '../../contract/ids';
import { drawText } from './drawText';

const INK = PALETTE.ink;
/** A4 in points, upright or lying on its side. */
function page(title: string, body: string, [width, height] = [595, 842]): string {
  const frame = `<rect x="24" y="24" width="${width - 48}" height="${height - 48}" rx="28" fill="none" stroke="#E3E7F3" stroke-width="4"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><path d="M0 0H${width}V${height}H0Z" fill="#FFFFFF"/>${frame}${drawText(title, width / 2, 84, 30, INK)}${body}</svg>`;
}

/** Things on the left, their shadows in another order on the right: the child joins them with lines. */
function drawShadows(title: string): string {
  const things = ['giraffe', 'teapot', 'bicycle', 'squirrel', 'umbrella', 'rocket'];
  const shadows = [3, 5, 0, 4, 1, 2].map(place => things[place]);
  const dot = (x: number, y: number) => `<circle cx="${x}" cy="${y}" r="6" fill="${PALETTE.orange}"/>`;
  const rows = things.map((thing, row) => {
    const y = 118 + row * 112;
    return [
      drawMotif(thing, { x: 70, y, size: 96 }),
      dot(196, y + 48),
      dot(398, y + 48),
      drawMotif(shadows[row], { x: 428, y, size: 96, silhouette: '#5B5382' }),
    ].join('');
  });
  return page(title, rows.join(''));
}

/** A maze with exactly one way: every field is reached once while it is dug. */
function drawMaze(title: string): string {
  const [columns, rows, size, left, top] = [11, 13, 42, 66, 170];
  const random = dice(11);
  const isOpen = new Set<string>();
  const seen = new Set(['0,0']);
  const way: [number, number][] = [[0, 0]];
  while (way.length) {
    const [x, y] = way[way.length - 1];
    const next = [
      [x + 1, y],
      [x - 1, y],
      [x, y + 1],
      [x, y - 1],
    ].filter(([a, b]) => a >= 0 && b >= 0 && a < columns && b < rows && !seen.has(`${a},${b}`));
    if (next.length === 0) {
      way.pop();
      continue;
    }
    const [a, b] = next[Math.floor(random() * next.length)];
    isOpen.add(`${Math.min(x, a)},${Math.min(y, b)},${a === x ? 'down' : 'right'}`);
    seen.add(`${a},${b}`);
    way.push([a, b]);
  }
  const walls: string[] = [];
  for (let y = 0; y < rows; y++) {
    for (let x = 0; x < columns; x++) {
      const [right, bottom] = [left + (x + 1) * size, top + (y + 1) * size];
      if (x < columns - 1 && !isOpen.has(`${x},${y},right`)) walls.push(`M${right} ${bottom - size}V${bottom}`);
      if (y < rows - 1 && !isOpen.has(`${x},${y},down`)) walls.push(`M${right - size} ${bottom}H${right}`);
    }
  }
  const [right, bottom] = [left + columns * size, top + rows * size];
  const frame = `M${left + size} ${top}H${right}V${bottom}M${right - size} ${bottom}H${left}V${top}`;
  return page(
    title,
    `<path d="${frame}${walls.join('')}" fill="none" stroke="${INK}" stroke-width="5" stroke-linecap="round"/>${drawMotif('rabbit', { x: left - 12, y: top - 68, size: 66 })}${drawMotif('carrot', { x: right - 54, y: bottom + 4, size: 62 })}`,
  );
}

/** One of the app's own pages to colour, on paper. */
function drawColoring(contour: number): Worksheet['draw'] {
  const file = join(__dirname, `../../pages/draw-ui/contours/${String(contour).padStart(5, '0')}.png`);
  return title => {
    const picture = readFileSync(file).toString('base64');
    const crayons = ['#FB6467', '#FFCF3F', '#4FC47A', '#4E8DF2', '#9A7CF0'].map((color, index) =>
      drawMotif('crayon', { x: 44, y: 108 + index * 86, size: 70, color }),
    );
    const image = `<image x="142" y="96" width="616" height="462" href="data:image/png;base64,${picture}"/>`;
    return page(title, image + crayons.join(''), [842, 595]);
  };
}

export interface Worksheet {
  id: number;
  topicId: number;
  name: string;
  description: string;
  draw(title: string): string;
}

const coloring = (id: number, name: string, contour: number): Worksheet => ({
  id,
  topicId: ART_TOPIC_ID,
  name,
  description: 'A picture to color.',
  draw: drawColoring(contour),
});

export const WORKSHEETS: readonly Worksheet[] = [
  {
    id: 1,
    topicId: LOGIC_TOPIC_ID,
    name: 'Find the shadows',
    description: 'Join each thing with its shadow.',
    draw: drawShadows,
  },
  {
    id: 2,
    topicId: LOGIC_TOPIC_ID,
    name: 'The rabbit’s way',
    description: 'A maze with one way through.',
    draw: drawMaze,
  },
  coloring(3, 'Rocket', 3),
  coloring(4, 'Butterfly', 9),
  coloring(5, 'Unicorn', 12),
  coloring(6, 'Castle', 22),
  coloring(7, 'Sailboat', 8),
  coloring(8, 'Lion', 45),
];

/** The address of a worksheet's file, with its title in this language. */
export const getWorksheetLink = (id: number, locale: string): string => `/media/worksheets/${id}.pdf?locale=${locale}`;

const TABLES = [PALETTE.sky, PALETTE.yellow, PALETTE.pink, PALETTE.lime, PALETTE.orange, PALETTE.teal];

/** What a card shows: the sheet as it lies on a coloured table. */
export function drawPreview({ id, draw }: Worksheet): string {
  const sheet = draw('');
  const place = sheet.includes('viewBox="0 0 842') ? 'translate(42 -12) scale(.21)' : 'translate(46 -22) scale(.28)';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 108" width="256" height="108"><path d="M0 0H256V108H0Z" fill="${TABLES[id % TABLES.length]}"/><g transform="rotate(-4 128 54) ${place}">${sheet}</g></svg>`;
}

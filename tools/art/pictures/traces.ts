/*
 * Draws the tiles, backgrounds and towers for tracing and gathers them in one list of pictures. A
 * figure's path lines are measured, then scaled, centred and stroked over a spotted tile in its
 * theme's colours; shapes, digits and both cases of letters take this route. The lists are built
 * while the module loads, so the arrow helpers must stand above their first use.
 */
import { svgPathProperties } from 'svg-path-properties';
import { block } from '../../../art/compose';
import { at, disc, oval, stroke } from '../../../art/ink';
import { sprinkle, starPath } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { FIGURES } from '../../../pages/trace-ui/figures';
import { DIGITS, SHAPES } from '../../../src/modules/cabinet-traces/figures';
import { EXTRA_LETTER, getLetterTheme, THEMES, type Theme } from '../../../src/modules/cabinet-traces/themes';
import { drawMascot, MASCOT_POSES } from '../mascot';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/cabinet-traces/images';
const [WIDTH, HEIGHT] = [156, 126];
const LINE = 3;

/**
 * The middle and the size of a figure's lines. Their paths have absolute coordinates, and arcs end where they are
 * widest.
 */
function measure(lines: readonly string[]): { cx: number; cy: number; tall: number; wide: number } {
  // Samples each line at 61 points, because numbers read from the path's text would include
  // control points that the curve doesn't reach. With no lines the extremes are infinite and the
  // middle is NaN, so at least one must come in.
  const [xs, ys]: [number[], number[]] = [[], []];
  for (const line of lines) {
    const properties = new svgPathProperties(line);
    const length = properties.getTotalLength();
    for (let i = 0; i <= 60; i++) {
      const { x, y } = properties.getPointAtLength((i / 60) * length);
      xs.push(x);
      ys.push(y);
    }
  }
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  return { cx: (left + right) / 2, cy: (top + bottom) / 2, wide: right - left, tall: bottom - top };
}

/** A figure as the child will have written it, in the middle of its tile. */
function drawTile(lines: readonly string[], { background, ink }: Theme, seed: number): string {
  const { cx, cy, wide, tall } = measure(lines);
  // A figure 200 high gets 0.35, one 400 high gets 0.2 and so ends 80 high. A straight vertical
  // line has no width, but 96 / 0 is Infinity and that limit simply drops out.
  const scale = Math.min(0.35, 80 / tall, 96 / wide);
  // At scale 0.2 the pen is 11.2; at 0.35 it would be 19.6 and stops at 15. Both stroke widths are
  // divided by the scale below because the group around them multiplies it back in.
  const pen = Math.min(15, scale * 56);
  const d = lines.join('');
  const spots = sprinkle(WIDTH, HEIGHT, 9, seed, (x, y, size) => disc(x, y, 5 + size * 11, shade(background, 0.22)));
  return `<path d="M0 0H${WIDTH}V${HEIGHT}H0Z" fill="${background}"/>${spots}${at(
    WIDTH / 2 - cx * scale,
    HEIGHT / 2 - cy * scale,
    scale,
    stroke(d, ink, pen / scale, LINE / scale),
  )}`;
}

const png = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});

/**
 * Both lists are joined before numbering, so the seeds run on from shapes to digits and no two of
 * these tiles share one.
 */
const figures = [
  ...SHAPES.map(([name, theme]) => ({ type: 'shapes', name, theme })),
  ...DIGITS.map(([name, theme]) => ({ type: 'digits', name, theme })),
].map(({ type, name, theme }, i) =>
  png(`${type}/${name}`, WIDTH, HEIGHT, drawTile(FIGURES[type][name], THEMES[theme], i + 1)),
);

const letters = (['smallLetters', 'capitalLetters'] as const).flatMap(type =>
  Object.entries(FIGURES[type]).map(([name, lines], i) => {
    const isSmall = type === 'smallLetters';
    // Themes are looked up by capital, so a small "a" asks for "A"; the extra letter keeps the
    // exact form of its constant.
    const letter = name.toLowerCase() === EXTRA_LETTER.toLowerCase() ? EXTRA_LETTER : name.toUpperCase();
    const picture = png(
      `letters/${isSmall ? 'small' : 'capital'}/${name.toLowerCase()}`,
      WIDTH,
      HEIGHT,
      drawTile(lines, getLetterTheme(letter), i + 2),
    );
    const isPng = letter === EXTRA_LETTER || (isSmall && letter === 'V');
    return isPng ? picture : { ...picture, file: picture.file.replace('.png', '.webp') };
  }),
);

/** The cub on a tower of toy blocks. */
function tower(texts: string[], colors: string[]): string {
  // The step is 59 for a side of 64, so each block overlaps the one below by 5: the tops are at
  // 297, 238 and 179. The offsets and tilts have three entries, so a fourth text would get NaN.
  const side = 64;
  const blocks = texts.map((text, i) =>
    at(42 + [0, 7, -4][i], 356 - (i + 1) * (side - 5), side / 100, block(text, colors[i], [0, -4, 5][i])),
  );
  return (
    oval(75, 352, 52, 7, PALETTE.ink).replace('<ellipse', '<ellipse opacity=".16"') +
    blocks.join('') +
    at(24, 55, 0.5, drawMascot(MASCOT_POSES.wave))
  );
}

const ground = (color: string, draw: (x: number, y: number, size: number, i: number) => string): string =>
  `<g opacity=".5">${sprinkle(780, 360, 34, 5, (x, y, size, i) => `<g fill="${shade(color, 0.3)}">${draw(x, y, size, i)}</g>`)}</g>`;

/**
 * The empty fill is cut out so that the spot inherits its colour from the group around it, as the
 * star's path does.
 */
const spot = (x: number, y: number, size: number) => disc(x, y, 5 + size * 15, '').replace(' fill=""', '');
const star = (x: number, y: number, size: number, i: number) =>
  i % 2 ? spot(x, y, size) : at(x, y, 1, `<path d="${starPath(9 + size * 8)}"/>`, Math.round(size * 60));

const lists: Picture[] = [
  png('abc-bg', 780, 360, ground('#F3CC7C', star)),
  png('abc-es-mx-bg', 780, 360, ground('#60C276', star)),
  png('math-bg', 780, 360, ground('#296296', star)),
  png('abc-image', 204, 360, tower(['A', 'B', 'C'], [PALETTE.red, PALETTE.sky, PALETTE.green])),
  png('abc-image-es-mx', 204, 360, tower(['A', 'B', 'C'], [PALETTE.violet, PALETTE.orange, PALETTE.pink])),
  png('math-image', 204, 360, tower(['1', '2', '3'], [PALETTE.orange, PALETTE.pink, PALETTE.yellow])),
  png(
    'trace-bg',
    780,
    360,
    `<g fill="#fff" opacity=".16">${[0, 600].map(left => at(left, 0, 1, sprinkle(180, 360, 12, left + 9, spot))).join('')}</g>`,
  ),
];

export const traces: Picture[] = [...figures, ...letters, ...lists];

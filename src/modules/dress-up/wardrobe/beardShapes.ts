/*
 * Builds the SVG text of each beard from two lists that are matched by index: the drawings here
 * and the sizes in `BEARDS`. A drawing gets a colour and gives only the shapes; `BEARD_SHAPES`
 * puts the frame of the right size round them, anew on each call. A new beard therefore needs its
 * entry at the same place in both lists.
 */
import { BEARDS } from './measures';

const BLACK = '#242020';
const INK = '#4A3F6F';
/** Width of the line round the colour. The colour keeps this far from the edge of the picture. */
const LINE = 2.6;

/**
 * Draws the same paths twice. The ink has a stroke of 5.2, half of which lies outside the path, so
 * 2.6 remains visible when the colour covers the rest. As all ink lies beneath all colour, paths
 * that overlap melt into one shape with no line between them. The paths must not bring a fill of
 * their own.
 */
const shapes = (paths: string, color: string) =>
  `<g fill="${INK}" stroke="${INK}" stroke-width="${LINE * 2}" stroke-linejoin="round">${paths}</g><g fill="${color}">${paths}</g>`;

/** A few hairs. */
const strands = (d: string) =>
  `<path d="${d}" stroke="${INK}" stroke-opacity=".45" stroke-width="2.2" stroke-linecap="round"/>`;

const rug = (points: string) => `<path d="M${points}Z" stroke-linejoin="round"/>`;
/**
 * Each half turns about its own centre. The centres 36.5 and 99.5 lie equally far from x = 68, and
 * the opposite turns of 17 degrees let both outer ends hang.
 */
const drooping = (x: number, turn: number) =>
  `<ellipse cx="${x}" cy="14" rx="33" ry="6.3" transform="rotate(${turn} ${x} 14)"/>`;

/**
 * Two drawings do without `shapes`. In the one with the hole, ink and colour leave out the same
 * opening, so that no line runs round it. The other is a bare curve: 5.6 of colour on 10 of ink
 * leaves 2.2 on each side.
 */
const DRAWINGS: readonly ((color: string) => string)[] = [
  color =>
    shapes(
      '<path d="M15.8 2.6H44.2A13.2 13.2 0 0 1 57.4 15.4Q57.4 16.4 56 16.4H4Q2.6 16.4 2.6 15.4A13.2 13.2 0 0 1 15.8 2.6Z"/><path d="M14.6 12H45.4V29C45.4 41 37 47.4 30 47.4S14.6 41 14.6 29Z"/>',
      color,
    ) + strands('M30 4V9M24 29V36M30 31V40M36 29V36'),
  color =>
    shapes(
      '<path d="M13 2.6C19 2.6 23.4 6 23.4 11C23.4 20 17 31.4 13 31.4S2.6 20 2.6 11C2.6 6 7 2.6 13 2.6Z"/>',
      color,
    ) + strands('M10 11V17M16 11V17'),
  // The hole is where the mouth is.
  color =>
    `<g fill-rule="evenodd"><path d="M0 22a22 22 0 0 1 44 0V42a22 22 0 0 1-44 0ZM8 13a14 8 0 0 0 28 0a14 8 0 0 0-28 0Z" fill="${INK}"/><path d="M2.6 22a19.4 19.4 0 0 1 38.8 0V42a19.4 19.4 0 0 1-38.8 0ZM8 13a14 8 0 0 0 28 0a14 8 0 0 0-28 0Z" fill="${color}"/></g>` +
    strands('M15 36V44M22 38V50M29 36V44'),
  color =>
    shapes(
      '<path d="M30.3 2.6H67.7A27.7 27.7 0 0 1 95.4 30.3V42a46.4 46.4 0 0 1-92.8 0V30.3A27.7 27.7 0 0 1 30.3 2.6Z"/>',
      color,
    ) + strands('M34 13Q49 26 64 13M26 44Q28 56 35 65M49 50V72M72 44Q70 56 63 65'),
  color =>
    shapes(
      '<path d="M18.3 2.6H35.7A15.7 15.7 0 0 1 51.4 17.5Q51.4 19.4 49.5 19.4H4.5Q2.6 19.4 2.6 17.5A15.7 15.7 0 0 1 18.3 2.6Z"/>',
      color,
    ) + strands('M27 5V11'),
  color =>
    `<g stroke-linecap="round"><path d="M8 45V24a19 19 0 0 1 38 0V45" stroke="${INK}" stroke-width="10"/><path d="M8 45V24a19 19 0 0 1 38 0V45" stroke="${color}" stroke-width="5.6"/></g>`,
  color => shapes(drooping(36.5, -17) + drooping(99.5, 17), color),
  color =>
    shapes(
      rug(
        '4 5L17 3C17 24 36 42 67 42S117 24 117 3L130 5L131 34L124 42L130 56L119 62L122 78L109 82L108 98L95 99L90 114L78 112L67 131L56 112L44 114L39 99L26 98L25 82L12 78L15 62L4 56L10 42L3 34',
      ),
      color,
    ) + strands('M24 54Q30 66 38 74M46 62Q50 74 56 82M88 62Q84 74 78 82M110 54Q104 66 96 74M67 88V102'),
  color =>
    shapes(
      rug(
        '10 14L22 30L32 25L44 33L55 27L65 33L75 27L86 33L98 25L108 30L120 14L127 34L119 46L127 60L117 70L122 86L109 93L109 109L95 112L90 126L77 125L65 146L53 125L40 126L35 112L21 109L21 93L8 86L13 70L3 60L11 46L3 34',
      ),
      color,
    ) + strands('M48 44Q65 58 82 44M30 62Q32 76 40 86M65 74V98M100 62Q98 76 90 86'),
];

/** Beards in the colour that the child has chosen, in the order of their ids. */
export const BEARD_SHAPES = DRAWINGS.map((draw, index) => {
  // Read once, when the module loads. A drawing without a size at its index would throw right
  // here.
  const [width, height] = BEARDS[index];
  return (color = BLACK): string =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${draw(color)}</svg>`;
});

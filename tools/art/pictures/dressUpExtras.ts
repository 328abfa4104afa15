/**
 * What hangs round the neck. A scarf's picture is 116 by 142, with the chin at 72 and the shoulders below it; in a
 * bag's the body begins 18 down, in the middle.
 */
import { box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { PALETTE, shade } from '../../../art/style';
import { bands, blossom, charm, dots, ellipse, sewn, slab, slants, starry } from './dressUpCloth';

const { red, orange, yellow, green, teal, blue, violet, pink, white, cream, ink } = PALETTE;
const NAVY = '#4B5A9E';

/** The part behind the neck, seen only while the scarf hangs in the wardrobe. */
const loop = (color: string, width = 16) =>
  stroke('M24 70C20 38 40 30 58 30S96 38 92 70', shade(color, -0.2), width, 2.6);
/**
 * The strands stand 5 apart and run 6 down from y. The red scarf asks for five from x = 72, so
 * they end at x = 92 and reach y = 134. Its hanging end is painted after them and hides their
 * tops, as its hem lies near 131 in the middle.
 */
const fringe = (x: number, y: number, count: number, color: string) =>
  Array.from({ length: count }, (_, i) => stroke(`M${x + i * 5} ${y}v6`, color, 3, 1.4)).join('');

/** Feathers in tufts, from both sides to the middle and down. */
const boa = (() => {
  // Centre x, centre y and radius, for the left side only. The row at 49 reaches to 59, past the
  // middle at 58, so it overlaps its mirror image and closes the boa at the front.
  const half: [number, number, number][] = [
    [17, 70, 11],
    [26, 80, 11],
    [38, 87, 11],
    [49, 91, 10],
    [45, 104, 9.5],
    [43, 117, 9],
    [40, 128, 7.5],
  ];
  // Mirrored about x = 58, half the picture's width: the tuft at 17 gets a partner at 99.
  const tufts = [...half, ...half.map(([x, y, r]): [number, number, number] => [116 - x, y, r])];
  // One small arc per tuft, scaled by its radius: for 17, 70, 11 it runs from 11.5, 73.3 to 22.5,
  // 71.1 and bends towards y = 62.3. Only the centres were mirrored, so the feathers lean the same
  // way on both sides.
  const feathers = tufts
    .map(
      ([x, y, r]) =>
        `M${round(x - r * 0.5)} ${round(y + r * 0.3)}Q${x} ${round(y - r * 0.7)} ${round(x + r * 0.5)} ${round(y + r * 0.1)}`,
    )
    .join('');
  return (
    sewn(tufts.map(([x, y, r]) => ellipse(x, y, r)).join(''), pink, { depth: 3, isMelted: true }) +
    stroke(feathers, '#FFD3E6', 2.6)
  );
})();

/**
 * Later markup paints over earlier, so an entry starts with the part behind the neck. Entries
 * carry no id, so inserting one moves the index of those after it.
 */
export const SCARF_DRAWINGS: readonly string[] = [
  loop(red) +
    fringe(72, 128, 5, white) +
    sewn('M66 84L90 82L96 128Q82 133 68 130Z', red, { print: bands([60, 92, 100, 130], white, 5, 13), depth: 3 }) +
    sewn('M14 66C20 58 34 66 58 70C82 66 96 58 102 66C110 82 92 98 58 99C24 98 6 82 14 66Z', red, {
      print: slants([0, 50, 130, 100], white, 5, 20),
    }),
  loop(pink, 18) + boa,
  stroke('M24 66C20 38 40 30 58 30S96 38 92 66', green, 6, 2.2) +
    Array.from({ length: 15 }, (_, i) => {
      // From -10 to 190 degrees in 14 steps. The divisor is one less than the number of flowers,
      // so that both ends of the string get one; change the two together.
      const angle = ((i / 14) * 200 - 10) * (Math.PI / 180);
      // The cosine is subtracted, so the row runs from the left, 19.6, 60.4, through the bottom at
      // 58, 112 to the right. The index travels along to choose the colour.
      return [58 - Math.cos(angle) * 39, 68 + Math.sin(angle) * 44, i];
    })
      .map(([x, y, i]) => {
        // Fifteen flowers make three full rounds of the five colours. A yellow one takes orange as
        // its second colour, since yellow would not show on it.
        const color = [red, yellow, white, violet, orange][i % 5];
        return inked(blossom(x, y, 11, color), 2) + blossom(x, y, 11, color, color === yellow ? orange : yellow);
      })
      .join(''),
  stroke('M28 66C24 40 42 32 58 32S92 40 88 66', '#2F6FCB', 10, 2.6) +
    sewn('M16 64Q58 86 100 64C96 92 76 116 58 128C40 116 20 92 16 64Z', blue, {
      print:
        dots([10, 70, 110, 130], white, 3, 12) + stroke('M14 66C22 94 40 114 58 124C76 114 94 94 102 66', white, 3),
    }),
  stroke('M24 70C20 38 40 30 58 30S96 38 92 70', '#C9662A', 18, 2.6) +
    sewn('M78 80Q100 92 98 116Q96 138 80 137Q68 134 72 116Q74 100 66 90Z', orange, {
      print: path('M60 118Q82 126 106 118V142H60Z', cream),
    }) +
    sewn('M12 70C18 58 38 68 58 71C82 68 96 60 104 70C108 86 88 97 64 97C56 98 50 96 46 94L14 84Z', orange) +
    sewn('M10 74L8 58L22 66Q32 62 40 66L52 58L52 76Q54 92 32 100Q8 92 10 74Z', orange, {
      print: path('M4 84Q20 80 31 92Q42 80 60 84V104H4Z', cream),
    }) +
    stroke('M18 80Q21 84 24 80M38 80Q41 84 44 80', ink, 2.6) +
    oval(31, 92, 4, 3, ink),
];

const strap = (d: string, color: string, width = 5) => stroke(d, color, width, 2);

/**
 * The strap comes first so that the bag covers its lower end: the first one ends at y = 58, while
 * its bag begins at 48. Where discs share a centre, as in the lens of the last bag, the largest
 * has to come first.
 */
export const BAG_DRAWINGS: readonly string[] = [
  strap('M30 16L74 58', '#8A5436', 6) +
    sewn(slab(54, 48, 38, 34, 7), '#C98A4B') +
    sewn('M54 52Q54 48 60 48H86Q92 48 92 52V62Q84 72 73 72T54 62Z', '#B5713F', { depth: 2, line: 2.2 }) +
    inked(box(69, 66, 8, 9, 2, yellow), 1.6),
  strap('M26 14L20 62M64 14L70 62', violet, 7) +
    sewn(`${ellipse(30, 33, 8)}${ellipse(60, 33, 8)}`, '#C98A4B', { depth: 2 }) +
    sewn(ellipse(45, 46, 20, 17), '#C98A4B') +
    oval(45, 51, 9, 6.5, cream) +
    oval(45, 48.5, 3, 2, ink) +
    disc(36, 44, 2.4, ink) +
    disc(54, 44, 2.4, ink) +
    stroke('M42 53Q45 56 48 53', ink, 1.8) +
    sewn('M18 58Q45 68 72 58L68 76Q66 82.5 58 82.5H32Q24 82.5 22 76Z', violet, {
      print: starry([14, 60, 76, 84], yellow, 3, 12),
    }) +
    sewn(`${ellipse(26, 62, 5)}${ellipse(64, 62, 5)}`, '#C98A4B', { depth: 1.6, line: 2 }),
  stroke('M30 16Q44 46 66 54', yellow, 2.6, 1.8) +
    charm('star', 70, 62, 44, pink) +
    stroke('M64 61v2M75 61v2', ink, 3) +
    stroke('M67 67Q69.5 69.5 72 67', ink, 2),
  strap('M46 70Q30 40 50 16M80 17L102 30', red, 6) + charm('guitar', 62, 50, 92, undefined, 8),
  strap('M28 14L34 52M66 14L60 52', '#4A3F6F', 4) +
    sewn(slab(37, 42, 16, 10, 3), red, { depth: 1.6 }) +
    sewn(slab(20, 48, 54, 34, 8), teal, { print: bands([10, 74, 90, 75], white, 4) }) +
    inked(disc(47, 65, 13, white), 2.2) +
    disc(47, 65, 9, NAVY) +
    disc(47, 65, 5, '#2B2140') +
    disc(43.5, 61.5, 2.6, white) +
    inked(box(60, 52, 9, 6, 2, yellow), 1.4),
];

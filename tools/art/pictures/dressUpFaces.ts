/**
 * Faces and what they wear, drawn about the eyes at 25, 24 and 67, 24 and a mouth at 46, 51: beards leave room there.
 */
import { box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { starPath } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { ellipse, heart, inside, LINE, sewn, shine, slab } from './dressUpCloth';

const { red, orange, yellow, green, teal, sky, blue, violet, pink, brown, white, ink } = PALETTE;
/**
 * The eyes stand 21 to either side of x = 46. That 46 is written out in the nose, the mouths and
 * the bridge of the glasses, and the brows have fixed heights, so a change here moves only some of
 * the parts.
 */
const [LEFT, RIGHT, EYES, MOUTH] = [25, 67, 24, 51];

/** Darker than our line, as it has to be visible on every skin. */
const FEATURES = '#2B2140';

/**
 * The drawing is made twice, not mirrored: whatever ignores `side` comes out identical, which
 * keeps the glints on the same side of both eyes. Multiply by `side` where the two halves should
 * mirror each other.
 */
const pair = (draw: (x: number, side: -1 | 1) => string) => draw(LEFT, -1) + draw(RIGHT, 1);
const cheeks = `<g opacity=".6">${oval(10, 40, 8, 5, pink)}${oval(82, 40, 8, 5, pink)}</g>`;
/**
 * The opacity is put in by replacing the first `<g` of the markup, so it depends on `stroke`
 * returning a group; with no match the nose would silently stay at full strength.
 */
const nose = stroke('M43 37Q46 40 49 37', FEATURES, 2.6).replace('<g', '<g opacity=".45"');

/**
 * `dx` and `dy` move the glints, not the eye, and the lower glint goes half as far. With 0.5 and
 * 2.5 the left eye's large glint lands at 22.7, 22.5 and its small one at 27.85, 28.85. `size`
 * leaves the small glint and the offsets alone.
 */
const open = (dx = 0, dy = 0, size = 1) =>
  pair(
    x =>
      oval(x, EYES, 8.4 * size, 10.6 * size, FEATURES) +
      disc(x - 2.8 + dx, EYES - 4 + dy, 3.3 * size, white) +
      disc(x + 2.6 + dx / 2, EYES + 3.6 + dy / 2, 1.4, white),
  );
/**
 * A positive bend sags and a negative one arches. The curve gets only halfway to its control
 * point: with -11 the ends are at 26 and the top at 20.5, with 6 the lowest point is at 29.
 */
const arcs = (bend: number) =>
  pair(x => stroke(`M${x - 8} ${EYES + 2}Q${x} ${EYES + 2 + bend} ${x + 8} ${EYES + 2}`, FEATURES, 4));
/** Raised or lowered, and tilted towards the nose when `tilt` is above 0. */
const brows = (lift = 0, tilt = 0) =>
  pair((x, side) =>
    stroke(
      `M${x - 7} ${9 - lift + (side < 0 ? -tilt : tilt)}Q${x} ${5 - lift} ${x + 7} ${9 - lift + (side < 0 ? tilt : -tilt)}`,
      FEATURES,
      3.2,
    ),
  );
/**
 * Both pupils shift by the same `look`, so the eyes turn the same way. Nothing clips them: at 4,
 * -3 the shift is 5 long and the pupil's radius is 5, which just fits into the default white. A
 * longer look needs a larger `r`.
 */
const whites = (look: [number, number], r = 10) =>
  pair(
    x =>
      inked(oval(x, EYES, r, r + 1, white), 2) +
      disc(x + look[0], EYES + look[1], r * 0.5, FEATURES) +
      disc(x + look[0] - 1.5, EYES + look[1] - 2, 1.6, white),
  );

const smile = stroke('M36 48Q46 57 56 48', FEATURES, 3.4);
/**
 * `width` is half the mouth's width and `depth` is measured from its corners at y = 45. The
 * defaults give a mouth from 33 to 59 that ends at 57.
 */
const laugh = (width = 13, depth = 12) => {
  const d = `M${46 - width} ${MOUTH - 6}Q46 ${MOUTH - 3} ${46 + width} ${MOUTH - 6}Q${46 + width} ${MOUTH - 6 + depth} 46 ${MOUTH - 6 + depth}Q${46 - width} ${MOUTH - 6 + depth} ${46 - width} ${MOUTH - 6}Z`;
  // The tongue's centre lies 1 below the mouth's lower edge, at 58 by default, so it has to be
  // held inside the same outline or half of it would hang out.
  return path(d, shade(red, -0.45)) + inside(d, oval(46, MOUTH - 5 + depth, 8, 5, red));
};
/**
 * The underscore keeps the name apart from the imported `round`. The tongue needs no clipping
 * here, because its lowest point is 0.85 r below the centre and the mouth goes down a full r.
 */
const round_ = (r: number) =>
  oval(46, MOUTH, r * 0.85, r, shade(red, -0.45)) + oval(46, MOUTH + r * 0.5, r * 0.5, r * 0.35, red);
/**
 * The outer gaps stop at 54 and the middle one at 56, because the lower edge rises towards the
 * corners.
 */
const teeth =
  inked(path('M34 46Q46 49 58 46Q57 57 46 57Q35 57 34 46Z', white), 2.2) +
  stroke('M46 48V56M39.5 48V54M52.5 48V54', FEATURES, 1.4);
const tongue = stroke('M35 46Q46 52 57 46', FEATURES, 3.2) + inked(path('M45 50H55V54Q55 60 50 60T45 54Z', red), 2);
/**
 * Drops the `side` argument, for shapes that are the same on both eyes.
 */
const shaped = (draw: (x: number) => string) => pair(draw);

/**
 * The order is the stacking: `extra` comes last, so the tear of face 3 lies on the cheek instead
 * of under it.
 */
const face = (eyes: string, mouth: string, extra = '') => cheeks + nose + eyes + mouth + extra;

/**
 * Keyed by number and not by position: the keys run from 0 to 16 without a 5, so in a plain list
 * the faces after 4 would move up by one. A lookup of 5 yields undefined.
 */
export const FACE_DRAWINGS: Readonly<Record<number, string>> = {
  0: face(arcs(6), smile, brows()),
  1: face(open(), smile, brows()),
  2: face(arcs(-11), laugh(), brows(2)),
  3: face(
    open(0.5, 2.5),
    stroke('M38 54Q46 47 54 54', FEATURES, 3.4),
    `${brows(1, -3)}${path('M84 30Q90 38 84 41Q78 38 84 30Z', sky)}`,
  ),
  4: face(
    pair((x, side) =>
      stroke(`M${x - 7 * side} ${EYES - 5}L${x + 5 * side} ${EYES + 1}L${x - 7 * side} ${EYES + 6}`, FEATURES, 4),
    ),
    stroke('M35 50Q39 46 42 50T49 50T56 49', FEATURES, 3) + inked(path('M47 51H56V55Q56 60 51.5 60T47 55Z', green), 2),
  ),
  6: face(whites([0, 0], 10.5), round_(7), brows(3)),
  7: face(
    shaped(x => inked(`<g transform="translate(${x} ${EYES})">${path(starPath(11, 0.52), yellow)}</g>`, 2.2)),
    laugh(),
    '',
  ),
  8: face(
    shaped(x => inked(heart(x, EYES, 21, red), 2.2) + disc(x - 4.5, EYES - 4.5, 2, white)),
    smile,
  ),
  9: face(
    `${stroke(`M${LEFT - 8} ${EYES + 3}Q${LEFT} ${EYES - 8} ${LEFT + 8} ${EYES + 3}`, FEATURES, 4)}${oval(RIGHT, EYES, 8.4, 10.6, FEATURES)}${disc(RIGHT - 2.8, EYES - 4, 3.3, white)}`,
    tongue,
    brows(1),
  ),
  10: face(open(0, 0, 1.12), laugh(12, 14), brows(4)),
  11: face(arcs(-11), teeth, brows(1)),
  12: face(whites([4, -3]), stroke('M40 51Q50 55 57 46', FEATURES, 3.4), brows(2, 1)),
  13: face(
    pair((x, side) =>
      stroke(`M${x + 7 * side} ${EYES - 7}L${x - 5 * side} ${EYES}L${x + 7 * side} ${EYES + 7}`, FEATURES, 4),
    ),
    laugh(14, 14),
  ),
  14: face(
    open(-1, -1),
    inked(path('M46 47C42 42 36 46 40 51C42 55 50 55 52 51C56 46 50 42 46 47Z', red), 2),
    `${brows(2)}${heart(84, 16, 9, red, 14)}`,
  ),
  15: face(
    pair(
      x =>
        inked(disc(x, EYES, 10, white), 2) + stroke(`M${x} ${EYES}c0 -3 5 -2 4 2s-9 3 -8 -3s9 -7 12 -1`, violet, 2.4),
    ),
    stroke('M35 51Q38 46 42 51T50 51T57 49', FEATURES, 3.2),
    brows(2, -1),
  ),
  16: face(arcs(-9), stroke('M35 47Q40 54 46 48Q52 54 57 47', FEATURES, 3.2), brows(1)),
};

// --- glasses ---

/** Two frames with their glass, a bridge and the arms that reach the ears. */
function spectacles(
  rim: (x: number) => string,
  color: string,
  {
    glass = white,
    veil = 0.35,
    width = 5,
    reach = 50,
    high = 20,
  }: { glass?: string; veil?: number; width?: number; reach?: number; high?: number } = {},
): string {
  // Called with no attributes below, so that the paths take fill and stroke from the group around
  // them.
  const frame = (attributes: string) => pair(x => `<path d="${rim(x)}" ${attributes}/>`);
  // Two arms and the bridge in one path. By default the arms run from -4 to 9 and from 96 to 83.
  // The inner ends and the bridge from 40 to 52 stay put whatever rim is passed, so a new rim has
  // to be drawn to meet them.
  const arms = `M${46 - reach} ${high}H9M${46 + reach} ${high}H83M40 ${high + 1}Q46 ${high - 4} 52 ${high + 1}`;
  // Glass first, then rims, arms and bridge in ink, then the same lines again, narrower and in
  // colour. That leaves 0.8 of LINE as an outline on either side, and since the ink is finished
  // before the colour starts, no dark seam crosses the joints.
  return (
    `<g fill="${glass}" fill-opacity="${veil}">${frame('')}</g>` +
    `<g fill="none" stroke-linejoin="round" stroke-linecap="round"><g stroke="${ink}" stroke-width="${width + LINE * 1.6}">${frame('')}<path d="${arms}"/></g><g stroke="${color}" stroke-width="${width}">${frame('')}<path d="${arms}"/></g></g>` +
    pair(x => shine(`M${x - 9} ${EYES - 2}Q${x - 8} ${EYES - 8} ${x - 2} ${EYES - 10}`, 2.6, 0.8))
  );
}

const starFrame = (x: number) => {
  // Ten points 36 degrees apart, starting straight up: the first is at x, 2 and the sixth, an
  // inner corner, at x, 35.
  const points = Array.from({ length: 10 }, (_, i) => {
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    const r = i % 2 ? 13 : 20;
    return `${round(x + Math.cos(angle) * r)} ${round(22 + Math.sin(angle) * r)}`;
  });
  return `M${points.join('L')}Z`;
};
const heartFrame = (x: number) =>
  `M${x} ${EYES + 17}C${x - 10} ${EYES + 10} ${x - 18} ${EYES + 2} ${x - 18} ${EYES - 8}C${x - 18} ${EYES - 21} ${x - 3} ${EYES - 22} ${x} ${EYES - 11}C${x + 3} ${EYES - 22} ${x + 18} ${EYES - 21} ${x + 18} ${EYES - 8}C${x + 18} ${EYES + 2} ${x + 10} ${EYES + 10} ${x} ${EYES + 17}Z`;

/**
 * The veil of 0.82 instead of 0.35 nearly hides the eyes behind the glass.
 */
const wayfarers = spectacles(
  x => `M${x - 17} 14H${x + 17}Q${x + 17} 38 ${x + 2} 39H${x - 3}Q${x - 17} 38 ${x - 17} 14Z`,
  red,
  { glass: '#3E4A8C', veil: 0.82, width: 4.6, reach: 49 },
);

/**
 * Nose and moustache follow the glasses to cover the bridge, and the moustache, from y = 45 in the
 * middle, covers the lower edge of the nose, which reaches almost 48.
 */
const clown =
  spectacles(x => ellipse(x, 25, 12.5, 11), ink, { width: 3, high: 23 }) +
  sewn('M46 30C52 30 56 40 56 44C54 49 38 49 36 44C36 40 40 30 46 30Z', '#FFB58F', { depth: 3 }) +
  sewn('M46 45C40 41 26 42 20 50C28 52 38 53 46 49C54 53 64 52 72 50C66 42 52 41 46 45Z', brown, { depth: 2, line: 2 });

/**
 * The window's outline stands here twice, once as the hole in the mask and once as the tinted
 * pane, so both have to be edited together. Tube and strap come first and vanish behind the mask.
 */
const diver =
  stroke('M88 50Q104 51 104 34V8', orange, 8, LINE) +
  stroke('M104 12V6', red, 8, 0) +
  stroke('M-12 24H8M84 24H98', '#5B4C8E', 7, LINE) +
  sewn(
    `${slab(0, 4, 92, 42, 19)}M20 11H72A12 12 0 0 1 84 23V26Q84 38 70 39H58Q50 39 46 31Q42 39 34 39H22Q8 38 8 26V23A12 12 0 0 1 20 11Z`,
    blue,
  ) +
  path(
    'M20 11H72A12 12 0 0 1 84 23V26Q84 38 70 39H58Q50 39 46 31Q42 39 34 39H22Q8 38 8 26V23A12 12 0 0 1 20 11Z',
    sky,
  ).replace('<path', '<path opacity=".25"') +
  shine('M15 26Q15 17 24 16M31 16H34', 3.4, 0.9);

const [redLens, blueLens] = ['M11 14H39Q38 33 30 33H21Q11 33 11 14Z', 'M53 14H81Q81 33 71 33H62Q54 33 53 14Z'];
/**
 * The lens outlines serve as panes and as holes in the frame, which is laid over the panes and
 * tidies their edges. At 0.55 the eyes still show through.
 */
const cinema =
  `<g opacity=".55">${path(redLens, red)}${path(blueLens, sky)}</g>` +
  sewn(`M-6 9H98L96 20H87Q86 37 72 37H60Q52 37 49 28H43Q40 37 32 37H20Q6 37 5 20H-4Z${redLens}${blueLens}`, white) +
  shine('M16 19V24M58 19V24', 3, 0.8);

/**
 * Used three times: as the hole in the frame, as the limit of the colours and as the limit of the
 * glare, so the three cannot drift apart.
 */
const visor = 'M20 9H72Q84 10 85 22Q85 38 71 39H63Q54 38 46 29Q38 38 29 39H21Q7 38 7 22Q8 10 20 9Z';
/**
 * The inner ends of the strap, at 10 and 82, lie under the frame, so the strap must be drawn
 * before it.
 */
const ski =
  stroke('M-4 22H10M82 22H96', red, 13, LINE) +
  stroke('M-4 22H10M82 22H96', white, 3) +
  sewn(`M18 3H74Q90 4 91 22Q92 44 72 45H62Q52 45 46 36Q40 45 30 45H20Q0 44 1 22Q2 4 18 3Z${visor}`, white) +
  `<g opacity=".55">${inside(visor, path('M0 0H92V50H0Z', orange) + path('M0 26Q46 8 92 26V50H0Z', pink))}</g>` +
  inside(visor, stroke('M18 8L6 34M32 4L16 40M74 6L62 44', white, 5).replace('<g', '<g opacity=".5"'));

const daisies =
  spectacles(x => ellipse(x, 25, 13), yellow, { width: 4, high: 25 }) +
  pair(x =>
    Array.from({ length: 9 }, (_, i) => {
      // Divided by the full nine, unlike an open row, because the ring closes: a tenth petal would
      // fall on the first.
      const angle = (i / 9) * Math.PI * 2 - Math.PI / 2;
      // The petals are 9.6 wide and their centres about 10.6 apart, so slivers of the yellow rim
      // show between them. More petals need a smaller radius.
      return disc(x + Math.cos(angle) * 15.5, 25 + Math.sin(angle) * 15.5, 4.8, white);
    }).reduce((petals, petal) => petals + petal, ''),
  );

/** In the order of their ids. */
export const GLASSES_DRAWINGS: readonly string[] = [
  spectacles(x => ellipse(x, EYES, 17), teal, { width: 4.6 }),
  spectacles(heartFrame, pink, { glass: red, veil: 0.35, width: 4.4 }),
  spectacles(x => slab(x - 17, 9, 34, 31, 6), '#4B5A9E', { width: 5 }) + inked(box(41, 15, 10, 8, 2, white), 1.6),
  spectacles(starFrame, yellow, { glass: violet, veil: 0.4, width: 4, reach: 48, high: 19 }),
  wayfarers,
  spectacles(x => ellipse(x, 23, 13), violet, { glass: sky, veil: 0.5, width: 3, reach: 45 }),
  clown,
  diver,
  cinema,
  spectacles(x => `M${x - 14} 24H${x + 14}Q${x + 12} 38 ${x} 38T${x - 14} 24Z`, yellow, {
    width: 3,
    reach: 45,
    high: 24,
  }),
  daisies,
  ski,
];

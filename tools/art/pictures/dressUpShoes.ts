/**
 * Shoes for the foot that points to the right, drawn round it: the foot is 40 long and 18 high, its leg comes down on
 * the first 22. The game turns them over for the other foot.
 */
import { disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { cloud } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { SHOES } from '../../../src/modules/dress-up/wardrobe/measures';
import {
  bands,
  blossom,
  charm,
  dots,
  ellipse,
  fold,
  heart,
  hearts,
  LINE,
  pillars,
  sewn,
  shine,
  slab,
  slants,
  starry,
  stitches,
  waves,
} from './dressUpCloth';

const { red, orange, yellow, lime, green, teal, sky, blue, violet, pink, brown, white, grey, cream, ink } = PALETTE;
const NAVY = '#4B5A9E';

/** The room that a shoe has, without its line. */
interface Room {
  /**
   * Distances in the foot's own coordinates, where x runs towards the toes and y grows downwards,
   * with the ground at 18.
   */
  left: number;
  right: number;
  /**
   * The smaller of the two y values, and negative for tall shoes, since the foot itself begins at
   * 0 and a boot reaches up the leg.
   */
  top: number;
  bottom: number;
}
/**
 * Ids count from 1 and the list from 0, hence the minus one; an id outside the list throws on
 * destructuring. The room is centred on x = 20, the middle of the foot, and stands on y = 18. A
 * size of 50 by 30 spans x from -5 to 45 and y from -12 to 18, and each side is then moved inwards
 * by LINE.
 */
const roomOf = (id: number): Room => {
  const [width, height] = SHOES[id - 1];
  return { left: 20 - width / 2 + LINE, right: 20 + width / 2 - LINE, top: 18 - height + LINE, bottom: 18 - LINE };
};

/** Leg and instep; `neck` is where the shaft ends, `toe` how high the toes reach above the ground. */
const upper = ({ left, right, top, bottom }: Room, { neck = 24, toe = 13, flare = 0 } = {}) => {
  // The height of the instep, measured up from the bottom. The front edge starts 9 below it and
  // runs down to 2 above the bottom, so `toe` must be at least 11 or that edge would double back
  // upwards; the calls here pass 12 to 16.
  const cap = bottom - toe;
  // The shaft narrows from the flared opening to `neck` at this height. It is normally 5 above the
  // instep, but stays at least 2 below the opening, so a low shoe doesn't get a shaft that climbs
  // past its own top. With top 0, bottom 15 and toe 13, the instep is at 2 and the bend at 2
  // rather than -3.
  const bend = Math.max(top + 2, cap - 5);
  // The outline goes clockwise: opening, shaft, instep, toes, ground, heel. Two limits keep it
  // from crossing itself when the room is small: the flat part of the instep never ends left of
  // its start at neck + 7, and the back edge stops at least 4 above the bottom, clear of the heel
  // corner. Flare widens the opening by the same amount at front and back and leaves the ankle
  // alone.
  return `M${round(left + 2 - flare)} ${round(top)}H${round(neck + flare)}L${round(neck)} ${round(bend)}Q${round(neck + 1)} ${round(cap)} ${round(neck + 7)} ${round(cap)}H${round(Math.max(neck + 7, right - 9))}Q${round(right)} ${round(cap)} ${round(right)} ${round(cap + 9)}V${round(bottom - 2)}Q${round(right)} ${round(bottom)} ${round(right - 2)} ${round(bottom)}H${round(left + 2)}Q${round(left)} ${round(bottom)} ${round(left)} ${round(bottom - 3)}V${round(Math.min(bottom - 4, top + 6))}Z`;
};
/**
 * Fills the lowest `height` units of the room over its full width, so it needs no top. The last
 * slab value is held to half the height: a sole of 4 gets 2, one of 5 gets 2.4.
 */
const sole = ({ left, right, bottom }: Room, color: string, height = 5, print = '') =>
  sewn(slab(left, bottom - height, right - left, height, Math.min(2.4, height / 2)), color, { depth: 1.6, print });
const _all = ({ left, top, right, bottom }: Room): [number, number, number, number] => [left, top, right, bottom];

interface Make {
  /**
   * Height of the instep above the bottom of the room, not a y coordinate.
   */
  toe?: number;
  /**
   * The x where the shaft meets the instep; the leg is 22 wide, so smaller values leave part of it
   * uncovered in front.
   */
  neck?: number;
  flare?: number;
  /**
   * SVG markup handed to `sewn` along with the upper, in foot coordinates and not relative to the
   * room.
   */
  print?: string;
  /**
   * Colour of the sole. Without it no sole is drawn and `soleHeight` has no effect.
   */
  sole?: string;
  soleHeight?: number;
  /**
   * Finished SVG markup that goes on last, over both the upper and the sole.
   */
  extra?: string;
}
function shoe(
  id: number,
  color: string,
  { toe, neck, flare, print, sole: under, soleHeight, extra = '' }: Make = {},
): string {
  // Options that were left out reach `upper` and `sole` as undefined, which makes their own
  // defaults apply: neck 24, toe 13, flare 0 and a sole 5 high. Passing null would not do that.
  const room = roomOf(id);
  return (
    sewn(upper(room, { toe, neck, flare }), color, { print, depth: 3 }) +
    (under ? sole(room, under, soleHeight) : '') +
    extra
  );
}

/** Crossed laces on the instep. */
const laces = (x: number, y: number, rows: number, color: string = white) =>
  Array.from({ length: rows }, (_, i) => stroke(`M${x + i * 3.4} ${y + i * 3.6}l6.5 -2.4`, color, 2.2, 0.9)).join('');

/**
 * Uses the same upper as the shoes, with a narrower neck. The heel and toe patches follow the
 * pattern inside the print, so they cover it, and they overshoot the room by 4 so that their outer
 * edges fall beyond the outline. The cuff comes last and ends at x = 20, which has to stay equal
 * to the neck given to `upper`.
 */
const sock = (id: number, color: string, print: string, heel = shade(color, -0.2)) => {
  const room = roomOf(id);
  const { left, right, top, bottom } = room;
  return (
    sewn(upper(room, { neck: 20, toe: 13 }), color, {
      depth: 2.6,
      print: `${print}${path(`M${left - 4} ${bottom - 9}Q${left + 9} ${bottom - 8} ${left + 8} ${bottom + 4}H${left - 4}Z`, heel)}${path(`M${right + 4} ${bottom - 16}H${right - 8}Q${right - 11} ${bottom - 4} ${right - 7} ${bottom + 4}H${right + 4}Z`, heel)}`,
    }) + sewn(slab(left, top, 20 - left, 5.4, 2), heel, { depth: 1.4 })
  );
};

/** A soft animal that looks ahead. */
const slipper = (id: number, color: string, look: string, behind = '') =>
  behind + shoe(id, color, { toe: 16, neck: 19, print: '' }) + look;
/**
 * The second eye sits `gap` to the right of the first. The glints come after both pupils or they
 * would be hidden, and they scale with the eye: at r = 2 a glint has radius 0.7 and sits 0.6 up
 * and to the left, still wholly inside the pupil.
 */
const eyes = (x: number, y: number, gap = 9, r = 2) =>
  disc(x, y, r, ink) +
  disc(x + gap, y, r, ink) +
  disc(x - r * 0.3, y - r * 0.3, r * 0.35, white) +
  disc(x + gap - r * 0.3, y - r * 0.3, r * 0.35, white);

/**
 * One wheel for each x, all at the same height. The hub is added after the inked tyre, so it lies
 * on top and has no line of its own; a radius of 3.4 gives a hub of 1.36.
 */
const wheels = (xs: number[], y: number, r: number, color: string) =>
  xs.map(x => inked(disc(x, y, r, color), 2) + disc(x, y, r * 0.4, white)).join('');

/**
 * Keyed by shoe id. Every id in SHOES needs an entry, because the list at the end calls each
 * without checking, and the Record type doesn't report a gap. Later markup paints over earlier
 * markup, so the order of the joined pieces decides what lies in front. Entries with literal
 * outlines don't follow a change in SHOES; their numbers have to be adjusted by hand.
 */
const DRAW: Record<number, () => string> = {
  1: () =>
    shoe(1, red, {
      sole: white,
      extra: sewn('M30 4Q39 4 39.4 11H29Q28 7 30 4Z', white, { depth: 1.6, line: 2 }) + laces(16, -1, 3),
    }),
  // The same number moves each strap down and forwards, so they follow the slope of the instep:
  // the first starts at 8, -7 and the second at 14.3, 0.
  2: () =>
    shoe(2, blue, {
      sole: white,
      soleHeight: 6,
      extra: [0, 7].map(y => sewn(slab(8 + y * 0.9, -7 + y, 19, 5, 2), yellow, { depth: 1.4, line: 1.8 })).join(''),
    }),
  3: () =>
    shoe(3, yellow, {
      sole: white,
      toe: 14,
      neck: 23,
      extra:
        disc(11, -6, 6, white) +
        charm('star', 11, -6, 10, red) +
        laces(18, -10, 4) +
        sewn('M32 4Q41 4 41.4 11H31Q30 7 32 4Z', white, { depth: 1.6, line: 2 }),
    }),
  4: () =>
    shoe(4, '#A4683F', {
      sole: '#6E4430',
      soleHeight: 4,
      extra: sewn('M20 1Q30 -1 33 5V9H19Z', '#C08A5A', { depth: 1.6, line: 2 }) + stroke('M22 5H31', '#6E4430', 2.4),
    }),
  // Has its own low outline instead of `upper`. The T command mirrors the previous control point,
  // 6 7 about 14 7, to 22 7, which carries the opening on to x = 30 without a kink.
  5: () => {
    const { left, right, bottom } = roomOf(5);
    return (
      sewn(
        `M${left} 1Q6 7 14 7T30 3Q${right} 3 ${right} 10V${bottom - 1}Q${right} ${bottom} ${right - 2} ${bottom}H${left + 3}Q${left} ${bottom} ${left} ${bottom - 4}Z`,
        pink,
        { depth: 2.4 },
      ) + inked(path('M31 4L25 0V8ZM31 4L37 0V8Z', red) + disc(31, 4, 2, red), 1.6)
    );
  },
  // The straps come first so that the sole covers their lower ends. The blossom is drawn twice,
  // inked and then plain at the same spot, so the plain copy is the one that shows on its face.
  6: () => {
    const room = roomOf(6);
    return (
      stroke('M8 3Q9 7 7 11M6 3.2Q14 4.4 24 3M24 2Q32 4 34 11', teal, 4.6, 2) +
      sole(room, '#C98A4B', 5) +
      inked(blossom(25, 2.5, 5, white), 1.4) +
      blossom(25, 2.5, 5, white)
    );
  },
  7: () =>
    shoe(7, lime, {
      sole: violet,
      soleHeight: 6,
      print: stroke('M6 14Q16 2 34 10M2 12Q12 -4 26 2', violet, 3),
      extra: laces(17, -2, 3),
    }),
  // Each lace steps 3.4 forwards and 3.6 down, so the sixth starts at 32, 3 on the instep. The
  // cream cuff is added after them and overlaps the top of the first.
  8: () =>
    shoe(8, '#A4683F', {
      sole: '#6E4430',
      soleHeight: 6,
      neck: 23,
      toe: 14,
      print: path('M30 -2H46V16H34Q28 8 30 -2Z', '#8A5436'),
      extra: laces(15, -15, 6, red) + sewn(slab(-1.4, -21.4, 27, 6, 3), cream, { depth: 1.6, line: 2 }),
    }),
  // The striped sock is painted first and runs down to y = 8, behind the red shoe, so no gap shows
  // along the curved opening.
  9: () => {
    const { left, right, bottom } = roomOf(9);
    return (
      sewn(`M${left + 2} -7.4H21V8H${left + 2}Z`, white, { depth: 2, print: bands([-4, -4, 26, 10], sky, 1.6, 4) }) +
      sewn(`M${left} 4Q8 10 22 6Q30 2 ${right - 6} 3Q${right} 4 ${right} 11V${bottom}H${left}Z`, red, { depth: 2.6 }) +
      stroke('M3 3H22', red, 4, 2) +
      disc(20, 3, 2, yellow)
    );
  },
  // The ears are passed as `behind`, so the shoe covers their lower ends and they seem to grow out
  // of it.
  10: () =>
    slipper(
      10,
      white,
      `${eyes(27, 7)}${oval(32, 11, 2, 1.4, pink)}${disc(24, 11, 2, '#FFC9DD')}${disc(39, 11, 2, '#FFC9DD')}`,
      sewn('M22 4C14 -6 16 -11 20 -11C25 -11 27 -4 27 3ZM30 3C30 -8 34 -12 38 -10C41 -6 38 0 34 4Z', white, {
        depth: 2,
      }),
    ),
  // Only straps, sole and knob, so the foot stays visible between them. The sole goes over the
  // strap ends.
  11: () =>
    stroke('M30 2Q22 4 12 11M30 2Q35 6 37 11', red, 4, 2) +
    sole(roomOf(11), yellow, 6, bands([-8, 12.6, 50, 14], orange, 1.6, 9)) +
    inked(disc(30, 1.5, 2.4, white), 1.4),
  12: () =>
    shoe(12, '#C98A4B', {
      toe: 12,
      neck: 22,
      print: stroke('M20 6Q30 0 42 8', cream, 2),
      extra:
        stitches('M22 7Q32 2 41 9', ink) +
        [27, 32, 37].map((x, i) => disc(x, 9.5, 1.7, [red, teal, yellow][i])).join('') +
        stroke('M3 5V9M7 5V9M11 5V9M15 5V9M19 5V9', cream, 1.8),
    }),
  13: () =>
    shoe(13, yellow, {
      neck: 24,
      toe: 14,
      sole: orange,
      soleHeight: 5,
      extra: sewn(slab(-1.4, -27.4, 26, 6, 2.4), orange, { depth: 1.4, line: 2 }) + shine('M4 -17V-4', 3),
    }),
  14: () =>
    sewn('M-1 -29Q5 -22 12 -24Q19 -22 25 -29L24 -4Q26 2 34 3Q41.4 4 41.4 12V15H12L10 15.4H0.6L1 6Z', '#B5713F', {
      depth: 3,
      print: stroke('M12 -18Q4 -8 12 2Q20 -8 12 -18', cream, 2) + stroke('M26 8Q33 4 40 9', cream, 2),
    }) +
    sewn('M-1 11H9V15.4H0Z', '#6E4430', { depth: 1.4 }) +
    charm('star', 12, -9, 10, yellow),
  15: () =>
    shoe(15, sky, {
      neck: 23,
      toe: 15,
      sole: white,
      soleHeight: 5,
      extra:
        charm('snowflake', 11, -9, 15, white) +
        sewn(
          'M-1 -23.5C-1.4 -29 4 -30 6 -27C9 -30 14 -30 15 -27C19 -30 26 -28 25 -23.5C26 -19 20 -17 17 -19C14 -17 9 -17 7 -19C3 -16 -2 -18 -1 -23.5Z',
          white,
          { depth: 2 },
        ),
    }),
  // Bands and pillars, each 3.6 thick and repeating every 7.2, cross to make the check. Replacing
  // by a plain string changes only the first match, so just the first path of the pillars becomes
  // slightly see-through, and nothing changes if the markup holds no such tag.
  16: () =>
    shoe(16, ink, {
      sole: white,
      soleHeight: 6,
      print:
        bands([-10, -2, 50, 8], white, 3.6, 7.2) +
        pillars([-8, -10, 50, 12], '#4A3F6F', 3.6, 7.2).replace('<path', '<path opacity=".9"'),
      toe: 14,
    }),
  // The studs taper from 4 wide at y = 14 to 2 wide at y = 17, so they reach below the bottom of
  // the room but stay above the ground at 18.
  17: () =>
    shoe(17, orange, {
      toe: 13,
      print: slants([12, -8, 26, 12], white, 2.6, 6),
      extra:
        laces(17, -2, 3) +
        [2, 12, 28, 37].map(x => inked(path(`M${x} 14H${x + 4}L${x + 3} 17H${x + 1}Z`, white), 0.8)).join(''),
    }),
  18: () =>
    shoe(18, '#FF7A85', {
      toe: 13,
      sole: green,
      soleHeight: 5,
      print: bands([-10, 8.6, 50, 9], white, 2.4),
      extra: [
        [6, 0],
        [13, 3],
        [22, 3],
        [30, 5],
        [37, 5],
      ]
        .map(([x, y]) => oval(x, y, 1.2, 2, ink))
        .join(''),
    }),
  19: () => sock(19, white, bands([-4, -2, 46, 18], red, 3, 6), red),
  20: () =>
    shoe(20, violet, {
      neck: 22,
      toe: 13,
      sole: '#4A3F6F',
      soleHeight: 6,
      extra: laces(14, -16, 6, yellow) + fold('M3 -18V4', violet, 2),
    }),
  // The remainder repeats the three colours over five dots: yellow, pink, lime, yellow, pink.
  21: () =>
    shoe(21, white, {
      sole: sky,
      soleHeight: 6,
      print: path('M4 14L16 -1L22 2L12 14Z', pink) + path('M14 14L24 2L29 4L22 14Z', teal),
      extra: [3, 11, 19, 27, 35].map((x, i) => disc(x, 12.6, 1.7, [yellow, pink, lime][i % 3])).join(''),
    }),
  // Both ears are joined into one path before sewing, so they are one piece, and they lie behind
  // the shoe.
  22: () =>
    slipper(
      22,
      '#B27A50',
      `${oval(33, 11, 6, 4, cream)}${eyes(27, 6, 11)}${oval(33, 9.5, 2, 1.4, ink)}`,
      sewn(`${ellipse(23, -2, 5)}${ellipse(36.6, 0, 4.2)}`, '#B27A50', { depth: 2 }),
    ),
  23: () =>
    shoe(23, ink, {
      toe: 12,
      print: path('M-10 -10H20L24 12H-10Z', white) + stroke('M21 -8L25 13', ink, 1.6),
      extra: [0, 4, 8].map(y => disc(16 + y * 0.4, y - 1, 1.2, ink)).join('') + shine('M30 7H36', 2.2),
    }),
  24: () =>
    sewn(
      'M-1 -4L5 0L11 -4.4L16 0L22 -4.4V1Q28 6 35 5Q40 4 39 0Q38 -3 35 -1Q34 -5.4 38 -5Q43 -4 42.8 3Q42 15.4 28 15.4H2Q-2 15.4 -2 11Z',
      green,
      { depth: 2.8, print: stroke('M-3 12H40', red, 3) },
    ) + sewn(ellipse(35.5, 0, 3.2), yellow, { depth: 1.4, line: 2 }),
  // The boot's bottom is raised to 9 to leave space for the wheels, whose centres at 12 with
  // radius 3.4 reach down to 15.4. Only the top still comes from the measures; the sides are fixed
  // at -1 and 40. The wheels come last, in front of the boot and the bar.
  25: () => {
    const room = { ...roomOf(25), bottom: 9 };
    return (
      stroke('M0 9H40', grey, 3, LINE * 0.8) +
      sewn(upper({ ...room, left: -1, right: 40 }, { neck: 21, toe: 13 }), white, {
        depth: 3,
        print: stroke('M-4 4Q14 6 22 -8M-6 9Q20 10 30 -6', pink, 3),
      }) +
      laces(14, -9, 4, sky) +
      wheels([3, 13, 28, 38], 12, 3.4, pink)
    );
  },
  26: () => sock(26, pink, hearts([-2, -6, 40, 14], white, 7, 11), red),
  27: () => sock(27, teal, dots([-4, -1, 46, 18], yellow, 1.9, 7), yellow),
  28: () =>
    shoe(28, blue, {
      toe: 12,
      neck: 20,
      print: pillars([-6, -10, 50, 20], white, 2.6, 6),
      sole: '#E5B878',
      soleHeight: 5,
      extra: stitches('M1 13.5H39', brown),
    }),
  29: () =>
    shoe(29, '#F7A8F0', {
      toe: 12,
      neck: 20,
      print: starry([-6, -6, 46, 18], white, 2.4, 8),
      extra: sewn('M24 -1Q31 -3 33 3Q29 7 24 5Z', violet, { depth: 1.4, line: 1.8 }),
    }),
  30: () =>
    sewn(
      'M2 1Q6 7 16 5Q24 0 32 1Q38 0 39.4 -3Q40.4 6 39.4 10Q38 15.4 28 15.4H17L14 13L11 15.4H2Q-1 15.4 -1 10Z',
      '#F0B95B',
      { depth: 2.8, print: stroke('M2 9Q20 12 38 6', '#DFA043', 1.8) },
    ) + charm('tulip', 29, 7, 12),
  // The fin goes first so the shoe hides its base. The teeth zigzag between y = 9 and 12, and
  // their shape runs on to 18 and past the right side, so only the jagged edge shows as a border.
  31: () => {
    const { right } = roomOf(31);
    return (
      sewn('M10 0Q13 -6 20 -5.4Q18 0 22 5Z', '#8FB2D9', { depth: 2 }) +
      shoe(31, '#8FB2D9', {
        toe: 14,
        neck: 18,
        print: path(`M18 18L22 9L26 12L30 9L34 12L38 9L${right + 2} 12V18Z`, white),
      }) +
      eyes(30, 5, 8, 1.8)
    );
  },
  32: () => {
    const { left, right, bottom } = roomOf(32);
    return (
      sewn(
        `M${left + 1} -1Q6 8 16 8Q24 2 32 1Q${right} 1 ${right} 9V12Q${right} ${bottom} ${right - 3} ${bottom}H20L8 ${bottom - 3}L6 ${bottom}H${left + 1}Z`,
        '#BDEBFB',
        { depth: 2.4 },
      ) +
      shine('M28 5Q34 3 38 6', 2.4, 0.95) +
      inked(heart(28, 3, 8, red), 1.4)
    );
  },
  33: () => sock(33, NAVY, starry([-2, -1, 44, 16], yellow, 2.6, 8), violet),
  34: () => sock(34, yellow, bands([-4, 1, 46, 18], ink, 2.6, 5.4), ink),
  35: () =>
    sewn('M-1 -1L6 4L-1 10Z', orange, { depth: 1.6 }) +
    sewn('M4 5Q14 -3 28 0Q40 2 41.4 8Q40 15.4 24 15.4H10Q2 12 4 5Z', orange, {
      depth: 2.6,
      print: stroke('M14 -2Q18 7 13 16M22 -2Q27 7 21 16', white, 3),
    }) +
    inked(disc(33, 6, 2.8, white), 1.2) +
    disc(33.5, 6, 1.4, ink),
  // Each band begins and ends at the same y and lies 3.2 below the one before, which is also its
  // thickness, so the five touch without gaps: 1, 4.2, 7.4, 10.6 and 13.8.
  36: () =>
    sock(
      36,
      red,
      [orange, yellow, green, sky, violet]
        .map((color, i) => bands([-4, 1 + i * 3.2, 46, 1 + i * 3.2], color, 3.2))
        .join(''),
      violet,
    ),
  37: () =>
    sock(
      37,
      white,
      oval(9, -1, 5, 3, ink) + oval(17, 8, 4, 3, ink) + oval(28, 5, 4, 2.4, ink) + oval(23, 14, 4, 2, ink),
      pink,
    ),
  38: () => sock(38, lime, waves([-4, 2, 46, 16], green, 2.4, 6), green),
  39: () =>
    sewn('M-2 1Q10 6 22 1L40 0L58 -9Q60.4 -10 59.4 -6L58 0L60 6L58 10L59.4 15.4H2Q-2 15.4 -2 11Z', teal, {
      depth: 3,
      print: stroke('M26 8L58 -4M28 11L58 4M26 14H56', shade(teal, -0.25), 2.4),
    }) + sewn('M-2 -4Q10 2 22 -4V3Q10 9 -2 3Z', yellow, { depth: 2, line: 2.2 }),
  // The sole gets a handmade room that matches the literal outline above it, with the same left,
  // right and bottom. Change them together; top is there for the type and isn't read.
  40: () =>
    sewn('M-1 -5.4H19Q20 1 25 3Q31 -3 41 -3Q51.4 -2 51.4 8Q51.4 15.4 44 15.4H2Q-1 15.4 -1 12Z', red, {
      depth: 3,
      print: path('M30 -6Q38 4 34 18H56V-6Z', yellow),
    }) +
    sole({ left: -1, right: 51.4, top: 0, bottom: 15.4 }, white, 4.4) +
    laces(16, -1, 3),
  41: () =>
    shoe(41, '#D9A441', {
      sole: cream,
      soleHeight: 5,
      neck: 21,
      toe: 13,
      print: stroke('M18 14Q20 4 26 2', '#B98431', 2),
      extra: laces(16, -3, 3, brown),
    }),
  // The cloud is drawn inked and then again plain at the same place and size, so both calls must
  // keep the same numbers. The face follows, or the second cloud would cover it.
  42: () =>
    inked(cloud(-17, -21.6, 73)) +
    cloud(-17, -21.6, 73) +
    [red, orange, yellow, green, sky]
      .map((color, i) => stroke(`M${35 + i * 2.4} 12Q${36 + i * 2.4} ${3 + i * 1.4} ${45} ${-1 + i * 2.4}`, color, 2.6))
      .join('') +
    disc(12, 1, 2.2, ink) +
    disc(24, 1, 2.2, ink) +
    stroke('M15 5Q18 8 21 5', ink, 2) +
    oval(7, 5, 3, 2, pink) +
    oval(29, 5, 3, 2, pink),
  43: () =>
    shoe(43, red, {
      toe: 13,
      neck: 20,
      print: path('M29 -10H50V20H33Q28 8 29 -10Z', ink) + dots([2, 3, 26, 14], ink, 2.2, 9),
      extra: disc(36, 7, 2, white) + stroke('M32 0Q33 -4 37 -4', ink, 1.8),
    }),
  // The wheels' centres at 11 with radius 4.4 bring them down to 15.4, below the body, which ends
  // at 11.
  44: () =>
    sewn('M-1 6Q0 1 6 0L9 -4Q10 -5.4 13 -5.4H21Q24 -5.4 26 -2L29 2L37 4Q41.4 5 41.4 9V11H-1Z', blue, {
      depth: 2.4,
      print: path('M13 -3H19V2H10ZM21 -3L26 2H21Z', '#D8F3FD') + path('M-4 6H46V8H-4Z', white),
    }) +
    wheels([8, 32], 11, 4.4, ink) +
    disc(39.5, 6.5, 1.5, yellow),
  // The posts and blade come first and the boot stops at y = 8, where the posts begin. Boot and
  // cuff share the measured top, so they move together when the height changes.
  45: () => {
    const { top } = roomOf(45);
    return (
      stroke('M6 8V13M32 8V13', grey, 3, 1.6) +
      stroke('M1 13.6H35Q39 13.6 39.4 10', '#E6ECF8', 2.6, 1.6) +
      sewn(upper({ left: -0.4, right: 40, top, bottom: 8 }, { neck: 21, toe: 12 }), white, { depth: 3 }) +
      laces(14, -14, 5, red) +
      sewn(slab(-0.4, top, 22, 6, 3), sky, { depth: 1.4, line: 2 })
    );
  },
  // The two white discs are inked in one call, as a pair, and the pupils are added afterwards to
  // stay on top.
  46: () =>
    shoe(46, green, {
      neck: 23,
      toe: 14,
      sole: shade(green, -0.3),
      soleHeight: 4,
      print: path('M-4 -24H30V-17H-4Z', lime),
      extra:
        inked(disc(30, -1, 4.2, white) + disc(37.2, 0, 3.6, white), 2) +
        disc(31, -1, 2, ink) +
        disc(37.8, 0, 1.7, ink) +
        stroke('M28 8Q34 12 39 8', ink, 1.8),
    }),
  // The horn is painted before the shoe, which covers its foot. Each stripe in the print is the
  // same curve moved 4 to the right.
  47: () =>
    sewn('M34 1L41 -10L39 4Z', yellow, { depth: 1.4, line: 2, print: stroke('M34 -2L42 0M36 -5L42 -4', orange, 1.4) }) +
    shoe(47, '#E9DBFF', {
      neck: 22,
      toe: 13,
      sole: pink,
      soleHeight: 4,
      print: [pink, yellow, sky]
        .map((color, i) => stroke(`M${-2 + i * 4} -24Q${4 + i * 4} -10 ${-1 + i * 4} 14`, color, 4))
        .join(''),
      extra: stroke('M29 6Q31 9 33 6', ink, 1.8),
    }),
  48: () =>
    shoe(48, '#A9B6D3', {
      neck: 22,
      toe: 14,
      sole: '#6B7590',
      soleHeight: 6,
      extra:
        sewn(slab(1, -16, 17, 11, 2.4), NAVY, { depth: 1.4, line: 1.8 }) +
        [5, 10, 15].map((x, i) => disc(x - 0.6, -10.5, 1.8, [red, yellow, lime][i])).join('') +
        [4, 14, 26, 36].map(x => disc(x, 12.4, 1.4, '#E6ECF8')).join('') +
        stroke('M2 -1H20', '#6B7590', 2),
    }),
  // The flames start at y = 4 and the shortened boot ends at 6. The sole spans 2 to 6 and is drawn
  // later, so it hides their flat upper edges and they appear to come from beneath it. Boot and
  // sole must share the same shortened room for this to fit.
  49: () => {
    const room = { ...roomOf(49), bottom: 6 };
    return (
      inked(path('M2 4H16L13 10L9 16L5 10ZM24 4H38L35 10L31 15L27 10Z', orange), 1.8) +
      path('M6 4H12L9 11ZM28 4H34L31 10Z', yellow) +
      sewn(upper(room, { neck: 22, toe: 12 }), white, {
        depth: 3,
        print: path('M-6 -26H30V-16H-6Z', red) + path('M32 -10H46V10H32Z', red),
      }) +
      inked(disc(11, -8, 4, sky), 1.8) +
      sole(room, '#6B7590', 4)
    );
  },
  // The three claws stand side by side, 6 apart, and are added after the upper so that they lie in
  // front of the toes.
  50: () =>
    shoe(50, violet, {
      neck: 22,
      toe: 14,
      flare: 0,
      print: dots([0, -20, 40, 10], shade(violet, 0.4), 2.4, 9),
      extra:
        [26, 32, 38]
          .map(x =>
            sewn(`M${x} 15.4Q${x - 1} 8 ${x + 1} 8Q${x + 3.4} 8 ${x + 3} 15.4Z`, white, { depth: 1, line: 1.8 }),
          )
          .join('') +
        sewn('M-0.4 -22.4L4 -17L9 -22.4L13 -17L18 -22.4L23 -16V-12H-0.4Z', orange, { depth: 1.6, line: 2 }),
    }),
  51: () =>
    shoe(51, red, {
      toe: 13,
      neck: 19,
      print: [
        [6, 8],
        [14, 6],
        [22, 9],
        [30, 7],
        [36, 11],
        [12, 12],
        [27, 12],
      ]
        .map(([x, y]) => oval(x, y, 1, 1.6, '#FFE08A'))
        .join(''),
      extra: sewn('M-0.4 -3.4L5 0L10 -3.4L15 0L20 -3.4V2L15 6L10 3L5 6L-0.4 2Z', green, { depth: 1.4, line: 2 }),
    }),
};

/** In the order of their ids; each in its own picture. */
export const SHOE_DRAWINGS: readonly string[] = SHOES.map(([width, height], index) => {
  // Runs once for each size while the module loads, so a missing or failing drawing stops the
  // import.
  const art = DRAW[index + 1]();
  // Moves from foot to picture coordinates: x = 20 lands in the middle of the width and the ground
  // at y = 18 on the lower edge. For 50 by 30 the shift is 5 and 12, so the point 20, 18 goes to
  // 25, 30. It has to agree with `roomOf`, which uses the same 20 and 18.
  return `<g transform="translate(${width / 2 - 20} ${height - 18})">${art}</g>`;
});

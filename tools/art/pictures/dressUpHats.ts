/**
 * Hats, drawn round the head they sit on: it is 108 wide about the line x = 70, from the forehead at 36 to the chin at
 * 138; the hair reaches up to 0, the ears stand at 87, the eyes at 96.
 */
import { box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { PALETTE, shade } from '../../../art/style';
import {
  bands,
  blossom,
  charm,
  checks,
  dots,
  ellipse,
  fold,
  heart,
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
/**
 * The weave is derived from this with `shade`, so one change recolours crown, brim and lines.
 */
const STRAW = '#F6D27C';
const SILVER = '#C9D3E8';

/** Covers all hair above the ears; the front edge hangs a little lower than the sides. */
const dome = (top = -30, side = 8, foot = 64, sag = 76) =>
  `M${side} ${foot}C${side} ${top} ${140 - side} ${top} ${140 - side} ${foot}Q70 ${sag} ${side} ${foot}Z`;
/** A band that follows the front edge. */
const band = (from: number, to: number, side = 8, sag = 11) =>
  `M${side} ${from}Q70 ${from + sag} ${140 - side} ${from}V${to}Q70 ${to + sag} ${side} ${to}Z`;
/** The same on both sides. */
const both = (art: string) => `${art}<g transform="translate(140 0) scale(-1 1)">${art}</g>`;

/** A hood with a round window for the face. */
const hood = (outline: string, color: string, print = '', window = ellipse(70, 93, 47, 42)) =>
  sewn(`${outline}${window}`, color, { print });

/**
 * What is added later is painted on top, here the ribbed cuff from 50 to 75 over the lower edge of
 * the dome. The dome's `top` is a control point, not the peak: -33 with a foot of 62 peaks at
 * about -9.
 */
const beanie =
  sewn(dome(-33, 8, 62, 72), teal, {
    print: `${waves([0, 6, 140, 50], white, 4, 17)}${bands([0, 15, 140, 50], yellow, 4, 17)}`,
  }) +
  sewn(slab(4, 50, 132, 25, 10), shade(teal, -0.1), {
    print: pillars([10, 50, 134, 76], shade(teal, -0.3), 2, 9),
  });

/**
 * The brim hides the foot of the cone at 56. The yellow band then hides the seam between them: in
 * the middle the brim starts at 50, and the band covers 43.5 to 55.5.
 */
const wizard =
  sewn(
    'M12 56C14 22 36 -16 58 -48C68 -68 88 -80 108 -74C118 -70 116 -62 106 -60C96 -56 96 -44 100 -28C108 -4 124 24 126 56Z',
    violet,
    {
      print: starry([24, -76, 120, 56], yellow, 6, 27),
    },
  ) +
  stroke('M98 -40Q90 -34 80 -36', shade(violet, -0.3), 2.6) +
  sewn('M-8 61Q-8 48 24 44Q70 56 116 44Q148 48 148 61Q148 72 124 71Q70 78 16 71Q-8 72 -8 61Z', shade(violet, -0.08)) +
  sewn(band(37, 49, 24, 13), yellow) +
  charm('moon', 70, 50, 24);

/**
 * The ribbon shares the crown's foot at 60, and the brim, whose upper edge sags to 60 in the
 * middle, closes over both. The feather comes last, as it lies across ribbon and crown.
 */
const topHat =
  sewn('M18 60L12 -32Q12 -46 26 -46H114Q128 -46 128 -32L122 60Z', '#4B5A9E') +
  sewn('M17 38Q70 50 123 38L122 60H18Z', red) +
  sewn('M-10 62Q-10 52 8 52Q70 68 132 52Q150 52 150 62Q146 76 122 75H18Q-6 76 -10 62Z', '#3E4A8C') +
  shine('M24 -26V24', 5, 0.45) +
  sewn('M98 24C86 4 96 -18 112 -28C118 -8 116 12 102 28Z', lime) +
  stroke('M101 26Q104 4 110 -16', shade(lime, -0.3), 2.2);

/**
 * The band has to come before the brim: in the middle it reaches 54.5, while the brim begins at 53
 * and covers its lower edge. The crown really peaks at -17.5, not at the -40 passed in.
 */
const strawHat =
  sewn(dome(-40, 14, 50, 62), STRAW, { print: slants([0, -20, 180, 60], shade(STRAW, -0.14), 2, 9) }) +
  sewn(band(32, 48, 15, 13), red) +
  sewn('M-24 62C-24 46 10 44 22 46Q70 60 118 46C130 44 164 46 164 62C164 78 110 74 70 74S-24 78 -24 62Z', STRAW, {
    print: stroke('M-14 64C20 54 120 54 154 64M-2 69C40 62 100 62 142 69', shade(STRAW, -0.16), 2),
  }) +
  charm('cherries', 112, 32, 34);

/**
 * The white disc gets its outline by a replacement in its markup, which works only as long as
 * `disc` returns a `<circle`; otherwise the disc stays without one. The star and the feather
 * follow, so that neither is covered.
 */
const pirate =
  sewn(
    'M-24 52C-20 20 12 -14 34 -34C50 -50 90 -50 106 -34C128 -14 160 20 164 52C166 68 150 72 136 66C96 50 44 50 4 66C-10 72 -26 68 -24 52Z',
    '#4B5A9E',
    {
      print: stroke('M-24 60C-10 66 40 46 70 46S150 66 164 60', yellow, 9),
    },
  ) +
  disc(70, 10, 21, white).replace('<circle', `<circle stroke="${ink}" stroke-width="2.2"`) +
  charm('star', 70, 10, 30, red) +
  sewn('M112 -20C112 -44 134 -54 150 -50C158 -34 146 -10 122 -4Z', red) +
  stroke('M118 -10Q132 -28 146 -42', shade(red, -0.3), 2.2);

/**
 * The ribs are a print on the helmet, so the brim and the shield cover them. The shield ends at
 * 54, just above the brim, whose upper edge lies at 55 in the middle.
 */
const fireHat =
  sewn('M12 58C10 20 30 -22 70 -22S130 20 128 58Z', red, {
    print: stroke('M70 -24V60M38 -10Q26 20 28 60M102 -10Q114 20 112 60', shade(red, -0.22), 4),
  }) +
  sewn(
    'M-24 62C-20 46 4 46 16 48Q70 62 124 48C136 46 160 46 164 62C160 77 116 73 70 73S-20 77 -24 62Z',
    shade(red, -0.1),
  ) +
  sewn('M50 6H90V32Q90 48 70 54Q50 48 50 32Z', yellow) +
  charm('fire', 70, 27, 30);

/**
 * The band ends at 52 in the middle and the brim begins at 53, so the two sags, 12 and 26 over
 * different widths, belong together. The star goes on last because it spans that seam.
 */
const cowboy =
  sewn('M20 56C20 10 24 -24 46 -25C58 -25 62 -14 70 -14S82 -25 94 -25C116 -24 120 10 120 56Z', brown) +
  sewn(band(32, 46, 19, 12), '#7A4E34', { print: dots([19, 41, 122, 46], yellow, 2.2, 13) }) +
  sewn(
    'M-28 34C-22 22 -8 30 4 40Q70 66 136 40C148 30 162 22 168 34C166 62 130 75 70 75S-26 62 -28 34Z',
    shade(brown, 0.12),
  ) +
  charm('star', 70, 50, 24, yellow);

/**
 * Ears and paws are drawn before the hood, which hides where they are joined. The animal's own
 * face has to fit on the forehead, between the hood's top at -6 and its window, which begins at
 * 51. `both` mirrors the art, so an eye drawn at 50 appears again at 90 with its glint on the
 * opposite side.
 */
const bunny =
  both(
    sewn('M24 26C4 -4 6 -56 26 -56C46 -56 52 -8 50 16Z', white) +
      path('M28 14C16 -6 16 -42 26 -43C38 -42 42 -10 41 8Z', pink),
  ) +
  both(
    sewn('M-2 108C-12 122 -8 142 -2 152C4 162 20 160 22 148C24 134 18 120 20 108Z', white) +
      disc(8, 146, 5, pink) +
      disc(1, 137, 2.4, pink) +
      disc(8, 134, 2.4, pink) +
      disc(15, 138, 2.4, pink),
  ) +
  hood('M70 -6C124 -6 144 40 140 90C138 124 112 141 70 141S2 124 0 90C-4 40 16 -6 70 -6Z', white) +
  both(disc(50, 24, 4.4, ink) + disc(48.6, 22.6, 1.5, white) + oval(38, 32, 5, 3, pink)) +
  oval(70, 31, 4, 2.8, pink) +
  stroke('M65 36Q67.5 39 70 36Q72.5 39 75 36', ink, 2);

/**
 * The flowers overlap and the later one lies on top: the first reaches to 47, the second begins at
 * 43. Their rows mix numbers with a colour, hence the casts. The wire under the butterfly starts
 * at 96, -24, right on the edge of the crown.
 */
const garden =
  sewn(dome(-58, 14, 48, 60), '#A9DDF0', { print: dots([0, -30, 140, 60], white, 2.4, 12) }) +
  sewn(
    'M-32 60C-32 42 10 42 22 44Q70 58 118 44C130 42 172 42 172 60C172 76 120 74 70 74S-32 76 -32 60Z',
    shade(sky, 0.1),
  ) +
  charm('leaf', 14, 32, 30, undefined, -40) +
  charm('leaf', 128, 32, 30, undefined, 60) +
  [
    [30, 34, 17, pink],
    [62, 42, 19, white],
    [97, 38, 18, yellow],
    [118, 26, 13, violet],
  ]
    .map(
      ([x, y, r, color]) =>
        inked(blossom(x as number, y as number, r as number, color as string), 2) +
        blossom(x as number, y as number, r as number, color as string, color === yellow ? orange : yellow),
    )
    .join('') +
  stroke('M96 -24Q106 -40 104 -48', ink, 2) +
  charm('butterfly', 92, -52, 46);

/**
 * The spikes come first so that the hood swallows their bases: the middle one ends at -12, just
 * below the hood's top at -14. The nostrils are strokes a tenth long, which leaves little more
 * than a dot of the stroke's width.
 */
const dragon =
  sewn('M70 -48L86 -12H54ZM36 -38L58 -6L32 6ZM104 -38L108 6L82 -6ZM8 -14L36 8L14 24ZM132 -14L126 24L104 8Z', orange) +
  both(sewn('M2 66L-9 52L-8 80ZM-1 96L-10 88L-5 112Z', orange)) +
  hood(
    'M70 -14C128 -14 144 40 141 90C138 122 112 135 70 135S2 122 -1 90C-4 40 12 -14 70 -14Z',
    green,
    dots([0, 0, 140, 136], shade(green, 0.25), 3.4, 17),
  ) +
  both(inked(disc(42, 22, 12, white)) + disc(44, 24, 6, ink) + disc(42, 21, 2, white)) +
  stroke('M64 38h.1M76 38h.1', shade(green, -0.45), 4);

/**
 * The white band closes the puff: it starts at 38 in the middle and the puff ends at 40, so the
 * open lower edge and the ends of the folds need the band on top.
 */
const chef =
  sewn('M22 40C-20 34 -24 -24 16 -32C20 -66 60 -80 82 -62C108 -78 138 -58 132 -32C168 -20 160 34 118 40Z', white) +
  fold('M40 24Q34 6 38 -10M70 26V-2M100 24Q106 6 102 -10', grey, 3) +
  sewn('M9 30Q70 46 131 30L129 63Q70 78 11 63Z', white) +
  charm('carrot', 70, 54, 24);

/**
 * The brim runs from -64 to 204, far beyond the head's width, so whoever frames this picture has
 * to leave room. The beads take x from one list and y from the other by index, so the lists must
 * stay equally long. The positions mirror about 70; the colours simply alternate.
 */
const sombrero =
  sewn('M14 50C18 8 42 -43 70 -43S122 8 126 50Z', yellow, {
    print: waves([20, -18, 120, 10], red, 4, 40) + bands([20, 2, 120, 6], green, 5, 30),
  }) +
  sewn(
    'M-64 26C-58 10 -40 14 -24 26C10 48 40 46 70 46S130 48 164 26C180 14 198 10 204 26C208 58 150 75 70 75S-68 58 -64 26Z',
    red,
    {
      print:
        stroke('M-50 34C-20 70 40 64 70 64S160 70 190 34', yellow, 6) +
        stroke('M-58 22C-20 56 40 54 70 54S160 56 198 22', green, 4),
    },
  ) +
  [-44, -16, 18, 52, 88, 122, 156, 184]
    .map((x, i) => inked(disc(x, [56, 66, 70, 72, 72, 70, 66, 56][i], 3.6, i % 2 ? white : sky), 2))
    .join('');

/**
 * Built from the top down, so that a lower layer hides the foot of the one above: candles, upper
 * tier to 10, lower tier from 4, plate from 56. The middle candle and its flame stand 4 higher,
 * and that candle ends exactly on the tier's top at -40.
 */
const cake =
  [38, 70, 102]
    .map(
      (x, i) =>
        sewn(slab(x - 4, -66 + (i === 1 ? -4 : 0), 8, 30, 3), [sky, yellow, lime][i], {
          print: slants([x - 40, -80, x + 10, -30], white, 3, 8),
          depth: 2,
        }) +
        inked(
          path(
            `M${x} ${i === 1 ? -88 : -84}Q${x + 7} ${i === 1 ? -74 : -70} ${x} ${i === 1 ? -72 : -68}Q${x - 7} ${i === 1 ? -74 : -70} ${x} ${i === 1 ? -88 : -84}Z`,
            orange,
          ),
          2,
        ),
    )
    .join('') +
  sewn(slab(24, -40, 92, 50, 12), '#FFD9E6') +
  sewn(
    'M24 -28Q24 -40 36 -40H104Q116 -40 116 -28V-16Q110 -8 104 -16Q98 -24 92 -14Q86 -4 80 -14Q74 -24 66 -12Q58 -2 52 -12Q46 -22 40 -12Q32 -4 24 -14Z',
    red,
  ) +
  sewn(slab(6, 4, 128, 62, 16), cream, { print: dots([10, 40, 130, 60], [pink, teal, violet][0], 3, 15) }) +
  sewn(
    'M6 20Q6 4 22 4H118Q134 4 134 20V28Q126 38 118 28Q110 18 102 30Q94 42 84 30Q76 20 68 32Q58 44 48 32Q40 22 32 32Q22 42 14 32Q8 26 6 30Z',
    pink,
  ) +
  sewn('M-8 66Q-8 56 6 56H134Q148 56 148 66Q146 75 128 75H12Q-6 75 -8 66Z', white);

/**
 * The cone stands on its head, and its lattice is one set of slanting lines plus the same set
 * mirrored about x = 70. The scoop, from -12 down, covers the cone's opening at 8. Sprinkles are
 * 10 by 4 and are set back by 5 and 2, so that they turn about their own middle.
 */
const iceCream =
  sewn('M42 8L64 -78Q70 -86 76 -78L98 8Z', '#E9B070', {
    print:
      slants([0, -90, 220, 10], '#C98A4B', 2.4, 12) +
      `<g transform="translate(140 0) scale(-1 1)">${slants([0, -90, 220, 10], '#C98A4B', 2.4, 12)}</g>`,
  }) +
  sewn(
    'M4 52C4 6 30 -12 70 -12S136 6 136 52C144 56 142 70 130 68C124 78 110 76 104 68C96 76 82 76 76 68C68 78 52 76 46 68C38 76 24 76 18 68C4 72 -4 58 4 52Z',
    '#FFB9D2',
  ) +
  [
    [30, 28, 30, yellow],
    [52, 8, -30, sky],
    [84, 14, 50, lime],
    [108, 34, -40, violet],
    [60, 42, 70, white],
    [92, 48, 10, red],
    [30, 52, -60, teal],
  ]
    .map(
      ([x, y, turn, color]) =>
        `<g transform="rotate(${turn} ${x} ${y})">${box((x as number) - 5, (y as number) - 2, 10, 4, 2, color as string)}</g>`,
    )
    .join('') +
  shine('M20 40Q22 14 44 4', 5);

/**
 * The yellow horn follows the red and green ones and covers their inner edges. The bells sit on
 * the three tips, so their coordinates have to move with the horns. The collar comes last and
 * hides the feet of the horns at 60.
 */
const jester =
  sewn('M10 60C-2 20 -10 -4 -4 -24C4 -44 34 -30 54 -2L56 60Z', red) +
  sewn('M130 60C142 20 150 -4 144 -24C136 -44 106 -30 86 -2L84 60Z', green) +
  sewn('M26 60C30 16 44 -46 70 -62C96 -46 110 16 114 60Z', yellow) +
  [
    [0, -20],
    [140, -20],
    [70, -62],
  ]
    .map(
      ([x, y]) =>
        sewn(ellipse(x, y, 8.5), orange, { depth: 3 }) + stroke(`M${x - 4} ${y + 2}H${x + 4}`, shade(orange, -0.4), 2),
    )
    .join('') +
  sewn('M4 50L19 60L34 54L50 64L70 58L90 64L106 54L121 60L136 50V64Q70 84 4 64Z', violet);

/**
 * There is no separate window: the outline itself runs round an opening from 29 to 111 that is
 * open at the bottom. The doubled minus in the rivets' height adds up, so the outer ones sit
 * lower, at 57 against 56, as the brow band falls away to the sides.
 */
const knight =
  sewn('M66 -6C60 -30 84 -36 104 -24C118 -14 122 4 112 14C100 -6 84 -8 74 -2Z', red) +
  sewn(
    'M70 -8C112 -8 126 30 126 62V100Q126 107 118 107H111V78Q111 70 103 70H37Q29 70 29 78V107H22Q14 107 14 100V62C14 30 28 -8 70 -8Z',
    SILVER,
  ) +
  stroke('M70 -6V62', shade(SILVER, -0.3), 5) +
  sewn('M14 50Q70 36 126 50V68Q70 52 14 68Z', shade(SILVER, 0.25)) +
  [30, 50, 90, 110].map(x => disc(x, 55 - Math.abs(x - 70) * -0.05, 2.4, ink)).join('') +
  both(stroke('M20 84V96', shade(SILVER, -0.3), 3));

/**
 * The ears go first, so the hood overlaps them and they seem to grow out of it. The muzzle ends at
 * 42, clear of the window's top at 51.
 */
const bear =
  both(sewn(ellipse(22, 6, 22), brown) + disc(22, 7, 11, '#F0C49A')) +
  hood('M70 -12C126 -12 145 36 143 88C140 126 112 143 70 143S0 126 -3 88C-5 36 14 -12 70 -12Z', brown) +
  oval(70, 30, 17, 12, '#F0C49A') +
  oval(70, 25, 7, 5, ink) +
  stroke('M64 33Q67 37 70 33Q73 37 76 33', ink, 2.2) +
  both(disc(44, 18, 4.6, ink) + disc(42.6, 16.6, 1.5, white));

/**
 * The window is passed as an empty string on purpose of shape: a default replaces only undefined,
 * so this keeps out the round hole. The outline already leaves an arch from 28 to 112, open below.
 * The antlers come before the hood, the ears after it.
 */
const moose =
  both(
    sewn(
      'M36 6C20 8 14 -2 4 -8C-8 -4 -20 -16 -18 -30C-14 -34 -10 -30 -6 -26C-8 -38 -8 -50 0 -54C6 -52 6 -42 8 -34C10 -46 14 -58 22 -60C28 -56 24 -40 24 -30C30 -24 40 -12 46 0Z',
      '#E2B47F',
    ),
  ) +
  hood(
    'M70 -10C120 -10 138 30 138 66V88Q136 99 124 99Q112 98 112 86C112 70 94 62 70 62S28 70 28 86Q28 98 16 99Q4 98 2 88V66C2 30 20 -10 70 -10Z',
    '#A86B45',
    '',
    '',
  ) +
  both(sewn('M8 40C-8 34 -20 40 -20 48C-12 58 0 56 10 52Z', '#A86B45')) +
  inked(oval(70, 46, 24, 15, '#E2B47F')) +
  both(oval(60, 44, 3.6, 5, '#7A4E34')) +
  both(inked(disc(50, 20, 8, white), 2) + disc(51, 22, 4, ink));

/**
 * The bobble reaches down to -13.5 and the crown peaks at -16, so it is tucked in by a little. The
 * ear flaps start at 50, beneath the fur edge, which is drawn later to cover their tops.
 */
const ushanka =
  sewn(ellipse(70, -24, 10.5), white, { depth: 3 }) +
  sewn(dome(-40, 8, 56, 60), blue, { print: checks([0, -20, 140, 60], sky, 7, 20) }) +
  both(
    sewn('M-6 50C-14 66 -8 90 8 91C22 90 24 76 22 56Z', '#FFE9C9') +
      stroke('M2 66Q6 72 4 80M12 64Q14 70 12 78', '#E5C59B', 2.4),
  ) +
  sewn(
    'M-4 46C-12 30 2 22 14 26C22 14 38 18 44 24C54 14 74 16 80 24C90 14 106 16 112 26C126 20 150 28 144 46C150 60 134 66 124 60C116 70 100 68 94 62C84 72 64 70 58 62C48 70 32 70 26 60C12 66 -8 60 -4 46Z',
    '#FFE9C9',
  ) +
  stroke('M20 40Q24 46 22 50M48 36Q52 42 50 48M78 38Q82 44 80 50M110 40Q114 46 112 50', '#E5C59B', 2.6);

/**
 * The loops end at 62 and, mirrored, at 78. The knot, from 53 to 87, covers both ends and the gap
 * between them, so it has to follow the loops.
 */
const bow =
  both(
    sewn('M62 -18C40 -50 0 -68 -22 -60C-38 -50 -38 -2 -22 8C0 18 40 2 62 -18Z', pink, {
      print: dots([-40, -66, 70, 14], white, 5, 22),
    }) + fold('M56 -20Q34 -26 16 -24M54 -12Q36 -6 20 -8', pink, 3),
  ) +
  sewn(slab(53, -38, 34, 40, 14), shade(pink, -0.12)) +
  both(sewn('M52 0Q34 6 26 13H60L66 0Z', shade(pink, -0.06)));

/**
 * This hood brings its own window, larger than the default one; the empty print is there only to
 * reach that argument. The pane is 2 smaller all round, which keeps it within the rim, and its
 * opacity depends on `path` returning a `<path`. The panel at the bottom covers the window's lower
 * edge at 130.
 */
const space =
  hood(
    'M70 -12C122 -12 139 34 139 76C139 118 112 139 70 139S1 118 1 76C1 34 18 -12 70 -12Z',
    white,
    '',
    ellipse(70, 80, 54, 50),
  ) +
  path(ellipse(70, 80, 52, 48), sky).replace('<path', '<path opacity=".13"') +
  shine('M26 70Q30 44 52 36M24 84V86', 5, 0.85) +
  both(sewn(slab(0, 64, 12, 34, 5), red, { depth: 2 })) +
  sewn(slab(44, 126.5, 52, 13, 6), grey, { depth: 2 }) +
  disc(56, 133, 2.6, red) +
  disc(66, 133, 2.6, yellow) +
  disc(76, 133, 2.6, green) +
  charm('star', 70, 4, 20, red);

/**
 * Two holes, 21 to either side of the middle, joined to the mask's outline as one path so that the
 * wearer's eyes look through.
 */
const CATS_EYES = `${ellipse(49, 95, 13, 14)}${ellipse(91, 95, 13, 14)}`;
/**
 * A mask and not a hat: it reaches from 56 to 141. The ears are drawn first and their feet
 * disappear behind its upper edge, while nose, mouth and whiskers go on top.
 */
const cat =
  both(sewn('M18 76C12 60 14 46 20 42C30 44 42 52 48 62Z', orange) + path('M23 66Q21 56 24 51Q32 55 37 62Z', pink)) +
  sewn(`M70 56C106 56 127 76 127 102C127 128 104 141 70 141S13 128 13 102C13 76 34 56 70 56Z${CATS_EYES}`, orange, {
    print: stroke(
      'M70 56V72M56 58L59 70M84 58L81 70M12 104H24M14 114L26 112M128 104H116M126 114L114 112',
      shade(orange, -0.25),
      5,
    ),
  }) +
  oval(70, 122, 21, 14, cream) +
  path('M63 111Q70 107 77 111Q75 118 70 118.5Q65 118 63 111Z', ink) +
  stroke('M60 122Q65 129 70 122Q75 129 80 122', ink, 2.8) +
  stroke('M30 118L44 120M30 127L44 125M110 118L96 120M110 127L96 125', ink, 2);

/** Tufts all round the head but under the chin. */
const mane = (() => {
  const tufts = 16;
  // Degrees, clockwise on the screen because y points down: from the lower left over the top to
  // the lower right. The remaining 64 degrees, centred on straight down, are the gap under the
  // chin.
  const [from, to] = [122, 418];
  // Polar to picture coordinates about 70, 40. For 122 degrees and a radius of 83 this gives
  // roughly 26, 110.4, where the mane begins.
  const point = (degrees: number, r: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${round(70 + Math.cos(angle) * r)} ${round(40 + Math.sin(angle) * r)}`;
  };
  // 296 degrees over 16 tufts, so 18.5 for one.
  const step = (to - from) / tufts;
  const edge = Array.from({ length: tufts }, (_, i) => {
    const at = from + i * step;
    // A tuft starts at radius 83, swells to 95 at six tenths of its step and falls back to 83. It
    // must end where the next begins, since a segment names no start of its own; the last one ends
    // at exactly 418.
    return `Q${point(at + step * 0.1, 104)} ${point(at + step * 0.6, 95)}Q${point(at + step * 0.9, 92)} ${point(at + step, 83)}`;
  });
  // After the outer edge the path returns along the face, up one side, over the forehead at 46 and
  // down the other, to the point it started from. That leaves the face open instead of filling it.
  return `M${point(from, 83)}${edge.join('')}C118 122 122 106 122 92C122 60 98 46 70 46S18 60 18 92C18 106 22 122 ${point(from, 83)}Z`;
})();

/**
 * The forehead comes after the ears and covers their lower parts. Its lower edge meets the mane's
 * inner edge at 46 in the middle, so the two curves should be changed together.
 */
const lion =
  sewn(mane, '#D9772F') +
  stroke(
    'M70 -44V-20M28 -34L36 -14M112 -34L104 -14M-8 -2L10 10M148 -2L130 10M-20 44L0 44M160 44L140 44M-10 88L6 82M150 88L134 82',
    '#F7A64E',
    6,
  ) +
  both(sewn(ellipse(20, 6, 17), yellow) + disc(21, 8, 8, pink)) +
  sewn('M70 -12C112 -12 128 20 126 52C104 40 90 46 70 46S36 40 14 52C12 20 28 -12 70 -12Z', yellow) +
  both(disc(48, 16, 4.6, ink) + disc(46.5, 14.5, 1.5, white)) +
  path('M62 22Q70 18 78 22Q76 30 70 31Q64 30 62 22Z', ink) +
  stroke('M62 35Q66 39 70 34Q74 39 78 35', ink, 2.4);

/**
 * The pale rings are full discs of radius 25 about eye holes of radius 14, so they rely on the
 * print staying within the mask's shape; drawn on their own they would cover the eyes.
 */
const owl =
  both(sewn('M10 62C0 46 -4 30 2 21C18 24 34 34 44 50Z', violet)) +
  sewn(
    `M70 40C112 40 134 62 137 92C130 128 106 140 84 141L70 130L56 141C34 140 10 128 3 92C6 62 28 40 70 40Z${ellipse(49, 95, 14)}${ellipse(91, 95, 14)}`,
    violet,
    {
      print: `${both(disc(49, 95, 25, shade(violet, 0.5)))}${stroke('M70 46L64 58M70 46L76 58M52 48L50 60M88 48L90 60', shade(violet, -0.3), 4)}${dots([10, 112, 130, 140], shade(violet, 0.3), 3, 13)}`,
    },
  ) +
  sewn('M60 104Q70 98 80 104L72 124Q70 127 68 124Z', yellow, { depth: 3 });

/**
 * The crown peaks at -4, so the button at -2 sits right on it; changing the dome means moving the
 * button. The visor's upper edge is at 47 in the middle and hides the crown's foot.
 */
const baseball =
  sewn(dome(-26, 9.6, 62, 66), blue, {
    print: `${path('M42 70C42 -10 98 -10 98 70Z', white)}${stroke('M42 70C42 20 50 0 70 -6M98 70C98 20 90 0 70 -6', shade(blue, -0.25), 2)}`,
  }) +
  charm('rocket', 70, 28, 34) +
  sewn('M14 58Q70 36 126 58Q135 69 124 74Q70 60 16 74Q5 69 14 58Z', red) +
  stitches('M20 64Q70 46 120 64', white) +
  disc(70, -2, 3.4, red);

/**
 * The ear flaps come first, so that the white edge from 48 to 67 covers their tops as well as the
 * foot of the hat. The bobble is last and hides the tip.
 */
const gnome =
  both(sewn('M13 54C11 70 14 88 25 91C34 90 36 76 34 56Z', red)) +
  sewn('M12 60C14 20 34 -14 66 -34Q70 -36 74 -34C106 -14 126 20 128 60Z', red, {
    print: bands([0, 2, 140, 40], white, 6, 20) + waves([0, 14, 140, 18], green, 3, 30),
  }) +
  sewn(slab(12, 48, 116, 19, 9), white) +
  sewn(ellipse(70, -29, 8), white, { depth: 3 });

/**
 * The seeds mirror about x = 70, as in 30 and 110, and belong to the print, so the leaves lie over
 * them. The stalk precedes the leaves, which hide its foot at -18.
 */
const strawberry =
  sewn('M9 62C4 10 34 -18 70 -18S136 10 131 62Q70 86 9 62Z', red, {
    print: [
      [30, 20],
      [52, 30],
      [88, 30],
      [110, 20],
      [22, 46],
      [44, 54],
      [70, 50],
      [96, 54],
      [118, 46],
    ]
      .map(([x, y]) => oval(x, y, 2.4, 3.8, '#FFE08A'))
      .join(''),
  }) +
  stroke('M70 -18Q68 -30 76 -38', shade(green, -0.2), 6, LINE) +
  sewn(
    'M70 -24C80 -28 92 -22 106 -16C108 -4 100 2 92 0C90 10 82 12 76 6C72 14 66 14 62 6C56 12 48 10 48 0C38 2 32 -6 34 -16C48 -22 60 -28 70 -24Z',
    green,
  );

/**
 * The visor is last: it begins at 57 in the middle, where the blue band ends at 56, and covers the
 * band's lower corners at the sides.
 */
const captain =
  sewn('M-8 16C-34 -12 16 -29 70 -29S174 -12 148 16Q140 26 126 32H14Q0 26 -8 16Z', white) +
  sewn('M14 22Q70 34 126 22V50Q70 62 14 50Z', '#4B5A9E', { print: stroke('M14 46Q70 58 126 46', yellow, 5) }) +
  charm('ship', 70, 22, 34) +
  sewn('M16 50Q70 64 124 50Q128 64 112 68Q70 74 28 68Q12 64 16 50Z', ink);

/**
 * The stalk starts at -14, a little below the cloth's upper edge, and is drawn first so that it
 * seems to come out of the cloth. The darker band follows the lower edge and covers it.
 */
const beret =
  stroke('M76 -14Q78 -18 84 -19', red, 5, LINE) +
  sewn('M10 54C-20 46 -20 10 10 -4C44 -20 110 -18 138 0C162 16 160 42 130 54Q70 68 10 54Z', red) +
  fold('M20 42Q8 30 16 14M124 44Q140 32 134 18', red, 3) +
  sewn(band(44, 54, 12, 12), shade(red, -0.3), { depth: 2 }) +
  heart(104, 20, 17, yellow, 12);

/**
 * The horns go first and lose their roots behind the helmet. The rivets follow the sagging band:
 * 64 is half its width and 7 its sag in the middle, so the one at 20 sits at about 51.5 and the
 * one at 42 at about 53.9.
 */
const viking =
  both(
    sewn('M22 44C-10 48 -40 24 -44 -20C-46 -42 -34 -62 -30 -62C-26 -30 -8 -2 22 4Z', cream) +
      fold('M-8 40Q-2 24 2 6M-26 26Q-16 14 -12 2', '#C9A66B', 3),
  ) +
  sewn('M10 56C6 6 32 -22 70 -22S134 6 130 56Q70 70 10 56Z', SILVER) +
  sewn('M60 -24H80V62H60Z', '#D9A441') +
  sewn('M6 40Q70 54 134 40V56Q70 70 6 56Z', '#D9A441') +
  [20, 42, 98, 120].map(x => disc(x, 50 + (1 - Math.abs(x - 70) / 64) * 7, 3, cream)).join('') +
  disc(70, 6, 3, cream) +
  disc(70, 28, 3, cream);

/**
 * Both ends of the bow stop at 74, in the middle of the ear pads, which are painted over them. The
 * control points at -22 bring the top of the bow only to about 2.
 */
const headphones =
  stroke('M2 74C-6 -22 146 -22 138 74', violet, 11, LINE) +
  shine('M8 44C12 8 42 -4 66 -4', 3) +
  both(
    sewn(slab(-5, 58, 23, 33, 10), pink) +
      sewn(slab(11, 62, 10, 26, 5), '#5B4C8E', { depth: 2 }) +
      heart(3, 74, 10, white),
  );

/**
 * The eyes stand behind the hood, so it overlaps their lower rims. The spots are laid in two
 * strips, up to 30 and from 112, which leaves the front free for the mouth.
 */
const frog =
  both(inked(disc(36, 1, 18, green)) + disc(36, 1, 12.5, white) + disc(38, 2, 7, ink) + disc(35.5, -1, 2.4, white)) +
  hood(
    'M70 -4C118 -4 137 36 136 84C134 122 108 139 70 139S6 122 4 84C3 36 22 -4 70 -4Z',
    green,
    dots([0, 6, 30, 140], shade(green, 0.28), 4, 18) + dots([112, 6, 140, 140], shade(green, 0.28), 4, 18),
  ) +
  stroke('M46 26Q70 42 94 26', shade(green, -0.5), 3.2) +
  both(oval(38, 28, 6, 4, pink));

/**
 * The gems repeat the positions of three of the five points, set 2 lower so that they sit on the
 * tips; reshaping the outline means moving them too. The rows mix numbers and colours, hence the
 * casts.
 */
const crown =
  sewn(
    'M14 38L6 -20Q6 -26 11 -22L36 4L66 -40Q70 -44 74 -40L104 4L129 -22Q134 -26 134 -20L126 37Q70 52 14 37Z',
    yellow,
  ) +
  [
    [8, -22, sky],
    [70, -38, red],
    [132, -22, sky],
  ]
    .map(([x, y, color]) => sewn(ellipse(x as number, (y as number) + 2, 5), color as string, { depth: 2, line: 2 }))
    .join('') +
  stroke('M17 30Q70 44 123 30', shade(orange, 0.05), 4) +
  inked(path('M70 2L80 16L70 30L60 16Z', red), 2) +
  both(inked(oval(36, 20, 5, 6.5, teal), 2));

/** In the order of their ids. */
export const HAT_DRAWINGS: readonly string[] = [
  beanie,
  wizard,
  topHat,
  strawHat,
  pirate,
  fireHat,
  cowboy,
  bunny,
  garden,
  dragon,
  chef,
  sombrero,
  cake,
  iceCream,
  jester,
  knight,
  bear,
  moose,
  ushanka,
  bow,
  space,
  cat,
  lion,
  owl,
  baseball,
  gnome,
  strawberry,
  captain,
  beret,
  viking,
  headphones,
  frog,
  crown,
];

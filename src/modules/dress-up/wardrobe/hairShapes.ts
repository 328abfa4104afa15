/**
 * Puts hairstyles together as SVG text. Small functions give the markup of locks, strands and
 * ornaments, `layer` joins such parts and frames them, and the list at the end combines one or two
 * layers into a style. All of this happens once, when the module loads; only the hair colour is
 * filled in later, by a layer's `svg`. Parts are painted in the order in which they are passed, so
 * a strand or a ribbon has to follow the lock that it lies on. All coordinates are those of the
 * head's box, whatever the size of the layer.
 */
const BLACK = '#242020';
const INK = '#4A3F6F';
/** Stands for the chosen colour until a layer is drawn. */
const COLOR = 'HAIR';

/** Drawn in units of the head's box, which is 140 by 138; the layer stands in its middle. */
export interface HairLayer {
  /**
   * Spreads equally to both sides of x = 70, so the side that reaches farther decides it. The high
   * tail needs room up to x = 186, which is 116 from the middle, and so its layer is 232 wide.
   */
  width: number;
  height: number;
  /**
   * Counted from the top of the head's box; negative for hair that rises above it.
   */
  top: number;
  /**
   * Gives the whole picture in the given colour, or in black without one. Ribbons and outlines
   * keep their own colours.
   */
  svg: (color?: string) => string;
}

/**
 * A style may lack either layer. As a hat takes away the front, whatever should still be seen
 * below the hat belongs in the back.
 */
export interface HairShape {
  /** Over the forehead; hats hide it. */
  front?: HairLayer;
  /** Behind the body. */
  back?: HairLayer;
}

/**
 * The third number is the lower edge and not the height. `[134, -10, 92]` gives a height of 102
 * and the view box `3 -10 134 102`. The view box starts at the layer's own edges, so parts can be
 * drawn in the head's coordinates without being shifted.
 */
function layer(
  [width, top, bottom]: readonly [width: number, top: number, bottom: number],
  ...parts: string[]
): HairLayer {
  const height = bottom - top;
  const frame = `width="${width}" height="${height}" viewBox="${70 - width / 2} ${top} ${width} ${height}"`;
  const art = `<svg xmlns="http://www.w3.org/2000/svg" ${frame} fill="none">${parts.join('')}</svg>`;
  // The text is made once and kept; a call only swaps the placeholder. It must be `replaceAll`,
  // since each lock in the hair's colour contains the placeholder once. For the same reason no
  // other part of the markup may contain that word.
  return { width, height, top, svg: (color = BLACK) => art.replaceAll(COLOR, color) };
}

/** A lock with the line of everything in this game round it. */
const lock = (d: string, fill = COLOR) =>
  `<path d="${d}" fill="${INK}" stroke="${INK}" stroke-width="5.2" stroke-linejoin="round"/><path d="${d}" fill="${fill}"/>`;
/**
 * Several strands fit into one text, each beginning with its own M. They are half transparent, so
 * they look right on any hair colour.
 */
const hairs = (d: string) =>
  `<path d="${d}" stroke="${INK}" stroke-opacity=".5" stroke-width="2.4" stroke-linecap="round"/>`;
const gloss = (d: string) =>
  `<path d="${d}" stroke="#fff" stroke-opacity=".28" stroke-width="5" stroke-linecap="round"/>`;
/**
 * Mirrors about the middle of the head by x → 140 - x: what is drawn at 8 appears at 132.
 */
const flip = (art: string) => `<g transform="translate(140 0) scale(-1 1)">${art}</g>`;
/**
 * Expects the art of one side only. Where the two halves meet, the mirrored one lies on top.
 */
const both = (art: string) => art + flip(art);

/**
 * A circle as path data, so that many of them can share one path. It starts at the leftmost point
 * and goes round in two half circles: `bead(8, 62, 6)` starts at 2, moves 12 to the right and 12
 * back. All circles run in the same direction, so overlapping ones add up and leave no holes.
 */
const bead = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
/**
 * As a single path in `lock`, the circles become one cloud with a line only round the whole. A
 * `lock` for each circle would show the lines between them.
 */
const beads = (list: readonly (readonly [number, number, number])[]) => list.map(([x, y, r]) => bead(x, y, r)).join('');

/**
 * This and the next three are given to `lock` in place of the placeholder, so these pieces stay
 * the same whatever hair colour is chosen.
 */
const RED = '#FB6467';
const YELLOW = '#FFCF3F';
const TEAL = '#35C2B5';
const PINK = '#FF92BE';

/** From ear to ear over the top, a little wider than the cap beneath. */
const TOP = 'M10 80C2 28 30 -5 70 -5S138 28 130 80';
/**
 * `TOP` ends at the right ear, at (130, 80), and is still open. What is added must lead along the
 * hairline back to (10, 80). Here it rises to a point at (70, 26), where the line of the parting
 * starts.
 */
const parted = lock(`${TOP}C126 58 100 44 70 26C40 44 14 58 10 80Z`) + hairs('M70 26V6');
/**
 * The same outer edge, but the hairline is a smooth arch that reaches up to y = 37.
 */
const sleek = lock(`${TOP}C126 54 104 37 70 37S14 54 10 80Z`);
const shine = gloss('M30 28Q42 10 62 6');

/** Three strands, again and again. */
const braid = (x: number, from: number, count: number, tie: string) => {
  // The knots are 15 apart but 18 long, so neighbours overlap. They are turned round after being
  // made, so that the lowest is painted first and each knot covers the top of the one below.
  const knots = Array.from({ length: count }, (_, i) => {
    const y = from + i * 15;
    return lock(
      `M${x - 10} ${y}Q${x} ${y - 8} ${x + 10} ${y}Q${x + 11} ${y + 12} ${x} ${y + 18}Q${x - 11} ${y + 12} ${x - 10} ${y}Z`,
    );
  }).reverse();
  // With `from` 88 and `count` 5 the knots start at 88, 103, 118, 133 and 148, and the end is at
  // 163.
  const end = from + count * 15;
  // The loose tip comes first and the tie last: the tie hides the place where the tip and the
  // lowest knot meet, as that knot reaches 3 below `end`.
  return `${lock(`M${x - 5} ${end}H${x + 5}L${x + 8} ${end + 15}Q${x} ${end + 20} ${x - 8} ${end + 15}Z`)}${knots.join('')}${lock(`M${x - 7} ${end - 1}H${x + 7}V${end + 5}H${x - 7}Z`, tie)}`;
};

/** A thin one that hangs from under the cap. */
const plait = (x: number, from: number, to: number) => {
  // The number of slanting lines follows from the length: from 51.1 to 164 there is room for 7.
  // Rounding down keeps the last one at or above `to - 10`, clear of the tie that starts at `to -
  // 8`. A plait that is too short simply gets none.
  const strands = Array.from(
    { length: Math.floor((to - from - 14) / 13) },
    (_, i) => `M${x - 5} ${from + 12 + i * 13}l10 5`,
  );
  // The round ends reach 8 beyond `from` and `to`, and the outline 2.6 more. A plait that ends at
  // 168 thus needs a layer down to at least 178.6.
  return (
    lock(`M${x - 8} ${from}a8 8 0 0 1 16 0V${to}a8 8 0 0 1 -16 0Z`) +
    hairs(strands.join('')) +
    lock(`M${x - 8} ${to - 8}h16v6h-16Z`, YELLOW)
  );
};

/** A lock that winds about itself. */
const ringlet = (x: number, from: number, turns: number) =>
  Array.from({ length: turns }, (_, i) => {
    const y = from + i * 19;
    // Each turn is narrower by 1, so the lock tapers: five turns have the sizes 15, 14, 13, 12 and
    // 11. The number of turns must stay well below 15, where nothing would be left.
    const r = 15 - i;
    // Turns overlap as the knots of a braid do, and are reversed for the same reason.
    return lock(
      `M${x - r} ${y + 3}Q${x - r + 2} ${y - 8} ${x + 2} ${y - 6}Q${x + r + 2} ${y - 4} ${x + r} ${y + 9}Q${x + r - 2} ${y + 20} ${x - 3} ${y + 18}Q${x - r - 2} ${y + 16} ${x - r} ${y + 3}Z`,
    );
  })
    .reverse()
    .join('');

/**
 * Five petals sit 8 from the middle, 72 degrees apart, the first straight above. For a flower at
 * (108, 18) the first two are at (108, 10) and (116, 16). Neighbours overlap and share one
 * outline. The yellow heart comes last and, with its radius of 4.6, covers the gap of about 2.5
 * that the petals leave in the middle.
 */
const flower = (x: number, y: number, color: string) =>
  `${lock(beads([0, 72, 144, 216, 288].map(turn => [Math.round(x + Math.sin((turn * Math.PI) / 180) * 8), Math.round(y - Math.cos((turn * Math.PI) / 180) * 8), 5.5])), color)}<path d="${bead(x, y, 4.6)}" fill="${YELLOW}"/>`;

/** Behind a hat only those at the sides are seen. */
const CURLS = {
  back: [
    [70, 74, 58],
    [136, 68, 20],
    [134, 90, 18],
    [122, 108, 16],
    [4, 68, 20],
    [6, 90, 18],
    [18, 108, 16],
  ],
  top: [
    [8, 44, 20],
    [18, 12, 22],
    [44, -8, 22],
    [76, -12, 20],
    [106, -4, 21],
    [126, 18, 20],
    [134, 44, 19],
  ],
  front: [
    [22, 46, 17],
    [38, 26, 18],
    [60, 16, 18],
    [84, 16, 18],
    [104, 28, 17],
    [118, 48, 16],
    [50, 36, 13],
    [74, 34, 14],
    [94, 40, 12],
  ],
} as const;

/** In the order of their ids. */
export const HAIR_SHAPES: readonly HairShape[] = [
  // Combed to one side
  {
    front: layer(
      [134, -10, 92],
      lock(`${TOP}Q126 66 118 58C104 58 92 50 86 36C70 58 40 66 22 62Q14 68 10 80Z`),
      shine,
      hairs('M86 36Q84 22 74 12'),
    ),
  },
  // Hedgehog
  {
    front: layer(
      [150, -32, 92],
      lock(
        'M10 82L2 62L10 56L-1 38L12 32L6 10L24 12L24 -10L42 -2L50 -26L66 -10L82 -27L92 -3L112 -13L114 9L133 6L128 30L141 36L130 54L138 62L130 82Q126 66 118 56L106 66L96 50L84 64L72 46L58 64L46 50L34 66L22 56Q14 66 10 82Z',
      ),
      gloss('M34 24Q42 12 54 8'),
    ),
  },
  // A cloud of curls
  {
    back: layer([184, 12, 136], lock(beads(CURLS.back))),
    front: layer(
      [180, -40, 84],
      lock(beads(CURLS.top)),
      lock(beads(CURLS.front)),
      hairs('M32 24Q40 18 46 26M66 12Q76 8 80 18M98 28Q108 24 110 34'),
    ),
  },
  // Chin-long with a straight fringe
  {
    back: layer(
      [156, 40, 142],
      lock('M20 46H120C132 54 135 68 136 84L138 122Q136 138 120 136H20Q4 138 2 122L4 84C5 68 8 54 20 46Z'),
    ),
    front: layer(
      [144, -10, 128],
      lock(
        'M8 118C0 30 24 -5 70 -5S140 30 132 118Q122 124 116 116C120 96 118 82 114 70H26C22 82 20 96 24 116Q18 124 8 118Z',
      ),
      hairs('M50 70V54M70 70V50M90 70V54'),
      shine,
    ),
  },
  // Long and smooth
  {
    back: layer(
      [168, 38, 212],
      lock('M20 46H120C130 52 133 60 135 74L148 190Q150 206 134 206H6Q-10 206 -8 190L5 74C7 60 10 52 20 46Z'),
      hairs('M12 150V196M30 160V198M110 160V198M128 150V196'),
    ),
    front: layer(
      [140, -10, 112],
      lock('M8 104C0 28 28 -5 70 -5S140 28 132 104Q122 104 122 88C120 62 96 50 74 22C56 50 22 58 18 88Q18 104 8 104Z'),
      shine,
    ),
  },
  // Two tails
  {
    back: layer(
      [226, 22, 156],
      both(
        lock('M22 52C-2 22 -36 34 -38 70C-40 106 -26 134 -8 150C-8 124 8 104 22 78Z') +
          hairs('M-24 70Q-24 100 -14 122M-8 62Q-12 84 -6 102'),
      ),
    ),
    front: layer([152, -10, 92], parted, shine, both(lock(bead(8, 62, 6), RED))),
  },
  // Two buns
  {
    back: layer([160, -38, 30], both(lock(bead(20, -6, 25)) + hairs('M8 -10Q16 -24 30 -16Q36 -4 24 2Q14 4 14 -6'))),
    front: layer([134, -10, 92], parted, shine, both(lock('M26 13Q34 2 46 -1L49 6Q38 10 32 18Z', TEAL))),
  },
  // A tail high up
  {
    back: layer(
      [232, -58, 118],
      lock(
        'M62 2C50 -36 84 -58 122 -50C166 -40 186 0 178 44C174 76 160 100 142 112C148 76 140 46 118 26C104 14 84 14 74 12Z',
      ),
      hairs('M120 -30Q160 -14 160 36M100 -24Q144 -4 152 60'),
    ),
    front: layer(
      [134, -14, 92],
      sleek,
      hairs('M40 46Q50 20 66 6M100 46Q90 20 74 6M70 36V8'),
      lock('M54 -8Q70 -14 86 -8L84 3Q70 -2 56 3Z', PINK),
    ),
  },
  // Mohawk
  {
    front: layer(
      [92, -62, 56],
      lock(
        'M46 44L36 18L46 16L30 -6L46 -8L36 -34L54 -30L58 -56L74 -38L92 -52L92 -26L108 -28L98 -6L110 -2L96 16L104 20L94 44Q70 54 46 44Z',
      ),
      hairs('M58 28L54 8M70 30V-8M82 28L86 8'),
    ),
  },
  // Braids over the shoulders
  {
    front: layer(
      [160, -10, 186],
      both(braid(7, 88, 5, RED)),
      lock(
        `${TOP}C132 96 122 98 121 88C120 62 104 68 92 66Q82 64 70 50Q58 64 48 66C36 68 20 62 19 88C18 98 8 96 10 80Z`,
      ),
      shine,
    ),
  },
  // Long waves
  {
    back: layer(
      [188, 38, 196],
      lock(
        'M18 46H122C128 48 130 50 132 54C148 70 130 86 146 102C160 118 140 132 154 150C164 168 150 192 128 188C104 194 36 194 12 188C-10 192 -24 168 -14 150C0 132 -20 118 -6 102C10 86 -8 70 8 54C10 50 12 48 18 46Z',
      ),
      hairs('M4 128Q12 146 2 168M24 140Q32 158 24 180M136 128Q128 146 138 168M116 140Q108 158 116 180'),
    ),
    front: layer(
      [142, -10, 110],
      lock(
        'M8 98C-4 70 6 44 14 30C26 4 48 -5 72 -5C116 -5 138 34 131 70C138 84 134 98 126 104C118 98 124 86 118 76C108 66 100 58 92 30C74 58 42 54 26 66C14 76 24 88 16 102Z',
      ),
      shine,
    ),
  },
  // A bowl
  {
    front: layer(
      [146, -12, 96],
      lock('M2 78C-4 22 28 -7 70 -7S144 22 138 78Q140 90 128 88Q100 66 70 66T12 88Q0 90 2 78Z'),
      hairs('M70 66V52M46 68L44 54M94 68L96 54'),
      gloss('M24 34Q40 12 64 8'),
    ),
  },
  // Just out of bed
  {
    front: layer(
      [156, -34, 94],
      lock(
        'M10 82Q-2 74 0 60Q6 60 8 52Q-6 40 2 26Q10 30 16 22Q10 4 26 -6Q32 4 42 0Q46 -22 68 -28Q66 -14 78 -10Q94 -24 112 -16Q104 -6 112 4Q130 0 138 16Q128 20 132 32Q146 42 140 58Q134 58 132 66Q134 78 130 82Q126 64 114 54Q108 64 98 64Q96 52 88 46Q80 62 64 62Q64 52 58 46Q48 64 30 66Q30 58 26 54Q14 64 10 82Z',
      ),
      gloss('M32 26Q44 12 60 10'),
    ),
  },
  // Two pompoms
  {
    back: layer(
      [208, -46, 54],
      both(
        lock(
          beads([
            [8, 4, 26],
            [-8, -12, 13],
            [10, -24, 14],
            [28, -14, 13],
            [-16, 8, 12],
            [-8, 26, 13],
            [12, 32, 12],
          ]),
        ) + hairs('M-6 0Q2 -10 10 -2M8 14Q16 8 20 16'),
      ),
    ),
    front: layer(
      [134, -10, 92],
      sleek,
      hairs('M70 36V-4M40 44Q34 30 26 24M100 44Q106 30 114 24'),
      both(lock('M13 32Q18 18 30 10L35 17Q24 26 20 37Z', YELLOW)),
    ),
  },
  // A knot on top
  {
    back: layer([64, -50, 14], lock(bead(70, -20, 24)), hairs('M58 -26Q68 -40 82 -30Q86 -16 72 -12Q62 -12 62 -20')),
    front: layer(
      [134, -12, 92],
      lock(`${TOP}C124 60 112 50 98 44Q84 42 70 42T42 44C28 50 16 60 10 80Z`),
      hairs('M44 40Q52 16 66 4M96 40Q88 16 74 4'),
      lock('M52 -5Q70 -11 88 -5L86 4Q70 -1 54 4Z', TEAL),
    ),
  },
  // Many thin plaits
  {
    back: layer(
      [168, 40, 182],
      both(
        [
          [63, 164],
          [48, 168],
          [33, 164],
          [18, 156],
          [4, 142],
        ]
          .map(([x, end]) => plait(x, 70 - x * 0.3, end))
          .reverse()
          .join(''),
      ),
    ),
    front: layer(
      [134, -10, 92],
      lock(`${TOP}C126 54 104 37 70 37S14 54 10 80Z`),
      hairs('M70 36V-2M52 40Q50 18 58 2M88 40Q90 18 82 2M34 48Q30 28 40 12M106 48Q110 28 100 12'),
    ),
  },
  // A wave above the forehead
  {
    front: layer(
      [144, -38, 92],
      lock(
        'M10 82C4 60 6 40 14 28C4 8 20 -14 44 -22C76 -38 124 -34 134 -8C140 8 132 20 124 26C134 42 136 60 130 82C126 62 118 50 106 42C84 52 44 50 30 42C20 52 14 64 10 82Z',
      ),
      hairs('M34 34C26 8 60 -10 92 -8M52 38C50 20 76 8 104 12'),
      gloss('M34 -2Q48 -16 68 -20'),
    ),
  },
  // Corkscrews
  {
    back: layer([190, 40, 172], both(ringlet(20, 62, 5) + ringlet(-5, 56, 4))),
    front: layer(
      [140, -18, 92],
      lock(
        `${TOP}C128 66 120 58 112 56Q104 70 92 62Q84 70 74 62Q64 72 54 62Q42 70 34 60Q28 64 24 56C18 60 12 68 10 80Z`,
      ),
      shine,
      lock('M68 -4C54 -16 40 -12 38 -4C38 6 52 8 68 2ZM72 -4C86 -16 100 -12 102 -4C102 6 88 8 72 2Z', RED),
      lock(bead(70, -1, 5), RED),
    ),
  },
  // As long as a mermaid's
  {
    back: layer(
      [204, 38, 246],
      lock(
        'M18 46H122C128 48 131 51 134 56C156 84 142 112 156 140C172 172 158 200 166 222C150 240 130 226 120 236C100 244 88 226 70 238C52 226 40 244 20 236C10 226 -10 240 -26 222C-18 200 -32 172 -16 140C-2 112 -16 84 6 56C9 51 12 48 18 46Z',
      ),
      hairs(
        'M0 150Q-10 180 -4 210M22 170Q14 196 22 222M140 150Q150 180 144 210M118 170Q126 196 118 222M48 200V222M92 200V222',
      ),
    ),
    front: layer(
      [142, -14, 112],
      lock('M8 104C0 28 28 -5 70 -5S140 28 132 104Q122 104 122 88C118 64 108 56 98 30C76 58 22 52 18 88Q18 104 8 104Z'),
      shine,
      flower(108, 18, PINK),
    ),
  },
  // A flame
  {
    front: layer(
      [138, -92, 92],
      lock(
        'M10 82C0 46 10 26 16 8C10 0 12 -10 18 -18C24 -8 30 -8 32 -14C30 -40 52 -52 56 -86C74 -72 76 -56 74 -44C82 -46 86 -56 84 -66C102 -50 110 -30 106 -12C112 -12 116 -18 116 -26C128 -10 128 2 124 12C132 28 138 48 130 82C126 60 106 40 70 40S14 60 10 82Z',
      ),
      hairs('M70 28C56 4 72 -10 66 -44M44 32C36 14 46 4 46 -12M96 32C104 14 96 4 96 -14'),
    ),
  },
];

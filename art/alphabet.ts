import { box, disc, inked, oval, path, round, stroke } from './ink';
import { drawMotif } from './motifs';
import { PALETTE, shade } from './style';

const { red, orange, yellow, green, sky, violet, brown, white, night, grey } = PALETTE;

const ink = () =>
  inked(
    path('M34 30H66V40Q88 46 88 66V84Q88 94 78 94H22Q12 94 12 84V66Q12 46 34 40Z', shade(sky, 0.45)) +
      box(30, 12, 40, 20, 6, grey),
  ) +
  path('M17 66Q34 58 50 66T83 66V83Q83 89 77 89H23Q17 89 17 83Z', night) +
  path('M20 60Q24 50 34 47Q26 54 25 62Z', white) +
  box(34, 16, 32, 5, 2.5, shade(grey, 0.6));

const jug = () =>
  stroke('M74 36Q96 34 92 58Q88 78 72 78', sky, 8, 4) +
  inked(path('M16 12Q26 18 36 14H74Q70 26 76 40Q84 66 74 94H26Q16 66 24 42Q30 28 16 12Z', shade(sky, 0.4))) +
  path('M26 46H74Q80 68 71 89H29Q20 68 26 46Z', yellow) +
  oval(50, 46, 24, 5, shade(yellow, 0.45)) +
  stroke('M33 58Q29 70 34 82', shade(yellow, 0.7), 5);

const walnut = () =>
  inked(path('M50 8Q90 12 92 54Q90 92 50 94Q10 92 8 54Q10 12 50 8Z', shade(brown, 0.18))) +
  stroke('M50 10Q44 50 50 92', shade(brown, -0.35), 5) +
  stroke(
    'M34 22Q16 34 26 48T22 74M38 38Q30 54 38 62T34 84M66 22Q84 34 74 48T78 74M62 38Q70 54 62 62T66 84',
    shade(brown, -0.14),
    4.5,
  );

const igloo = () =>
  inked(`${path('M6 88C6 36 30 14 52 14S96 36 96 88Z', white)}${path('M2 88V74Q2 52 22 52T42 74V88Z', white)}`) +
  stroke('M20 46H86M47 66H92M52 18V45M34 25V45M72 25V45M62 48V64M80 48V64M54 68V84M74 68V84', shade(sky, 0.35), 4) +
  path('M11 86V74Q11 61 22 61T33 74V86Z', night);

const xylophone = () =>
  [red, orange, yellow, green, sky, violet]
    .map((color, i) => {
      const height = 76 - i * 7;
      return (
        inked(box(5 + i * 15.5, 54 - height / 2, 12.5, height, 5, color), 3) + disc(11.2 + i * 15.5, 54, 2.2, white)
      );
    })
    .join('') +
  stroke('M32 2L64 36', brown, 4, 2.5) +
  inked(disc(66, 38, 7, white), 3);

const zipper = () => {
  const teeth = (side: number) =>
    Array.from({ length: 6 }, (_, i) => {
      const open = Math.max(0, 3 - i) * 7;
      return box(round(50 + side * (open + 3) - 5), 8 + i * 14 + (side > 0 ? 6 : 0), 10, 7, 2.5, yellow);
    }).join('');
  return (
    inked(path('M4 6H26L46 54V94H14Q4 94 4 84ZM96 6H74L54 54V94H86Q96 94 96 84Z', red)) +
    inked(teeth(-1) + teeth(1), 2) +
    inked(`${box(39, 46, 22, 18, 7, grey)}${box(44, 60, 12, 30, 6, grey)}`, 3) +
    disc(50, 82, 2.6, shade(grey, -0.5))
  );
};

/** The big bird of the pampas. */
const rhea = () =>
  stroke('M44 70L40 92H50M62 70L64 92H74', orange, 4.5, 3) +
  stroke('M34 52Q18 34 26 16', shade(grey, 0.35), 8, 4) +
  inked(
    `${path('M24 58Q30 38 58 40Q86 40 94 62Q82 60 80 66Q72 78 50 78Q26 78 24 58Z', shade(brown, 0.3))}${disc(27, 15, 10, shade(grey, 0.35))}${path('M19 12L4 18L19 22Z', orange)}`,
  ) +
  path('M44 54Q64 44 82 60Q70 60 68 66Q56 70 44 54Z', shade(brown, 0.02)) +
  disc(25, 13, 2.8, PALETTE.ink);

const up = () => drawMotif('arrow', { color: green, rotate: -90 });

/** Things for letters that our collection of drawings lacks, each in a box of 100. */
export const ALPHABET: Readonly<Record<string, () => string>> = {
  igloo,
  ink,
  jug,
  rhea,
  up,
  walnut,
  xylophone,
  zipper,
};

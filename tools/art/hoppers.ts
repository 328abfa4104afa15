/** Four friends who go from number to number, each whole and in a box of 100, standing on its lower edge. */
import { at, disc, inked, oval, path, round, stroke } from '../../art/ink';
import { PALETTE, shade } from '../../art/style';

/**
 * Draws four animals and the four round things they hop on, all as SVG strings made when the
 * module loads. Small helpers place shapes by a side of -1 or 1, or by an angle, so that halves
 * and rings come out even. Each drawing is a sum of strings in painting order, from the back to
 * the front. HOPS pairs an animal with its target, and it has to stay last because the drawing
 * functions kept in constants must exist before it calls them.
 */
const { ink, white, cream, pink, yellow } = PALETTE;
const LINE = 3;

const turned = (art: string, degrees: number, x: number, y: number): string =>
  `<g transform="rotate(${degrees} ${x} ${y})">${art}</g>`;

/** Big dark eyes that shine, pink cheeks and a smile, about the middle x, y. */
function face(x: number, y: number, gap: number, size = 1): string {
  // The highlights aren't mirrored with the side, so the light falls on both eyes from the same
  // direction.
  const eye = (side: number) =>
    oval(x + side * gap, y, 4.6 * size, 5.6 * size, ink) +
    disc(x + side * gap - 1.5 * size, y - 2.3 * size, 1.9 * size, white) +
    disc(x + side * gap + 1.7 * size, y + 2 * size, 0.9 * size, white);
  const cheek = (side: number) => oval(x + side * (gap + 6.5 * size), y + 8 * size, 4 * size, 2.7 * size, pink);
  // Cheeks go first, so that an eye lies over a cheek where they touch.
  return cheek(-1) + cheek(1) + eye(-1) + eye(1);
}

/**
 * The curve dips half as far as its control point: a smile of width 5 goes down by 2.75.
 */
const smile = (x: number, y: number, width: number): string =>
  stroke(`M${x - width} ${y}Q${x} ${y + width * 1.1} ${x + width} ${y}`, ink, 2.4);

function drawBee(): string {
  const wing = (degrees: number) => turned(oval(37, 24, 12, 21, '#E4F4FF'), degrees, 40, 44);
  const body = oval(40, 66, 31, 24, yellow);
  // The bee looks to the right, so the sting is at the left and the head covers the front of the
  // body. The stripes follow the body's edge and come after its outline. The brow is a path
  // without a fill, and the replacement gives it a stroke with round ends.
  return (
    inked(path('M14 62L1 68L14 76Z', ink), 2) +
    inked(wing(-24) + wing(18), LINE) +
    inked(body, LINE) +
    path('M24 46Q15 66 25 86Q30 89 35 89.6Q25 66 35 42.4Q29 43 24 46Z', ink) +
    path('M44 42.2Q34 66 45 89.8Q51 89 55 87Q46 66 55 45Q50 42.6 44 42.2Z', ink) +
    stroke('M62 30Q60 16 68 12M76 31Q82 18 90 20', ink, 3) +
    disc(69, 11, 4, ink) +
    disc(91, 21, 4, ink) +
    inked(disc(71, 52, 24, yellow), LINE) +
    path('M53 42Q60 32 70 31', 'none').replace(
      '/>',
      ` stroke="${shade(yellow, 0.6)}" stroke-width="4" stroke-linecap="round"/>`,
    ) +
    face(73, 51, 9) +
    smile(73, 60, 5)
  );
}

function drawRabbit(): string {
  const fur = '#F7F3FB';
  // The ear leans outwards about a point near its root. It is painted before the head, which hides
  // the root.
  const ear = (side: number) =>
    turned(
      inked(oval(50 + side * 13, 20, 8.5, 20, fur), LINE) + oval(50 + side * 13, 22, 4.2, 13, pink),
      side * 9,
      50 + side * 11,
      40,
    );
  // The two small smiles meet at x = 50, since 46.5 + 3.5 = 53.5 - 3.5, and form the mouth under
  // the nose. The paws come last, in front of the belly.
  return (
    inked(disc(76, 82, 8, white), LINE) +
    inked(oval(50, 78, 23, 18, fur), LINE) +
    ear(-1) +
    ear(1) +
    oval(50, 82, 14, 12, white) +
    inked(oval(35, 94, 11, 5, fur) + oval(65, 94, 11, 5, fur), LINE) +
    inked(oval(50, 52, 27, 21, fur), LINE) +
    face(50, 50, 12) +
    path('M46 56Q50 53.5 54 56Q53 60 50 60Q47 60 46 56Z', shade(pink, -0.25)) +
    smile(46.5, 61, 3.5) +
    smile(53.5, 61, 3.5) +
    inked(oval(42, 77, 5, 7, fur) + oval(58, 77, 5, 7, fur), LINE)
  );
}

function drawFrog(): string {
  const skin = '#63C95B';
  const dark = shade(skin, -0.16);
  const leg = (side: number) => oval(50 + side * 28, 80, 15, 14, dark) + oval(50 + side * 32, 94, 15, 5, skin);
  // The pupil sits one unit closer to the middle than the eyeball, so both eyes look slightly
  // inwards.
  const eye = (side: number) =>
    inked(disc(50 + side * 17, 28, 12.5, skin), LINE) +
    disc(50 + side * 17, 28, 9, white) +
    oval(50 + side * 16, 29, 5, 6, ink) +
    disc(50 + side * 16 - 2, 26.5, 1.9, white);
  // The eyes stand on top of the head, so the frog doesn't use the common face. The plain oval
  // after them covers the lower inner part of their outlines and lets them grow out of the head.
  // It must come before the nostrils and the mouth.
  return (
    inked(leg(-1) + leg(1), LINE) +
    inked(oval(50, 76, 25, 20, skin), LINE) +
    oval(50, 80, 17, 15, '#E6F7B8') +
    inked(oval(43, 94, 7, 4.5, skin) + oval(57, 94, 7, 4.5, skin), LINE) +
    inked(oval(50, 48, 35, 22, skin), LINE) +
    eye(-1) +
    eye(1) +
    oval(50, 45, 21, 12, skin) +
    oval(25, 53, 5, 3.4, pink) +
    oval(75, 53, 5, 3.4, pink) +
    disc(46.5, 44, 1.3, dark) +
    disc(53.5, 44, 1.3, dark) +
    stroke('M33 53Q50 67 67 53', ink, 2.6)
  );
}

function drawSquirrel(): string {
  const fur = '#E58A4A';
  const dark = shade(fur, -0.16);
  const ear = (side: number) =>
    inked(path(`M${50 + side * 8} 28L${50 + side * 22} 9Q${50 + side * 27} 22 ${50 + side * 24} 34Z`, fur), LINE) +
    path(`M${50 + side * 14} 26L${50 + side * 20.5} 17Q${50 + side * 22} 25 ${50 + side * 20} 31Z`, pink);
  const tail = 'M62 92Q98 94 97 58Q96 24 74 28Q62 32 70 44Q82 48 76 64Q70 76 58 78Z';
  // The tail makes the drawing reach from about 21 to 97, so it is moved 8 to the left to bring
  // its middle close to 50. The ears are built about x = 50 and shifted by 2, because the head's
  // middle is at 48.
  return `<g transform="translate(-8 0)">${
    inked(path(tail, dark), LINE) +
    stroke('M78 36Q90 42 88 60Q86 78 72 84', shade(dark, 0.3), 5) +
    inked(oval(48, 76, 22, 20, fur), LINE) +
    oval(48, 80, 14, 14, cream) +
    inked(oval(35, 94, 10, 5, fur) + oval(61, 94, 10, 5, fur), LINE) +
    `<g transform="translate(-2 0)">${ear(-1) + ear(1)}</g>` +
    inked(oval(48, 46, 27, 21, fur), LINE) +
    oval(48, 55, 15, 10, cream) +
    face(48, 44, 12) +
    path('M44.5 50Q48 47.5 51.5 50Q51 54 48 54Q45 54 44.5 50Z', ink) +
    smile(48, 56, 4) +
    inked(oval(40, 74, 5, 7, fur) + oval(56, 74, 5, 7, fur), LINE)
  }</g>`;
}

/** The plate that carries the number: flat, light and in the middle. */
const plate = (fill: string): string => inked(disc(50, 50, 25, fill), 2, shade(fill, -0.3));

const ring = (count: number, radius: number, size: number, fills: string[]): string =>
  Array.from({ length: count }, (_, i) => {
    // Taking off 90 degrees puts the first disc at the top, and the rest follow clockwise. With 8
    // discs, the one at index 2 has angle 0 and lies to the right of the middle.
    const angle = ((i * 360) / count - 90) * (Math.PI / 180);
    // The colours repeat round the ring. Their number should divide the count, as 2 does 8 and 3
    // does 9, or two neighbours at the seam may get the same one.
    return disc(50 + radius * Math.cos(angle), 50 + radius * Math.sin(angle), size, fills[i % fills.length]);
  }).join('');

/**
 * The petals are 30 wide but only about 22 apart, so they overlap without gaps. The plate of
 * radius 25 closes the hole in the middle.
 */
const drawFlower = (): string => inked(ring(8, 29, 15, [pink, shade(pink, 0.25)]), LINE) + plate('#FFF6C9');

const drawCabbage = (): string => {
  const leaf = shade(PALETTE.green, 0.1);
  // Uses the same nine angles as the ring of leaves below, so each vein lies in the middle of a
  // leaf. The two counts have to change together.
  const veins = Array.from({ length: 9 }, (_, i) => {
    const angle = (i * 2 * Math.PI) / 9 - Math.PI / 2;
    const place = (r: number) => `${round(50 + r * Math.cos(angle))} ${round(50 + r * Math.sin(angle))}`;
    // A vein starts at 28, just outside the plate's 25, and stops at 39, before the leaf ends at
    // 44.5.
    return `M${place(28)}L${place(39)}`;
  });
  return (
    inked(ring(9, 31, 13.5, [leaf, shade(leaf, -0.1), shade(leaf, 0.2)]), LINE) +
    stroke(veins.join(''), shade(leaf, 0.6), 2.4) +
    plate('#F3FFDF')
  );
};

const drawLilyPad = (): string => {
  const leaf = '#43B872';
  // The arc goes the long way round the circle, and the two straight edges to the centre leave the
  // notch at the upper right.
  const pad = path('M50 50L84 22A44 44 0 1 1 62 8Z', leaf);
  // Petals turn about the foot of the flower. Those at 0 and 60 degrees either way are lighter
  // than those at 30. They are listed from the outside in, so the upright one ends up on top.
  const petal = (degrees: number) =>
    turned(oval(81, 74, 5.5, 12, degrees % 60 ? pink : shade(pink, 0.4)), degrees, 81, 85);
  return (
    inked(pad, LINE) +
    stroke('M50 80V90M22 62L13 67M20 38L11 33M38 22L34 13M72 72L78 78', shade(leaf, 0.35), 2.6) +
    plate('#E9FBE3') +
    at(12, 22, 0.78, inked([-60, 60, -30, 30, 0].map(petal).join(''), 2.2))
  );
};

const drawStump = (): string => {
  const bark = '#A8703F';
  // The bumps of the ring reach 44 and the disc of 36 fills the space between them. The light wood
  // of radius 35 then covers all but a rim of bark.
  return (
    inked(ring(11, 33, 11, [bark]) + disc(50, 50, 36, bark), LINE) +
    disc(50, 50, 35, '#F0C88E') +
    `<g fill="none" stroke="${shade('#F0C88E', -0.14)}" stroke-width="2"><circle cx="50" cy="50" r="30.5"/></g>` +
    plate('#FFF0D2')
  );
};

interface Hop {
  /** Who goes from number to number, and what carries the numbers. */
  friend: string;
  target: string;
}

/** Leaves room for the line round the friend. */
const whole = (art: string): string => at(3, 2, 0.94, art);

export const HOPS: Readonly<Record<'bee' | 'rabbit' | 'frog' | 'squirrel', Hop>> = {
  bee: { friend: whole(drawBee()), target: drawFlower() },
  rabbit: { friend: whole(drawRabbit()), target: drawCabbage() },
  frog: { friend: whole(drawFrog()), target: drawLilyPad() },
  squirrel: { friend: whole(drawSquirrel()), target: drawStump() },
};

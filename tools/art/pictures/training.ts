/*
 * Draws the banners, icons, loading strip and result figures of the training screens. Small
 * helpers return SVG strings, which are joined in painting order, later pieces over earlier ones,
 * and the list at the end gives each string a name and a size. Apart from the loader, which is
 * computed frame by frame, the pictures are still. The list is evaluated on load, so the constants
 * and arrow helpers it uses must come before it.
 */
import { at, box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { drawMotif } from '../../../art/motifs';
import { arrowMark, checkMark, cloud, crossMark, goldStar, motif, rays, sparkle, sprinkle } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { TEXT } from '../../../src/shared/colors';
import { drawMascot } from '../mascot';
import type { Picture } from '../picture';
import { pointingHand } from './dashboard';

const FOLDER = 'src/modules/cabinet-training/images';
const GREY = '#ADB8CC';

const picture = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/${name}@opt.png`,
  width,
  height,
  art,
});

/** A wide soft banner with a ribbon's ends behind it. */
function banner(color: string, inside: string): string {
  // The ribbon's ends come before the plate, which covers their inner edges: they reach in to x =
  // 46 and x = 254, while the plate spans 30 to 270.
  const ends =
    path('M8 58L46 46V128L8 138L24 98Z', shade(color, -0.22)) +
    path('M292 58L254 46V128L292 138L276 98Z', shade(color, -0.22));
  // The lighter box on top is 118 high instead of 128, so a darker lip of 10 stays visible along
  // the bottom. What is passed as inside goes over that box but under the white gloss.
  const plate = box(30, 18, 240, 128, 44, color);
  return `${inked(ends + plate)}${box(30, 18, 240, 118, 44, shade(color, 0.18))}${inside}${path('M52 62Q56 32 92 30Q66 40 62 66Z', PALETTE.white).replace('<path', '<path opacity=".7"')}`;
}

/** The speaker that reads the puzzle aloud. */
const speaker = (color: string): string =>
  path('M20 36Q16 36 16 40V60Q16 64 20 64H32L50 79Q56 83 56 76V24Q56 17 50 21L32 36Z', color) +
  stroke('M67 38Q75 50 67 62M78 28Q93 50 78 72', color, 7);

/**
 * The control point lies beyond the right edge, at 1.2 of the width, but a quadratic curve goes
 * only half of the way towards it. Its furthest point is at 0.725 of the width: about 14.4 for
 * 19.88, or 16.9 with half of the stroke, so nothing is cut off.
 */
const echo = (width: number, height: number): string =>
  stroke(
    `M${round(width * 0.25)} ${round(height * 0.08)}Q${round(width * 1.2)} ${round(height / 2)} ${round(width * 0.25)} ${round(height * 0.92)}`,
    PALETTE.violet,
    5,
  );

/** The star on a right answer laughs. */
const gladStar =
  goldStar(24, 25, 23) +
  oval(18.5, 24, 2.1, 3, PALETTE.ink) +
  oval(29.5, 24, 2.1, 3, PALETTE.ink) +
  oval(14.5, 29, 2.6, 1.8, PALETTE.pink) +
  oval(33.5, 29, 2.6, 1.8, PALETTE.pink) +
  path('M19 29H29Q28 35.5 24 35.5Q20 35.5 19 29Z', PALETTE.ink) +
  path('M21.5 33.4Q24 31.4 26.5 33.4Q25.6 34.8 24 34.8Q22.4 34.8 21.5 33.4Z', PALETTE.red);

/** Several cards, to say that one answer isn't enough. */
const moreCards = [
  [4, 15, -9],
  [27, 11, 9],
]
  .map(([x, y, turn]) =>
    at(x, y, 1, inked(box(0, 0, 28, 36, 7, '#5597F2'), 2.4) + box(5, 5, 18, 26, 4, PALETTE.white), turn),
  )
  .join('')
  .concat(
    disc(30, 46, 12, PALETTE.ink),
    disc(30, 46, 10, PALETTE.yellow),
    stroke('M25 46H35M30 41V51', PALETTE.ink, 3.6),
  );

/**
 * The cross is 13 wide and starts at 14.5, so its middle is at 21, halfway between the key's top
 * at 9 and its bottom at 33.
 */
const deleteKey = (color: string): string =>
  `${path('M10 9H26Q30 9 30 13V29Q30 33 26 33H10L1 23Q-1 21 1 19Z', color)}${at(11.5, 14.5, 1, crossMark(13, PALETTE.white, 2.6, 0.18))}`;

/** One round of the leaps; the strip repeats without a seam. */
const FRAMES = 48;

/** Three toys that leap in turn. */
function loader(): string {
  const toys = [
    { name: 'circle', color: PALETTE.red },
    { name: 'star', color: PALETTE.yellow },
    { name: 'square', color: PALETTE.sky },
  ];
  // Lays the frames side by side, each 100 wide, so frame 47 starts at 4700. The toys leap at
  // frames 0, 8 and 16; adding FRAMES keeps the remainder from going negative for the later ones.
  // The literal 48 in the time must stay equal to FRAMES, or the last frame no longer leads into
  // the first.
  return Array.from({ length: FRAMES }, (_, frame) => {
    const art = toys.map((toy, i) => {
      // Each leap takes 24 frames, one toy after the other with half a leap between.
      const time = ((frame + FRAMES - i * 8) % 48) / 24;
      // Time runs from 0 up to 2, and only the first half is spent in the air. The sine is 0 at
      // take-off, 1 after 12 frames and 0 again at 24, so the toy leaves and meets the ground
      // without a jump.
      const up = time < 1 ? Math.sin(time * Math.PI) : 0;
      // For the 6 frames after landing the toy is pressed flat. The sine makes one half wave in
      // that time: after 3 frames the toy is 1.18 wide and 0.82 high, then it is back in shape.
      const squash = time >= 1 && time < 1.25 ? Math.sin((time - 1) * 4 * Math.PI) * 0.18 : 0;
      // The star ends its leap at 72 degrees and the square at 90, which is one step of each
      // shape's own symmetry. They look the same as at 0, so resetting the turn on landing can't
      // be seen. A toy of another shape needs its own angle here.
      const turn =
        toy.name === 'circle' ? 0 : time < 1 ? (1 - Math.cos(time * Math.PI)) * (toy.name === 'star' ? 36 : 45) : 0;
      const [sx, sy] = [1 + squash, 1 - squash];
      const x = 20 + i * 30;
      // The inner shift puts the middle of the toy's lower edge at the origin, so the squash
      // presses it towards the ground at 80 and not towards its centre. The shadow stays at 82 and
      // only narrows, from 11 to 7, as the toy rises.
      return `${oval(x, 82, 11 - up * 4, 3, '#4A3F6F').replace('<ellipse', '<ellipse opacity=".18"')}<g transform="translate(${x} ${round(80 - up * 42)}) scale(${round(sx)} ${round(sy)})"><g transform="translate(-13 -26)">${drawMotif(toy.name, { color: toy.color, size: 26, rotate: round(turn) }).replace(/rotate\(/, 'rotate(')}</g></g>`;
    });
    return `<g transform="translate(${frame * 100} 0)">${art.join('')}</g>`;
  }).join('');
}

const confettiBits = (width: number, height: number, seed: number): string =>
  sprinkle(
    width,
    height,
    26,
    seed,
    (x, y, size, i) =>
      `<g transform="rotate(${Math.round(size * 180)} ${round(x)} ${round(y)})">${box(x, y, 6, 3.5, 1.5, [PALETTE.yellow, PALETTE.pink, PALETTE.sky, PALETTE.white][i % 4])}</g>`,
  );

/** The cub beside the card that the screen lays over this layer: it shows what the child has done. */
const showingBack = (isProud: boolean): string =>
  at(
    139,
    79,
    0.78,
    drawMascot({
      left: { x: 44, y: 144, bend: -8 },
      right: isProud ? { x: 168, y: 70, bend: 14 } : { x: 160, y: 196, bend: 14 },
      eyes: isProud ? 'happy' : 'left',
      mouth: isProud ? 'open' : 'smile',
    }),
  );

/** Its paw on the card's corner. */
const paw = (): string =>
  inked(oval(174, 196, 13, 11, PALETTE.orange), 4) + stroke('M166 192v6M173 190v7', shade(PALETTE.orange, -0.3), 3);

/**
 * The mentor's pictures come as two layers of equal size, with the card between them. The cub's
 * left point, 44 and 144, lands near 173 and 191 after the scale of 0.78, right under the separate
 * paw at 174 and 196. It is the same in both moods, so one paw serves both; move one and the other
 * must follow. The pointing hand is first shifted by -30 each way, so that it turns about its
 * middle.
 */
export const training: Picture[] = [
  picture(
    'fail-background',
    300,
    170,
    banner('#8D86F0', cloud(196, 96, 48, '#B6AEFA') + cloud(58, 104, 34, '#B6AEFA')),
  ),
  picture('success-background', 300, 170, banner('#1C8846', confettiBits(300, 150, 5))),
  picture('heart-78', 78, 78, drawMotif('heart', { size: 78, color: PALETTE.red })),
  picture('star-78', 78, 78, goldStar(39, 41, 36)),
  picture('glad-star-48', 48, 48, gladStar),
  picture('x2-stars-108', 108, 90, goldStar(36, 34, 33) + goldStar(72, 52, 33)),
  picture('arrow-left-18', 18, 18, arrowMark(18, TEXT, 'left')),
  picture('arrow-right-18', 18, 18, arrowMark(18, TEXT)),
  picture('arrow-left-grey-18', 18, 18, arrowMark(18, GREY, 'left')),
  picture('arrow-right-grey-18', 18, 18, arrowMark(18, GREY)),
  picture('menu-18', 18, 18, stroke('M3.500 5H14.500M3.500 9H14.500M3.500 13H14.500', TEXT, 2.4)),
  picture(
    'theory-150-72',
    150,
    72,
    `${disc(30, 78, 52, '#63C0FF')}${disc(104, -16, 34, '#63C0FF')}${motif('lamp', 8, 8, 58, { rotate: -12 })}${sparkle(78, 22, 8)}${sparkle(92, 50, 5)}${sparkle(124, 34, 6)}`,
  ),
  picture(
    'theory-72',
    72,
    72,
    `${disc(36, 38, 33, '#2F86D8')}${disc(36, 34, 33, '#3DAEFF')}${disc(36, 34, 27, '#7FCBFF')}${motif('lamp', 14, 11, 45)}`,
  ),
  picture(
    'sound-88',
    88,
    88,
    `${disc(44, 47, 40, '#6F4FD8')}${disc(44, 42, 40, PALETTE.ink)}${disc(44, 42, 36.5, PALETTE.violet)}${path('M14 34Q20 12 44 11Q26 20 21 38Z', '#C3B0FB')}${at(13, 12, 0.6, speaker(PALETTE.white))}`,
  ),
  picture('sound-echo-1', 19.88, 70.76, echo(19.88, 70.76)),
  picture('sound-echo-2', 15.05, 55.17, echo(15.05, 55.17)),
  picture('sound-42', 42, 42, at(0, 0, 0.42, speaker(PALETTE.white))),
  picture('pause-36', 36, 36, box(9, 7, 7, 22, 3, PALETTE.white) + box(20, 7, 7, 22, 3, PALETTE.white)),
  picture('check-36', 36, 36, checkMark(36, PALETTE.white, 5.6)),
  picture('arrow-right-36', 36, 36, arrowMark(36, PALETTE.white, 'right', 5.6)),
  picture('pointing-hand', 60, 60, at(29, 30, 0.86, at(-30, -30, 1, pointingHand(60)), -38)),
  picture('more-cards', 60, 60, moreCards),
  picture('delete-30-42', 30, 42, deleteKey('#FF5A5A')),
  picture('delete-grey-30-42', 30, 42, deleteKey('#C5D0E7')),
  { ...picture('loader', 100 * FRAMES, 100, loader()), file: `${FOLDER}/loader.png`, sharpness: 3 },
  // The screens after a finished block, quiz or quest.
  picture('light-234', 234, 234, rays(117, 117, 117, '#FFF0B8', 12) + disc(117, 117, 70, '#FFF6D8')),
  picture('star-72', 72, 72, goldStar(36, 38, 33)),
  picture('star-108', 108, 108, goldStar(54, 57, 50)),
  picture('mentor-result-1-back', 282, 282, showingBack(false)),
  picture('mentor-result-1-front', 282, 282, paw()),
  picture('mentor-result-2-back', 282, 282, showingBack(true)),
  picture('mentor-result-2-front', 282, 282, paw()),
];

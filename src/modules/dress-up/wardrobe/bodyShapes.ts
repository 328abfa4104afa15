/*
 * Gives the bare figure's parts as SVG texts, one function for each part, with a default colour
 * that the caller can replace. Every part is framed by `svg` in a box of its own, and its shapes
 * are painted in the order of the text, so later ones cover earlier ones. Where a part joins the
 * next, its line is left open or covered.
 */
import { gloss } from './hairPieces';

/** The bare figure. The line round each part lies within its measures, and is left out where the next part grows on. */
const SKIN = '#AE7249';
const HAIR = '#242020';
const INK = '#4A3F6F';
/**
 * Half of a stroke lies outside its path. With a width of 2.6 a path must keep 1.3 away from the
 * edge of its box, which is why 1.3 turns up so often in the paths below.
 */
const lineOf = (width: number) =>
  `stroke="${INK}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;
const LINE = lineOf(2.6);
const shady = (d: string) => `<path d="${d}" fill="${INK}" fill-opacity=".16"/>`;

/**
 * The frame's `fill="none"` is inherited: a path that names no fill shows only its line.
 */
const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${shapes}</svg>`;

export const renderHead = (color = SKIN) =>
  svg(
    140,
    138,
    `<g fill="${color}" ${LINE}><ellipse cx="11" cy="86.5" rx="9.7" ry="11.2"/><ellipse cx="129" cy="86.5" rx="9.7" ry="11.2"/><path d="M17.3 90a52.7 52.7 0 0 1 105.4 0C122.7 118 101 136.7 70 136.7S17.3 118 17.3 90Z"/></g>`,
  );

/** The cap of hair that everybody has. */
export const renderHair = (color = HAIR) =>
  svg(
    140,
    138,
    `<ellipse cx="69.5" cy="62.5" rx="56.2" ry="61.2" fill="${color}" ${LINE}/>${gloss('M31 32Q42 16 60 11')}`,
  );

const SHIRT =
  'M35 1.3H51C59 1.3 63.5 6 65.5 13L76 63C77.6 70 74 72.7 69 72.7H17C12 72.7 8.4 70 10 63L20.5 13C22.5 6 27 1.3 35 1.3Z';

/**
 * The outline is a path of its own and comes last, as the shade would otherwise darken it along
 * the edge.
 */
export const renderBody = (color = '#FFF') =>
  svg(
    86,
    74,
    `<path d="${SHIRT}" fill="${color}"/>${shady('M65.5 13L76 63C77.6 70 74 72.7 69 72.7H17C13 72.7 10 71 9.7 67Q40 71 62 66Q68 64 67 54Z')}<path d="${SHIRT}" ${LINE}/>`,
  );

/** What the shirt leaves free below the chin. The head throws its shadow there. */
export const renderNeck = (color = SKIN) =>
  svg(
    86,
    74,
    `<path d="M25 1.3C26 16 33 25 43 25S60 16 61 1.3Z" fill="${color}" ${LINE}/>${shady('M27.4 2.6H58.6Q58 8 55.5 12Q43 20 30.5 12Q28 8 27.4 2.6Z')}`,
  );

export const renderLegs = (color = SKIN) => {
  // Half of the picture, up to the middle at x = 28. The second leg is the same text mirrored by x
  // → 56 - x, so 1.3 becomes 54.7. The shorts are painted over both.
  const leg = `<path d="M1.3 3V16C1.3 25 2.8 29 2.4 36C2.1 41 3.6 47 1.4 52V59H19.4V54C19.4 49 20.6 44 20.1 37S20.7 25 20.7 14L28 12V3Z" fill="${color}" ${LINE}/><ellipse cx="11.2" cy="36" rx="4.8" ry="3.2" fill="#FF7FAE" fill-opacity=".34"/>`;
  return svg(
    56,
    68,
    `${leg}<g transform="translate(56 0) scale(-1 1)">${leg}</g><path d="M1.3 2H54.7V20Q54.7 23 51.5 23.3Q44 24 38 22.8Q35.3 22 35.3 19.5Q35 13.5 28 13.5T20.7 19.5Q20.7 22 18 22.8Q12 24 4.5 23.3Q1.3 23 1.3 20Z" fill="#B3B3B3" ${LINE}/><path d="M1.3 1.3H54.7V5H1.3Z" fill="#A0A0A0"/>`,
  );
};

export const renderFoot = (color = SKIN) => {
  const foot =
    'M2.6 0C2.6 3.5 1.3 5 1.3 9.4C1.3 14 4 16.7 9 16.7H28.5C34.5 16.7 38 13.6 38 9C38 4 34.2 1.8 29.6 1.8C25.5 1.8 21.4 2.8 20.2 -.2';
  // Only the filled path is closed with Z. The line stays open at the top, where the leg goes on.
  return svg(
    40,
    18,
    `<path d="${foot}Z" fill="${color}"/><path d="${foot}" ${LINE}/><path d="M26 15.6V12.6M31.5 14.8V12" ${lineOf(1.8)}/>`,
  );
};

/**
 * The round upper end has its middle near (62, 20), 22 from the right and 20 from the top. That is
 * the shoulder in `geometry.ts`, so the two must be changed together.
 */
export const renderArm = (color = SKIN) =>
  svg(
    84,
    84,
    `<path d="M52.5 12.5C44 22 31 36 24.4 48.3A7.8 7.8 0 0 0 35.7 59.3C46 53.5 60 41 70.7 28.5A12 12 0 0 0 52.5 12.5Z" fill="${color}" ${LINE}/>`,
  );

/**
 * A mitten whose thumb shows up. The skin about its wrist hides where the arm ends, however the hand waves.
 */
export const renderHand = (color = SKIN) => {
  const palm = 'M-6.7 -1C-6.8 4 -10 8 -10 14C-10 20.5 -5.5 24.8 .3 24.8S10.4 20.5 10.4 14C10.4 8 6.8 4 6.7 -1';
  const thumb = 'M-5 11L-13.6 14.5';
  // The palm is an area and the thumb a thick line, so `width` widens both: the thumb is 12.2 wide
  // in ink and 7 in colour, which leaves the same 2.6 as round the palm.
  const mitten = (paint: string, width: number) =>
    `<path d="${palm}" fill="${paint}" stroke="${paint}" stroke-width="${width}" stroke-linejoin="round"/><path d="${thumb}" stroke="${paint}" stroke-width="${7 + width}" stroke-linecap="round"/>`;
  return svg(
    39,
    40,
    `<g transform="translate(27.56 9.94) rotate(43.3)">${mitten(INK, 5.2)}${mitten(color, 0)}<circle r="6.6" fill="${color}"/></g>`,
  );
};

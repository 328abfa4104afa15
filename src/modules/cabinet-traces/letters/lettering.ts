import { OUTLINES } from './outlines';

const HEIGHT = 62;
const SHADOW = 4;
const MARGIN = 24;
const SIZE = 1.22;
const BASELINE = 45;

/** A word on a white pill, as the text of an SVG, its first letter in a colour of its own. */
export function drawCaption(word: string, color: string): string {
  let x = MARGIN;
  const letters = [...word].map((letter, index) => {
    const [width, path] = OUTLINES[letter];
    const place = `translate(${x.toFixed(1)} ${BASELINE}) scale(${SIZE})`;
    x += width * SIZE;
    return `<path d="${path}" transform="${place}" fill="${index ? '#000' : color}"/>`;
  });
  const width = Math.round(x + MARGIN);
  const pill = (y: number, look: string) =>
    `<rect y="${y}" width="${width}" height="${HEIGHT}" rx="${HEIGHT / 2}" fill="${look}/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${HEIGHT + SHADOW}" viewBox="0 0 ${width} ${HEIGHT + SHADOW}" fill="none">${pill(SHADOW, '#000" opacity=".25"')}${pill(0, '#fff"')}${letters.join('')}</svg>`;
}

const [TILE_WIDTH, TILE_HEIGHT, TILE_BASELINE] = [60, 54, 41];

/** One letter in the middle of a tile. */
export function drawLetter(letter: string, color: string): string {
  const [width, path] = OUTLINES[letter];
  const left = (width - TILE_WIDTH) / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE_WIDTH}" height="${TILE_HEIGHT}" viewBox="${left} ${-TILE_BASELINE} ${TILE_WIDTH} ${TILE_HEIGHT}" fill="none"><path d="${path}" fill="${color}"/></svg>`;
}

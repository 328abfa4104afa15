/** An area that a child can fill with colour, as lines enclose it. */
interface Area {
  /** The middle of its widest place, in units of the page. */
  x: number;
  y: number;
  /** Too narrow for a crayon. */
  isTiny: boolean;
}

interface Areas {
  /** The number of each pixel's area, from 1; 0 where there is ink. */
  map: Uint16Array;
  list: Area[];
  /** A line runs out of the page at the top. Only the ground may leave the page, and at its sides. */
  isCut: boolean;
}

const DARK = 100;
/**
 * An area is tiny if its widest place has fewer pixels than `CRAYON`. Areas with no more pixels than `LEAST` are gleams
 * in eyes, which nobody has to fill.
 */
const CRAYON = 22;
const LEAST = 400;

export function findAreas(ink: Buffer, width: number, _height: number): Areas {
  const map = new Uint16Array(ink.length);
  const depth = new Uint16Array(ink.length);
  for (let at = 0; at < ink.length; at++) {
    const isRim = at < width || at % width === 0;
    depth[at] = ink[at] > DARK ? 0 : isRim ? 99 : Math.min(depth[at - 1], depth[at - width], depth[at - width - 1]) + 1;
  }
  const list: Area[] = [];
  for (let start = 0; start < ink.length; start++) {
    if (map[start] || ink[start] > DARK) continue;
    const number = list.length + 1;
    const queue = [start];
    map[start] = number;
    let deepest = start;
    for (let next = 0; next < queue.length; next++) {
      const at = queue[next];
      if (depth[at] > depth[deepest]) deepest = at;
      const x = at % width;
      for (const side of [x > 0 ? at - 1 : at, x < width - 1 ? at + 1 : at, at - width, at + width]) {
        if (side < 0 || side >= ink.length || map[side] || ink[side] > DARK) continue;
        map[side] = number;
        queue.push(side);
      }
    }
    list.push({
      x: Math.round(((deepest % width) * 400) / width),
      y: Math.round((Math.floor(deepest / width) * 400) / width),
      isTiny: depth[deepest] < CRAYON && queue.length > LEAST,
    });
  }
  return { map, list, isCut: ink.subarray(0, width).some(value => value > DARK) };
}

const CRAYONS = [
  '#CFEBFB',
  '#FFD98A',
  '#FFB3B0',
  '#BFE5A0',
  '#D9C8FA',
  '#FFC89E',
  '#A8E3DA',
  '#FBC7DE',
  '#FFF0A8',
  '#BCD3FA',
].map(color => [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16)));

/** Fills each area with another colour. If two things have the same one, the line between them has a hole. */
export function paintAreas({ map }: Areas, ink: Buffer, line: number[]): Buffer {
  const pixels = Buffer.alloc(ink.length * 3);
  for (let at = 0; at < ink.length; at++) {
    const paper = map[at] ? CRAYONS[(map[at] - 1) % CRAYONS.length] : [255, 255, 255];
    for (let channel = 0; channel < 3; channel++)
      pixels[at * 3 + channel] = paper[channel] + ((line[channel] - paper[channel]) * ink[at]) / 255;
  }
  return pixels;
}

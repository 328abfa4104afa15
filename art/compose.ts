import { ALPHABET } from './alphabet';
import { at, box, disc, inked, lettering, oval, path, round } from './ink';
import { drawMotif, type MotifOptions } from './motifs';
import { STAGES } from './stages';
import { PALETTE, shade } from './style';

/** A thing on a stage: a drawing's name, or "#" and letters for a toy block that carries them. */
export interface Thing extends MotifOptions {
  name: string;
  /** Middle and foot, as parts of the width and height; by default set out in a row on the floor. */
  cx?: number;
  foot?: number;
  /** Height as a part of the picture's height. */
  tall?: number;
}

export interface Composition {
  stage: string;
  things: (string | Thing)[];
  seed?: number;
  /** Over everything: what no list of things can say. */
  extra?: (width: number, height: number) => string;
}

const BLOCKS = [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.green, PALETTE.violet, PALETTE.orange];

/** A wooden block with letters or digits, in a box of 100. */
export function block(text: string, color: string, rotate = 0): string {
  const size = text.length === 1 ? 66 : text.length === 2 ? 52 : 36;
  return `<g transform="rotate(${rotate} 50 50)">${inked(box(9, 9, 82, 82, 15, shade(color, -0.16)), 3.2)}${box(9, 9, 82, 75, 15, color)}${box(17, 17, 66, 59, 10, shade(color, 0.3))}${lettering(text, 50, 47 + size * 0.35, size, shade(color, -0.62))}</g>`;
}

export function drawThing(thing: Thing, index: number): string {
  if (thing.name.startsWith('#')) {
    return block(thing.name.slice(1), thing.color ?? BLOCKS[index % BLOCKS.length], thing.rotate);
  }
  return ALPHABET[thing.name]?.() ?? drawMotif(thing.name, { ...thing, x: 0, y: 0, size: 100 });
}

/** Things on a stage, each with a soft shadow where it stands. */
export function compose({ stage, things, seed = 1, extra }: Composition, width: number, height: number): string {
  const place = STAGES[stage];
  if (!place) throw new Error(`No stage is called "${stage}"`);
  const items = things.map(thing => (typeof thing === 'string' ? { name: thing } : thing));
  const rooms = items.filter(thing => thing.cx === undefined).length;
  const usual = Math.min(0.62, (width * 0.98) / Math.max(1, rooms) / height);
  let next = 0;
  const drawn = items.map((thing, index) => {
    const size = (thing.tall ?? usual) * height;
    const cx =
      (thing.cx ?? (++next - 0.5) / rooms) * (thing.cx === undefined ? width * 0.9 : width) +
      (thing.cx === undefined ? width * 0.05 : 0);
    const foot = (thing.foot ?? place.floor) * height;
    const floating = thing.foot !== undefined && thing.foot < place.floor - 0.12;
    const shadow = floating
      ? ''
      : oval(cx, foot - size * 0.03, size * 0.4, size * 0.07, PALETTE.ink).replace(
          '<ellipse',
          '<ellipse opacity=".16"',
        );
    return shadow + at(cx - size / 2, foot - size, size / 100, drawThing(thing, index));
  });
  return place.draw(width, height, seed) + drawn.join('') + (extra?.(width, height) ?? '');
}

/** A round button with a triangle: a film. */
export const playButton = (size: number): string =>
  disc(size / 2, size / 2, size / 2, PALETTE.white).replace('<circle', '<circle opacity=".95"') +
  path(
    `M${round(size * 0.39)} ${round(size * 0.3)}Q${round(size * 0.39)} ${round(size * 0.25)} ${round(size * 0.44)} ${round(size * 0.28)}L${round(size * 0.73)} ${round(size * 0.46)}Q${round(size * 0.77)} ${round(size * 0.5)} ${round(size * 0.73)} ${round(size * 0.54)}L${round(size * 0.44)} ${round(size * 0.72)}Q${round(size * 0.39)} ${round(size * 0.75)} ${round(size * 0.39)} ${round(size * 0.7)}Z`,
    '#7446EE',
  );

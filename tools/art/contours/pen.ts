/**
 * The pen of the colouring book. Everything is white with a line round it, so what is drawn later hides what lies
 * behind. Points are written "x,y x,y!": the line runs smoothly through them and turns sharply at those with "!".
 */

interface Knot {
  x: number;
  y: number;
  isCorner: boolean;
}

const round = (value: number) => Math.round(value * 10) / 10;
/**
 * The length of a point's handles, as a part of the way to the next point. With this one, four points make a circle.
 */
const REACH = 0.38;

function parse(points: string): Knot[] {
  return points
    .trim()
    .split(/\s+/)
    .map(point => {
      const [x, y] = point.replace('!', '').split(',').map(Number);
      if (!Number.isFinite(x) || !Number.isFinite(y)) throw new Error(`"${point}" in "${points}" is no point`);
      return { x, y, isCorner: point.endsWith('!') };
    });
}

type Curve = [Knot, { x: number; y: number }, { x: number; y: number }, Knot];

/** The curves between the points. */
function trace(knots: Knot[], isClosed: boolean): Curve[] {
  const { length } = knots;
  const tangents = knots.map((knot, index) => {
    if (knot.isCorner || (!isClosed && (index === 0 || index === length - 1))) return undefined;
    const [before, after] = [knots[(index + length - 1) % length], knots[(index + 1) % length]];
    const back = Math.hypot(knot.x - before.x, knot.y - before.y) || 1;
    const on = Math.hypot(after.x - knot.x, after.y - knot.y) || 1;
    // The nearer of the two neighbours has more influence on the line's direction.
    const x = ((knot.x - before.x) / back) * on + ((after.x - knot.x) / on) * back;
    const y = ((knot.y - before.y) / back) * on + ((after.y - knot.y) / on) * back;
    const size = Math.hypot(x, y) || 1;
    return { x: x / size, y: y / size };
  });
  return knots.slice(0, isClosed ? length : length - 1).map((from, index) => {
    const end = (index + 1) % length;
    const to = knots[end];
    const reach = Math.hypot(to.x - from.x, to.y - from.y) * REACH;
    const [leaving, coming] = [tangents[index], tangents[end]];
    let first = leaving && { x: from.x + leaving.x * reach, y: from.y + leaving.y * reach };
    let second = coming && { x: to.x - coming.x * reach, y: to.y - coming.y * reach };
    // At a corner, the handle points to the handle of the other end.
    first ??= second ? { x: (from.x + second.x) / 2, y: (from.y + second.y) / 2 } : from;
    second ??= leaving ? { x: (to.x + first.x) / 2, y: (to.y + first.y) / 2 } : to;
    return [from, first, second, to];
  });
}

function toPath(points: string, isClosed: boolean): string {
  const knots = parse(points);
  const curves = trace(knots, isClosed).map(
    ([, a, b, to]) => `C${round(a.x)} ${round(a.y)} ${round(b.x)} ${round(b.y)} ${round(to.x)} ${round(to.y)}`,
  );
  return `M${knots[0].x} ${knots[0].y}${curves.join('')}${isClosed ? 'Z' : ''}`;
}

/** A closed form. */
export const shape = (points: string): string => `<path class="form" d="${toPath(points, true)}"/>`;
/** A form that grows out of what lies behind it: between its ends there is no line. */
export const flap = (points: string): string => `<path class="form" d="${toPath(points, false)}"/>`;
/** Hides what lies behind it. */
export const paper = (points: string): string => `<path class="gleam" d="${toPath(points, true)}"/>`;
export const line = (points: string): string => `<path class="line" d="${toPath(points, false)}"/>`;
/** Filled with ink: noses, pupils. */
export const ink = (points: string): string => `<path class="ink" d="${toPath(points, true)}"/>`;

export const oval = (x: number, y: number, width: number, height = width, turn = 0): string =>
  `<ellipse class="form" cx="${x}" cy="${y}" rx="${width}" ry="${height}"${turn ? ` transform="rotate(${turn} ${x} ${y})"` : ''}/>`;
export const dot = (x: number, y: number, width: number, height = width): string =>
  `<ellipse class="ink" cx="${x}" cy="${y}" rx="${width}" ry="${height}"/>`;
const gleam = (x: number, y: number, size: number) => `<circle class="gleam" cx="${x}" cy="${y}" r="${size}"/>`;
export const box = (x: number, y: number, width: number, height: number, corner = 0): string =>
  `<rect class="form" x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}"/>`;

/** A doorway or a window with a round top; x is its middle, y its foot. */
export const arch = (x: number, y: number, width: number, height: number): string => {
  const half = width / 2;
  return `<path class="form" d="M${x - half} ${y}V${y - height + half}A${half} ${half} 0 0 1 ${x + half} ${y - height + half}V${y}Z"/>`;
};
/** Straight sides and round corners: cars, houses. */
export function block(points: string, corner = 10): string {
  const knots = parse(points);
  const path = knots.map((knot, index) => {
    const toward = ({ x, y }: Knot) => {
      const share = Math.min(0.5, corner / Math.hypot(x - knot.x, y - knot.y));
      return `${round(knot.x + (x - knot.x) * share)} ${round(knot.y + (y - knot.y) * share)}`;
    };
    const [before, after] = [knots.at(index - 1)!, knots[(index + 1) % knots.length]];
    return `${index ? 'L' : 'M'}${toward(before)}Q${knot.x} ${knot.y} ${toward(after)}`;
  });
  return `<path class="form" d="${path.join('')}Z"/>`;
}

/** A form that is the same on both sides of the upright line at x: its right half from top to bottom. */
export function even(x: number, half: string): string {
  const knots = parse(half);
  const left = knots
    .filter(knot => knot.x !== x)
    .reverse()
    .map(knot => `${round(2 * x - knot.x)},${knot.y}${knot.isCorner ? '!' : ''}`);
  return shape(`${half} ${left.join(' ')}`);
}

export const move = (x: number, y: number, size: number, turn: number, ...art: string[]): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${art.join('')}</g>`;
export const flip = (x: number, ...art: string[]): string =>
  `<g transform="translate(${2 * x} 0) scale(-1 1)">${art.join('')}</g>`;
/** The same on the left and on the right of x. */
export const twice = (x: number, ...art: string[]): string => art.join('') + flip(x, ...art);

/** Forms that grow together: one line runs round all of them, none between them. */
export function join(...forms: string[]): string {
  const all = forms.join('');
  return all.replaceAll('class="form"', 'class="rim"') + all.replaceAll('class="form"', 'class="gleam"');
}

/** Wool, foam, leaves: an oval of round bumps, equally wide all round. */
export function fluff(x: number, y: number, width: number, height: number, bumps: number): string {
  const FINE = 360;
  const rim = Array.from({ length: FINE + 1 }, (_, step) => {
    const angle = (step * 2 * Math.PI) / FINE;
    return { x: Math.sin(angle) * width, y: -Math.cos(angle) * height };
  });
  const lengths = [0];
  for (let step = 1; step <= FINE; step++)
    lengths.push(lengths[step - 1] + Math.hypot(rim[step].x - rim[step - 1].x, rim[step].y - rim[step - 1].y));
  const bump = lengths[FINE] / bumps;
  const points = Array.from({ length: bumps * 2 }, (_, index) => {
    const at = rim[lengths.findIndex(length => length >= (index * bump) / 2 - 0.001)];
    const size = Math.hypot(at.x / width ** 2, at.y / height ** 2);
    const out = index % 2 ? bump * 0.22 : -bump * 0.12;
    return `${round(x + at.x + (at.x / width ** 2 / size) * out)},${round(y + at.y + (at.y / height ** 2 / size) * out)}${index % 2 ? '' : '!'}`;
  });
  return shape(points.join(' '));
}

let clips = 0;
/** What is drawn on a form and ends at its rim: stripes, spots, somebody behind a window. */
export function inside(form: string, ...art: string[]): string {
  const id = `inside${++clips}`;
  const rim = form.includes('class="rim"') ? '' : form.replaceAll('class="form"', 'class="line"');
  const window = form.replaceAll(/class="(form|rim)"/g, 'class="gleam"');
  const mask = `<mask id="${id}" maskUnits="userSpaceOnUse" x="-999" y="-999" width="1999" height="1999">${window}</mask>`;
  return `${form}${mask}<g mask="url(#${id})">${art.join('')}</g>${rim}`;
}

/** A tail, a trunk, a pole: as thick as told at its beginning and at its end, with round ends. */
export const limb = (points: string, thick: number, thin = thick): string => drawLimb(points, thick, thin, false);
/** The same growing out of what lies behind it: an arm before a belly. */
export const arm = (points: string, thick: number, thin = thick): string => drawLimb(points, thick, thin, true);

function drawLimb(points: string, thick: number, thin: number, isOpen: boolean): string {
  const curves = trace(parse(points), false);
  const STEPS = 24;
  const way = curves.flatMap(([p, a, b, q], index) =>
    Array.from({ length: index === curves.length - 1 ? STEPS + 1 : STEPS }, (_, step) => {
      const t = step / STEPS;
      const u = 1 - t;
      const mix = (axis: 'x' | 'y') =>
        u ** 3 * p[axis] + 3 * u * u * t * a[axis] + 3 * u * t * t * b[axis] + t ** 3 * q[axis];
      return { x: mix('x'), y: mix('y') };
    }),
  );
  const sides = way.map((_point, index) => {
    const [before, after] = [way[Math.max(0, index - 1)], way[Math.min(way.length - 1, index + 1)]];
    const size = Math.hypot(after.x - before.x, after.y - before.y) || 1;
    const half = (thick + ((thin - thick) * index) / (way.length - 1)) / 2;
    return { x: ((before.y - after.y) / size) * half, y: ((after.x - before.x) / size) * half };
  });
  const side = (sign: 1 | -1) =>
    way.map((point, index) => `${round(point.x + sign * sides[index].x)} ${round(point.y + sign * sides[index].y)}`);
  const [right, left] = [side(1), side(-1).reverse()];
  const cap = (size: number, end: string) => `A${round(size / 2)} ${round(size / 2)} 0 0 0 ${end}`;
  return `<path class="form" d="M${right.join('L')}${cap(thin, left[0])}L${left.join('L')}${isOpen ? '' : `${cap(thick, right[0])}Z`}"/>`;
}

/** An eye with a gleam from the top left; `look` moves the gleams. */
export const eye = (x: number, y: number, size = 6.5, look = 0): string =>
  dot(x, y, size, size * 1.25) +
  gleam(round(x - size * 0.28 + look), round(y - size * 0.45), round(size * 0.42)) +
  gleam(round(x + size * 0.35 + look), round(y + size * 0.55), round(size * 0.2));
/** Closed in joy, or asleep. */
export const happyEye = (x: number, y: number, size = 7): string =>
  line(`${x - size},${y + size * 0.4} ${x},${y - size * 0.5} ${x + size},${y + size * 0.4}`);
export const sleepyEye = (x: number, y: number, size = 7): string =>
  line(`${x - size},${y - size * 0.3} ${x},${y + size * 0.5} ${x + size},${y - size * 0.3}`);
export const smile = (x: number, y: number, size = 10, depth = size * 0.6): string =>
  line(`${x - size},${y} ${x},${round(y + depth)} ${x + size},${y}`);
/** A mouth that laughs, with its tongue. */
export const laugh = (x: number, y: number, size = 11): string =>
  shape(
    `${x - size},${y}! ${x},${round(y + size * 0.18)} ${x + size},${y}! ${round(x + size * 0.62)},${round(y + size * 0.95)} ${x},${round(y + size * 1.3)} ${round(x - size * 0.62)},${round(y + size * 0.95)}`,
  );
/** Nose and the two bows below it, as cats, dogs and bears have them. */
export const snout = (x: number, y: number, size = 6): string =>
  ink(
    `${x - size},${y - size * 0.5} ${x},${y - size * 0.75} ${x + size},${y - size * 0.5} ${x + size * 0.5},${y + size * 0.4} ${x},${y + size * 0.75} ${x - size * 0.5},${y + size * 0.4}`,
  ) +
  line(
    `${x - size * 1.7},${y + size * 1.3} ${x - size * 0.85},${y + size * 2} ${x},${y + size * 0.7}! ${x + size * 0.85},${y + size * 2} ${x + size * 1.7},${y + size * 1.3}`,
  );

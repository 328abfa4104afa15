/** Pieces of landscape that scenes are put together from. Far things have no line, near things do. */
import { at, box, dice, disc, inked, oval, path, round, stroke } from './ink';
import { drawMotif, type MotifOptions } from './motifs';
import { PALETTE, shade } from './style';

export const motif = (name: string, x: number, y: number, size: number, options: MotifOptions = {}): string =>
  drawMotif(name, { ...options, x: round(x), y: round(y), size });

export const cloud = (x: number, y: number, width: number, fill: string = PALETTE.white): string =>
  at(
    x,
    y,
    width / 100,
    path('M18 50C4 50 0 32 14 28C12 12 32 6 40 16C48 0 72 4 72 20C88 16 98 32 90 42C88 48 84 50 80 50Z', fill),
  );

/** Rolling ground from one edge to the other, down to `bottom`. */
export function hills(
  width: number,
  top: number,
  bottom: number,
  fill: string,
  { waves = 3, height = 20, shift = 0 } = {},
): string {
  const step = width / waves;
  let d = `M${-step} ${bottom}V${top}`;
  for (let i = -1; i <= waves; i++) {
    const x = i * step + shift;
    d += `C${round(x + step * 0.25)} ${top - height} ${round(x + step * 0.55)} ${top - height} ${round(x + step)} ${top}`;
  }
  return path(`${d}V${bottom}Z`, fill);
}

export const sparkle = (x: number, y: number, r: number, fill: string = PALETTE.white): string =>
  path(
    `M${round(x)} ${round(y - r)}Q${round(x + r * 0.16)} ${round(y - r * 0.16)} ${round(x + r)} ${round(y)}Q${round(x + r * 0.16)} ${round(y + r * 0.16)} ${round(x)} ${round(y + r)}Q${round(x - r * 0.16)} ${round(y + r * 0.16)} ${round(x - r)} ${round(y)}Q${round(x - r * 0.16)} ${round(y - r * 0.16)} ${round(x)} ${round(y - r)}Z`,
    fill,
  );

/** A plump five-pointed star about the middle 0, 0. */
export function starPath(r: number, inner = 0.56): string {
  const points = Array.from({ length: 10 }, (_, i) => {
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    const length = i % 2 ? r * inner : r;
    return [round(Math.cos(angle) * length), round(Math.sin(angle) * length)];
  });
  return `M${points.map(point => point.join(' ')).join('L')}Z`;
}

/** The star that the child earns. */
export function goldStar(x: number, y: number, r: number, line = r * 0.09): string {
  const soft = `stroke-linejoin="round" stroke-width="${round(r * 0.28)}"`;
  const body = starPath(r * 0.8);
  return at(
    x,
    y,
    1,
    `<path d="${body}" fill="${PALETTE.ink}" stroke="${PALETTE.ink}" stroke-linejoin="round" stroke-width="${round(r * 0.28 + line * 2)}"/><path d="${body}" fill="${PALETTE.yellow}" stroke="${PALETTE.yellow}" ${soft}/>${path(
      `M0 ${round(r * 0.55)}L${round(-r * 0.49)} ${round(r * 0.74)}L${round(-r * 0.36)} ${round(r * 0.2)}L${round(-r * 0.76)} ${round(-r * 0.2)}Q0 ${round(r * 0.6)} ${round(r * 0.76)} ${round(-r * 0.24)}L${round(r * 0.4)} ${round(r * 0.2)}L${round(r * 0.49)} ${round(r * 0.74)}Z`,
      shade(PALETTE.orange, 0.25),
    ).replace(
      '<path',
      `<path opacity=".55"`,
    )}${oval(round(-r * 0.3), round(-r * 0.25), round(r * 0.13), round(r * 0.2), PALETTE.white).replace('<ellipse', `<ellipse transform="rotate(35 ${round(-r * 0.3)} ${round(-r * 0.25)})"`)}`,
  );
}

export const bush = (x: number, y: number, width: number, fill: string = PALETTE.green): string =>
  at(x, y, width / 100, path('M6 50C-6 34 8 18 22 22C26 2 54 -2 62 14C80 6 96 22 92 36C98 42 96 50 94 50Z', fill));

export function pine(
  x: number,
  y: number,
  height: number,
  fill: string = PALETTE.green,
  trunk: string = PALETTE.brown,
): string {
  return at(
    x,
    y,
    height / 100,
    box(-5, -16, 10, 18, 3, trunk) +
      path(
        'M0 -100Q4 -100 6 -96L20 -72Q22 -68 17 -68L30 -46Q33 -41 26 -41L38 -18Q40 -12 34 -12H-34Q-40 -12 -38 -18L-26 -41Q-33 -41 -30 -46L-17 -68Q-22 -68 -20 -72L-6 -96Q-4 -100 0 -100Z',
        fill,
      ) +
      path(
        'M0 -100Q4 -100 6 -96L20 -72Q22 -68 17 -68L30 -46Q33 -41 26 -41L38 -18Q40 -12 34 -12H10Q22 -40 0 -100Z',
        shade(fill, -0.14),
      ),
  );
}

export function roundTree(
  x: number,
  y: number,
  height: number,
  fill: string = PALETTE.green,
  trunk: string = PALETTE.brown,
): string {
  return at(
    x,
    y,
    height / 100,
    path('M-6 0Q-3 -30 -5 -50H5Q3 -30 7 0Z', trunk) +
      oval(0, -66, 32, 35, fill) +
      path('M20 -92A32 35 0 0 1 -12 -34A36 38 0 0 0 20 -92Z', shade(fill, -0.14)) +
      oval(-12, -80, 7, 9, shade(fill, 0.3)),
  );
}

export const grass = (x: number, y: number, size: number, fill: string): string =>
  at(x, y, size / 20, path('M-10 0Q-8 -10 -12 -16Q-4 -12 -3 -2Q-2 -14 1 -20Q5 -12 3 -2Q6 -10 12 -13Q8 -6 9 0Z', fill));

export const flower = (x: number, y: number, r: number, fill: string): string =>
  [0, 72, 144, 216, 288]
    .map(angle =>
      disc(
        x + Math.cos((angle * Math.PI) / 180) * r * 0.6,
        y + Math.sin((angle * Math.PI) / 180) * r * 0.6,
        r * 0.45,
        fill,
      ),
    )
    .join('') + disc(x, y, r * 0.36, PALETTE.yellow);

export const planet = (x: number, y: number, r: number, fill: string, ring?: string): string =>
  disc(x, y, r, fill) +
  path(
    `M${round(x + r * 0.5)} ${round(y - r * 0.86)}A${r} ${r} 0 1 1 ${round(x - r * 0.86)} ${round(y + r * 0.5)}A${r * 1.1} ${r * 1.1} 0 0 0 ${round(x + r * 0.5)} ${round(y - r * 0.86)}Z`,
    shade(fill, -0.13),
  ) +
  (ring
    ? `<g transform="rotate(-18 ${x} ${y})">${stroke(`M${round(x - r * 0.95)} ${round(y - r * 0.1)}C${round(x - r * 2.2)} ${round(y + r * 0.3)} ${round(x - r)} ${round(y + r * 0.55)} ${x} ${round(y + r * 0.5)}C${round(x + r)} ${round(y + r * 0.55)} ${round(x + r * 2.2)} ${round(y + r * 0.3)} ${round(x + r * 0.95)} ${round(y - r * 0.1)}`, ring, r * 0.2)}</g>`
    : '');

export const seaweed = (x: number, y: number, height: number, fill: string): string =>
  stroke(
    `M${x} ${y}q-${round(height * 0.16)} -${round(height * 0.25)} 0 -${round(height * 0.5)}t0 -${round(height * 0.5)}`,
    fill,
    height * 0.13,
  );

export const coral = (x: number, y: number, height: number, fill: string): string =>
  at(
    x,
    y,
    height / 100,
    stroke('M0 0V-60M0 -20Q-28 -26 -28 -58M0 -34Q26 -38 27 -74M0 -60Q-4 -80 -10 -94M27 -54Q40 -60 42 -72', fill, 15),
  );

export function bubbles(x: number, y: number, count: number, seed: number, spread = 30, height = 120): string {
  const random = dice(seed);
  return Array.from({ length: count }, () => {
    const r = 3 + random() * 6;
    const [bx, by] = [x + (random() - 0.5) * spread, y - random() * height];
    return `<g fill="none" stroke="#fff" stroke-opacity=".75" stroke-width="1.8"><circle cx="${round(bx)}" cy="${round(by)}" r="${round(r)}"/></g>${disc(bx - r * 0.3, by - r * 0.3, r * 0.22, '#fff')}`;
  }).join('');
}

export function sprinkle(
  width: number,
  height: number,
  count: number,
  seed: number,
  draw: (x: number, y: number, size: number, index: number) => string,
): string {
  const random = dice(seed);
  // One in each cell of a loose grid, so that nothing clumps.
  const columns = Math.max(1, Math.round(Math.sqrt((count * width) / height)));
  const rows = Math.ceil(count / columns);
  return Array.from({ length: columns * rows }, (_, i) =>
    draw(
      ((i % columns) + 0.15 + random() * 0.7) * (width / columns),
      (Math.floor(i / columns) + 0.15 + random() * 0.7) * (height / rows),
      random(),
      i,
    ),
  ).join('');
}

/** Rays of light about a middle point. */
export function rays(x: number, y: number, r: number, fill: string, count = 12, gap = 0.5): string {
  const wedge = (Math.PI * 2) / count;
  return Array.from({ length: count }, (_, i) => {
    const from = i * wedge;
    const to = from + wedge * gap;
    return path(
      `M${x} ${y}L${round(x + Math.cos(from) * r)} ${round(y + Math.sin(from) * r)}L${round(x + Math.cos(to) * r)} ${round(y + Math.sin(to) * r)}Z`,
      fill,
    );
  }).join('');
}

/** A padlock: closed, friendly, golden. */
export const padlock = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    size / 100,
    stroke('M30 46V34C30 8 70 8 70 34V46', '#E8EDF7', 11, 4) +
      inked(box(18, 44, 64, 48, 13, PALETTE.yellow)) +
      path('M18 76V79Q18 92 31 92H69Q82 92 82 79V70Q70 84 18 76Z', shade(PALETTE.orange, 0.2)) +
      disc(50, 64, 7, PALETTE.ink) +
      box(46.5, 64, 7, 16, 3.5, PALETTE.ink) +
      box(25, 51, 20, 6, 3, '#FFF4C8'),
  );

/** Round badge with a tick. */
export const tick = (x: number, y: number, size: number, fill: string = PALETTE.green): string =>
  at(
    x,
    y,
    size / 100,
    inked(disc(50, 50, 42, fill), 5, PALETTE.white) + stroke('M30 52L45 66L71 36', PALETTE.white, 13),
  );

export const crossMark = (size: number, color: string, width: number, inset = 0.28): string => {
  const [a, b] = [round(size * inset), round(size * (1 - inset))];
  return stroke(`M${a} ${a}L${b} ${b}M${b} ${a}L${a} ${b}`, color, width);
};

/** The red or white round button with a cross. */
export const closeButton = (
  size: number,
  face: string = PALETTE.red,
  mark: string = PALETTE.white,
  rim: string = PALETTE.white,
): string => {
  const r = size / 2;
  return (
    disc(r, r + size * 0.03, r * 0.94, shade(face === PALETTE.white ? PALETTE.grey : face, -0.25)) +
    disc(r, r - size * 0.02, r * 0.92, rim) +
    disc(r, r - size * 0.02, r * 0.78, face) +
    at(0, -size * 0.02, 1, crossMark(size, mark, size * 0.11, 0.34))
  );
};

export const arrowMark = (
  size: number,
  color: string,
  direction: 'left' | 'right' = 'right',
  width = size * 0.14,
): string => {
  const m = size / 2;
  const [tail, tip] = direction === 'right' ? [size * 0.2, size * 0.8] : [size * 0.8, size * 0.2];
  const back = tip + (tail - tip) * 0.42;
  return stroke(
    `M${round(tail)} ${m}H${round(tip)}M${round(back)} ${round(m - size * 0.25)}L${round(tip)} ${m}L${round(back)} ${round(m + size * 0.25)}`,
    color,
    width,
  );
};

export const chevronMark = (
  size: number,
  color: string,
  direction: 'left' | 'right' | 'down' = 'right',
  width = size * 0.14,
): string => {
  const turn = { right: 0, down: 90, left: 180 }[direction];
  return `<g transform="rotate(${turn} ${size / 2} ${size / 2})">${stroke(`M${round(size * 0.38)} ${round(size * 0.24)}L${round(size * 0.64)} ${round(size * 0.5)}L${round(size * 0.38)} ${round(size * 0.76)}`, color, width)}</g>`;
};

export const checkMark = (size: number, color: string, width = size * 0.15): string =>
  stroke(
    `M${round(size * 0.2)} ${round(size * 0.53)}L${round(size * 0.42)} ${round(size * 0.73)}L${round(size * 0.8)} ${round(size * 0.3)}`,
    color,
    width,
  );

/**
 * Builds the SVG path texts of the figures to trace. The builders run once, when the module loads,
 * and join fixed coordinates, ovals and parts that several letters share; `FIGURES` then files the
 * results by set and name. Each text in a figure's list is one line. Order and direction count,
 * because the judge accepts only the line that is next and follows it from its first place.
 */
function toPoint(cx: number, cy: number, rx: number, ry: number, degrees: number): string {
  const angle = (degrees * Math.PI) / 180;
  // Rounding also removes the tiny errors of sine and cosine, so that a full oval ends at the
  // coordinates where it began: the bowl of "a" gives "149.2 153.7" at both -35 and -395 degrees.
  return [cx + rx * Math.cos(angle), cy + ry * Math.sin(angle)].map(value => Math.round(value * 10) / 10).join(' ');
}

/**
 * Part of an oval from one angle to another: 0 is its right end, 90 its foot, -90 its top. Falling angles turn to the
 * left, as in "c". Begins a line, or with "L" goes on with one.
 */
function round(cx: number, cy: number, rx: number, ry: number, from: number, to: number, begin = 'M'): string {
  const sweep = to > from ? 1 : 0;
  // An SVG arc that ends where it starts isn't drawn, so a full turn needs two. Each half must
  // also stay within 180 degrees, as the large-arc flag is 0. The circle, from -90 to -450, goes
  // from "150 0" through "150 300" at -270 and back.
  const middle = (from + to) / 2;
  const steps = [middle, to].map(angle => `A${rx} ${ry} 0 0 ${sweep} ${toPoint(cx, cy, rx, ry, angle)}`);
  return `${begin}${toPoint(cx, cy, rx, ry, from)}${steps.join('')}`;
}

/** The wave over an "ñ". */
function tilde(x: number, y: number): string {
  // `S` mirrors the control point before it, so the second half is the first one turned about the
  // middle at `x`, `y`. With 75 and 14 the wave runs from 17 to 133 across.
  return `M${x - 58} ${y + 12}C${x - 44} ${y - 30} ${x - 18} ${y - 20} ${x} ${y}S${x + 44} ${y + 30} ${x + 58} ${y - 12}`;
}

function buildShapes() {
  const corners = (count: number, radii: number[]) =>
    Array.from({ length: count + 1 }, (_, i) => {
      // The radii take turns. The count must be a multiple of their number, or the extra last
      // corner, which closes the outline, would miss the first one.
      const radius = radii[i % radii.length];
      return toPoint(160, 160, radius, radius, -90 - (i * 360) / count);
    });
  // Every outline ends at the point where it began. The judge looks only a little way ahead of the
  // ink, so touching the start doesn't count as reaching the end.
  return {
    square: ['M0 0V280H280V0H0'],
    triangle: ['M165 0L0 285H330L165 0'],
    circle: [round(150, 150, 150, 150, -90, -450)],
    rectangle: ['M0 0V220H380V0H0'],
    ellipse: [round(200, 125, 200, 125, -90, -450)],
    pentagon: [`M${corners(5, [160]).join('L')}`],
    rhombus: ['M130 0L0 150L130 300L260 150L130 0'],
    star: [`M${corners(10, [175, 82]).join('L')}`],
    heart: ['M165 78C140 -12 0 -14 0 96C0 186 100 232 165 296C230 232 330 186 330 96C330 -14 190 -12 165 78'],
  };
}

const digits = {
  1: ['M0 72L78 0V300'],
  2: [`${round(86, 84, 84, 84, -170, 35)}C124 188 58 236 0 300H178`],
  3: [`${round(84, 72, 76, 72, -155, 90)}${round(84, 222, 88, 78, -90, 152, 'L')}`],
  4: ['M132 0L0 204H190', 'M132 0V300'],
  5: [`M22 0L14 136${round(80, 203, 92, 97, -134, 148, 'L')}`, 'M22 0H158'],
  6: [`M134 0C54 40 0 116 0 208${round(88, 208, 88, 92, 180, -180, 'L')}`],
  7: ['M0 0H174L62 300'],
  8: [
    'M88 0C42 0 14 28 14 68C14 118 56 132 88 146C128 163 176 178 176 226C176 272 138 300 88 300C38 300 0 272 0 226C0 178 48 163 88 146C120 132 162 118 162 68C162 28 134 0 88 0',
  ],
  9: [`${round(88, 92, 88, 92, 0, -360)}C176 184 122 260 42 300`],
  0: [round(95, 150, 95, 150, -90, -450)],
};

function buildSmallLetters() {
  // Starts at the upper right and makes a full turn to the left. Its right end is at 164, where
  // the stems of "a", "d", "g" and "q" stand.
  const bowl = round(82, 207, 82, 93, -35, -395);
  // Starts on the stem at 0 and turns the other way, over the top first.
  const bowlOnStem = round(82, 207, 82, 93, 180, 540);
  // The radius 82 lifts the top of the arch from 196 to 114, where the short stem begins.
  const arch = 'M0 196A75 82 0 0 1 150 196V300';
  const short = 'M0 114V300';
  const long = 'M0 0V300';
  const n = [short, arch];
  return {
    a: [bowl, 'M164 114V300'],
    b: [long, bowlOnStem],
    c: [round(82, 207, 82, 93, -42, -318)],
    d: [bowl, 'M164 0V300'],
    e: [`M2 207H164${round(82, 207, 82, 93, 0, -318, 'L')}`],
    f: [`${round(112, 60, 60, 60, -38, -180)}V300`, 'M0 114H118'],
    g: [bowl, `M164 114V334${round(82, 334, 82, 76, 0, 146, 'L')}`],
    h: [long, arch],
    i: [short, 'M0 42V43'],
    j: [`M72 114V342${round(4, 342, 68, 68, 0, 128, 'L')}`, 'M72 42V43'],
    k: [long, 'M132 114L4 216L142 300'],
    l: ['M0 0V246Q0 300 54 300'],
    m: [short, 'M0 180A58 66 0 0 1 116 180V300', 'M116 180A58 66 0 0 1 232 180V300'],
    n,
    'n-es-mx': [...n, tilde(75, 14)],
    o: [round(84, 207, 84, 93, -90, -450)],
    p: ['M0 114V410', bowlOnStem],
    q: [bowl, 'M164 114V410'],
    r: [short, round(74, 196, 74, 82, -180, -48)],
    s: [
      'M130 148C120 126 100 114 72 114C38 114 10 130 10 160C10 190 40 199 72 206C106 213 138 222 138 254C138 284 106 300 70 300C38 300 12 288 0 262',
    ],
    t: ['M58 24V246Q58 300 112 300', 'M0 114H118'],
    u: ['M0 114V218A75 82 0 0 0 150 218V114', 'M150 114V300'],
    v: ['M0 114L76 300L152 114'],
    w: ['M0 114L58 300L116 134L174 300L232 114'],
    x: ['M0 114L144 300', 'M144 114L0 300'],
    y: ['M0 114L80 288', 'M160 114L24 410'],
    z: ['M4 114H140L0 300H146'],
  };
}

function buildCapitalLetters() {
  const stem = 'M0 0V300';
  const N = [stem, 'M0 0L190 300V0'];
  const O = round(115, 150, 115, 150, -90, -450);
  return {
    A: ['M105 0L0 300', 'M105 0L210 300', 'M38 192H172'],
    B: [stem, 'M0 0H80A71 71 0 0 1 80 142H0', 'M0 142H92A79 79 0 0 1 92 300H0'],
    C: [round(115, 150, 115, 150, -42, -318)],
    D: [stem, 'M0 0H54A150 150 0 0 1 54 300H0'],
    E: [stem, 'M0 0H165', 'M0 146H140', 'M0 300H165'],
    F: [stem, 'M0 0H165', 'M0 146H140'],
    G: [`${round(115, 150, 115, 150, -42, -352)}H136`],
    H: [stem, 'M190 0V300', 'M0 146H190'],
    I: [stem],
    J: ['M136 0V222A68 78 0 0 1 0 222'],
    K: [stem, 'M170 0L4 160L180 300'],
    L: ['M0 0V300H160'],
    M: [stem, 'M0 0L122 206L244 0V300'],
    N,
    'N-es-mx': [...N, tilde(95, -96)],
    O: [O],
    P: [stem, 'M0 0H88A81 81 0 0 1 88 162H0'],
    Q: [O, 'M140 222L226 312'],
    R: [stem, 'M0 0H84A78 78 0 0 1 84 156H0', 'M76 156L176 300'],
    S: [
      'M172 54C156 18 126 0 92 0C46 0 10 28 10 74C10 122 50 136 92 148C138 161 180 176 180 226C180 274 140 300 92 300C46 300 12 280 0 242',
    ],
    T: ['M95 0V300', 'M0 0H190'],
    U: ['M0 0V205A95 95 0 0 0 190 205V0'],
    V: ['M0 0L105 300L210 0'],
    W: ['M0 0L76 300L152 54L228 300L304 0'],
    X: ['M0 0L190 300', 'M190 0L0 300'],
    Y: ['M0 0L98 152', 'M196 0L98 152V300'],
    Z: ['M4 0H180L0 300H186'],
  };
}

/**
 * All that can be traced, as the middle of a round pen's lines, in the order and direction in which children learn to
 * write them. Capitals and digits stand between 0 and the baseline at 300, small letters begin at 114 and reach down to
 * 410. A line that begins where the last one ended is written without lifting the finger.
 */
export const FIGURES: Readonly<Record<string, Readonly<Record<string, readonly string[]>>>> = {
  shapes: buildShapes(),
  digits,
  smallLetters: buildSmallLetters(),
  capitalLetters: buildCapitalLetters(),
};

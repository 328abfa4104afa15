import { arc, around, type Drawing, open, outline, place, row, star } from './strokes';

export const circle = (x: number, y: number, r: number): Drawing => arc(x, y, r);
export const rect = (x: number, y: number, w: number, h: number): Drawing =>
  outline(`${x},${y} ${x + w},${y} ${x + w},${y + h} ${x},${y + h}`);
export const diamond = (x: number, y: number, rx: number, ry = rx): Drawing =>
  outline(`${x},${y - ry} ${x + rx},${y} ${x},${y + ry} ${x - rx},${y}`);
/** Pointed at both ends, from 0,0 upwards. */
export const leaf = (length: number, width: number): Drawing =>
  outline(`0,0 ${width / 2},${-length / 2}~ 0,${-length} ${-width / 2},${-length / 2}~`);
/** Pointed at 0,0 and round at the top. */
export const drop = (length: number, width: number): Drawing =>
  outline(`0,0 ${width / 2},${-length * 0.62}~ 0,${-length}~ ${-width / 2},${-length * 0.62}~`);
export const heart = (x: number, y: number, size: number): Drawing =>
  place(outline('0,30 -28,-2~ -50,30~ -34,66~ 0,100 34,66~ 50,30~ 28,-2~'), x, y, size / 100);
/** A star's outline. */
export const spikes = (count: number, radius: number, inner: number, turn = 0): Drawing =>
  outline(
    Array.from({ length: 2 * count }, (_, i) => {
      const angle = ((i * 180) / count - 90 + turn) * (Math.PI / 180);
      const r = i % 2 ? inner : radius;
      return `${r * Math.cos(angle)},${r * Math.sin(angle)}`;
    }).join(' '),
  );

const BULGE = 0.3;

/**
 * A woven knot: cords run slantwise through so many squares and turn back at the rim. At a place in `walls` they turn
 * back as well instead of crossing: "|" from left and right, "-" from above and below.
 */
function knot(columns: number, rows: number, walls: Record<string, '|' | '-'> = {}): Drawing {
  const seen = new Set<string>();
  const drawing: Drawing = [];
  for (let y = 0; y <= 2 * rows; y++) {
    for (let x = 0; x <= 2 * columns; x++) {
      if ((x + y) % 2 === 0) continue;
      const points: string[] = [];
      let [px, py, dx, dy] = [x, y, 1, 1];
      for (;;) {
        const wall = px === 0 || px === 2 * columns ? '|' : py === 0 || py === 2 * rows ? '-' : walls[`${px},${py}`];
        // The same place and direction end the round; run backwards it is the same cord.
        if (wall === '|') dx = px === 0 ? 1 : px === 2 * columns ? -1 : -dx;
        if (wall === '-') dy = py === 0 ? 1 : py === 2 * rows ? -1 : -dy;
        const key = `${px},${py},${dx},${dy}`;
        if (seen.has(key)) break;
        seen.add(key);
        const [bx, by] = wall === '|' ? [dx, -dy] : wall === '-' ? [-dx, dy] : [-dx, -dy];
        seen.add(`${px},${py},${bx},${by}`);
        // The two cords keep away from the wall between them.
        const [awayX, awayY] = [wall === '|' ? dx * BULGE : 0, wall === '-' ? dy * BULGE : 0];
        points.push(`${px + awayX},${py + awayY}~`);
        px += dx;
        py += dy;
      }
      if (points.length > 2) drawing.push(...outline(points.join(' ')));
    }
  }
  return drawing;
}

const inscribed = (corners: number, count: number): Drawing =>
  Array.from({ length: count }, (_, i) =>
    star(corners, 1, 100 * Math.cos(Math.PI / corners) ** i, (i * 180) / corners),
  ).flat();

const ring = (count: number, radius: number, draw: Drawing): Drawing => around(count, place(draw, 0, -radius));

/** Patterns that are built from few parts: stars, rosettes, chains, tiles and woven knots. */
export const ORNAMENTS: Record<string, Drawing> = {
  pentagram: star(5, 2),
  hexagram: [...star(6, 2), ...open('0,-100 0,-150')],
  star72: star(7, 2),
  star82: [...star(8, 2), ...open('0,100 0,190')],
  star92: star(9, 2),
  pentagramFramed: [...star(5, 2), ...star(5)],
  hexagramFramed: [...star(6, 2), ...star(6)],
  starRound: [...star(5, 2), ...circle(0, 0, 100), ...open('0,-100 0,-150')],
  hexagramRound: [...star(6, 2), ...circle(0, 0, 100), ...open('0,-100 0,-150')],
  squares4: inscribed(4, 4),
  triangles4: inscribed(3, 4),
  pentagons3: inscribed(5, 3),
  hexagons3: inscribed(6, 3),
  roundPentagon: [...circle(0, 0, 100), ...star(5), ...star(5, 1, 80.9, 36)],
  rings3: [...ring(3, 50, circle(0, 0, 70)), ...open('0,80 0,180')],
  rings4: ring(4, 80, circle(0, 0, 66)),
  rings5: [...ring(5, 95, circle(0, 0, 68)), ...open('0,115.7 0,230')],
  rings6: [...ring(6, 90, circle(0, 0, 58)), ...open('0,148 0,230')],
  rings8: ring(8, 100, circle(0, 0, 50)),
  petals3: [...around(3, leaf(100, 60)), ...circle(0, 0, 100)],
  petals5: [...around(5, leaf(100, 36), 36), ...open('0,100 0,180')],
  petalsCrossed: [...around(4, leaf(100, 42)), ...circle(0, 0, 56), ...open('0,100 0,190')],
  windmill6: [...around(6, outline('0,0 0,-100 50,-70')), ...open('0,100 0,190')],
  diamonds4: [...row(4, 60, () => diamond(0, 0, 45, 60)), ...open('-70,0 250,0')],
  circlesRow5: [...row(5, 64, () => circle(0, 0, 48)), ...open('-85,0 341,0')],
  crossedOvals3: around(3, arc(0, 0, 100, 40)),
  crossedRectsRound: [...rect(-100, -45, 200, 90), ...rect(-45, -100, 90, 200), ...circle(0, 0, 82)],
  tile: [...rect(-100, -100, 200, 200), ...diamond(0, 0, 100), ...rect(-50, -50, 100, 100), ...diamond(0, 0, 50)],
  scales: [...row(4, 80, () => circle(0, 0, 40)), ...row(3, 80, () => circle(40, 69.28, 40))],
  spiral: open('100,100 140,100 140,60 60,60 60,140 180,140 180,20 20,20 20,180 220,180'),
  knot32: knot(3, 2),
  knot42: knot(4, 2),
  knot52: knot(5, 2),
  knot33: knot(3, 3),
  knot43: knot(4, 3),
  rays4: [...circle(0, 0, 60), ...ring(4, 60, outline('0,0 30,-50 -30,-50')), ...open('0,110 0,165')],
  knot53b: knot(5, 3, { '3,2': '-', '7,2': '-', '3,4': '-', '7,4': '-', '5,2': '|', '5,4': '|' }),
  knot44a: knot(4, 4, { '4,3': '|', '4,5': '|', '3,4': '-', '5,4': '-' }),
  beads5: [...star(5), ...ring(5, 100, circle(0, 0, 34))],
  rays6: [...star(6, 1, 60), ...ring(6, 60, outline('0,0 28,-50 -28,-50')), ...open('0,110 0,150')],
  crossedTriangles: [...outline('0,0 200,100 200,0 0,100'), ...rect(50, -30, 100, 160)],
  diamondRing: around(5, diamond(0, -70, 50.9, 45)),
  butterflyKnot: [...around(2, outline('0,0 100,-80 100,80')), ...around(2, outline('0,0 45,-100 -45,-100'))],
  chainMixed: row(4, 66, i => (i % 2 ? diamond(0, 0, 52) : circle(0, 0, 44))),
  leavesRow: [...row(4, 70, () => leaf(180, 100)), ...open('0,0 210,0')],
};

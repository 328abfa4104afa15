import type { Point } from '../../../contract/arrange';
import { circle, diamond, drop, leaf, rect, ring, spikes, triangle } from '../shapes';
import { arc, around, both, type Drawing, open, outline, type Piece, place, row, star } from '../strokes';

/** The point on a wheel around 0,0 that lies this many degrees from its foot. */
const at = (angle: number, radius: number): string => {
  const turn = (angle * Math.PI) / 180;
  return `${radius * Math.sin(turn)},${radius * Math.cos(turn)}`;
};

/** A stripe of a rainbow: two arcs, upright at their ends, that meet in a point at either foot. */
const band = (end: number, outer: number, inner: number): Drawing => {
  const [[over], [under]] = [arc(0, -20, outer, outer, 180, 360), arc(0, -20, inner, inner, 360, 180)];
  const foot = (side: number): Point => ({ x: side * end, y: 12 });
  const pieces = [over, under].flatMap(({ pieces }, i): Piece[] => {
    const [start, stop, side] = [pieces[0].from, pieces.at(-1)!.to, i ? 1 : -1];
    return [
      { from: foot(side), to: start, bend: [foot(side), { x: start.x, y: -5 }], corner: true },
      ...pieces,
      { from: stop, to: foot(-side), bend: [{ x: stop.x, y: -5 }, foot(-side)], corner: false },
    ];
  });
  return [{ pieces, closed: true }];
};

export const OUTDOORS: Record<string, Drawing> = {
  house: [...outline('0,90 100,0 200,90 200,210 0,210'), ...diamond(100, 150, 100, 60), ...open('0,90 200,90')],
  houseCrossed: [
    ...rect(0, 90, 140, 130),
    ...open('0,90 70,0 140,90'),
    ...open('0,90 140,220'),
    ...open('140,90 0,220'),
  ],
  houseWithDoor: [...triangle(-20, 90, 240, 100), ...open('10,90 10,210 190,210 190,90'), ...diamond(100, 130, 40)],
  cottage: [...outline('0,80 100,0 200,80 200,190 0,190'), ...open('70,190 70,120 130,120 130,190')],
  tent: [...outline('0,150 110,0 220,150'), ...open('75,150 110,0 145,150'), ...outline('110,0 110,-50 160,-25')],
  tipi: [...outline('0,170 130,-30 90,-30 220,170'), ...diamond(110, 120, 32, 50), ...open('110,70 110,170')],
  castle: [
    ...outline('0,0 0,170 220,170 220,0 185,0 185,35 150,35 150,70 70,70 70,35 35,35 35,0'),
    ...open('80,170 80,125~ 110,105~ 140,125~ 140,170'),
  ],
  tower: [
    ...outline('-50,150 -50,-40 50,-40 50,150'),
    ...open('-50,-40 -85,-40 0,-130 85,-40 50,-40'),
    ...diamond(0, 55, 50, 95),
  ],
  lighthouse: [
    ...outline('-70,150 -45,-60 45,-60 70,150'),
    ...outline('0,-60 35,-105 0,-150 -35,-105'),
    ...both(outline('35,-105 130,-140 130,-70')),
    ...open('-58,45 58,45'),
  ],
  windmill: [
    ...outline('0,-20 18,32 38,150 -38,150 -18,32'),
    ...open('-18,32 18,32'),
    ...place(around(4, outline('0,0 0,-110 35,-104'), 35.7), 0, -20),
  ],
  pyramid: [
    ...row(3, 80, () => outline('0,0 40,-70 80,0')),
    ...place(
      row(2, 80, () => outline('0,0 40,-70 80,0')),
      40,
      -70,
    ),
    ...outline('80,-140 120,-210 160,-140'),
    ...open('120,-210 120,-260'),
  ],
  flag: [...open('0,180 0,0 60,20~ 120,0 120,80 60,100~ 0,80'), ...outline('0,180 40,215 -40,215')],
  snowman: [
    ...circle(0, 60, 70),
    ...circle(0, -45, 46),
    ...outline('-68,-78 68,-78 0,-170'),
    ...open('-120,20 0,70 120,20'),
  ],
  sun: [...spikes(8, 100, 60), ...circle(0, 0, 60), ...open('-55.4,23 0,36~ 55.4,23')],
  planet: [...circle(0, 0, 70), ...place(arc(0, 0, 130, 38), 0, 0, 1, -18)],
  moon: [
    ...outline('40,-90 -60,-60~ -60,60~ 40,90 -10,0~'),
    ...place(spikes(5, 48, 22, -90), 88, -90),
    ...open('-3,28 -42,34'),
  ],
  cloudRain: [
    ...outline('-110,20 -115,-30~ -65,-40 -45,-90~ 30,-80 85,-85~ 90,-25 130,-10~ 110,20'),
    ...row(3, 70, () => place(drop(75, 44), -70, 20, 1, 180)),
    ...open('-65,-40 -40,-25~ -10,-35'),
  ],
  bolt: [...outline('90,0 20,110 75,110 50,200 150,75 95,75 130,0'), ...open('75,110 95,75')],
  fir: [
    ...outline('100,0 150,70 125,70 175,140 120,140 120,180 80,180 80,140 25,140 75,70 50,70'),
    ...open('80,140 120,140'),
  ],
  tree: [
    ...outline('-30,70 -95,60~ -85,0 -100,-60~ -30,-70 0,-125~ 30,-70 100,-60~ 85,0 95,60~ 30,70'),
    ...open('-30,70 -30,150 30,150 30,70'),
  ],
  christmasTree: [
    ...outline('0,-130 60,-45 -60,-45'),
    ...outline('0,-78 78,15 -78,15'),
    ...outline('0,-20 98,85 -98,85'),
    ...outline('0,85 32,130 -32,130'),
    ...open('0,-130 0,-170'),
  ],
  mushroom: [
    ...outline('-105,0 -80,-80~ 0,-110~ 80,-80~ 105,0'),
    ...open('-35,0 -45,100 45,100 35,0'),
    ...diamond(0, -38, 34, 38),
  ],
  tulip: [
    ...outline('-55,-100 -28,-60 0,-105 28,-60 55,-100 50,-10~ 0,20 -50,-10~'),
    ...open('0,20 0,160'),
    ...both(outline('0,120 60,30 50,100~')),
  ],
  daisy: [...around(6, place(leaf(60, 42), 0, -38)), ...circle(0, 0, 38), ...open('0,38 0,170')],
  cactus: [
    ...outline(
      '-25,120 -25,50 -85,50 -85,-30 -55,-30 -55,15 -25,15 -25,-90 25,-90 25,-20 55,-20 55,-60 85,-60 85,15 25,15 25,120',
    ),
    ...open('0,-90 0,120'),
  ],
  leafVeined: [...leaf(210, 130), ...open('0,-210 0,60'), ...diamond(0, -105, 62, 50)],
  acorn: [
    ...outline('-75,-20 75,-20 60,50~ 0,110 -60,50~'),
    ...open('-75,-20 -70,-75~ 0,-95~ 70,-75~ 75,-20'),
    ...outline('0,-20 -35,-55 0,-93 35,-55'),
  ],
  lily: [...around(5, leaf(100, 36), 36), ...open('0,100 0,180')],
  dahlia: [...star(8, 2), ...open('0,100 0,190')],
  anemone: [...around(4, leaf(100, 42)), ...circle(0, 0, 56), ...open('0,100 0,190')],
  clover: [...ring(3, 50, circle(0, 0, 70)), ...open('0,80 0,180')],
  buttercup: [...ring(5, 95, circle(0, 0, 68)), ...open('0,115.7 0,230')],
  aster: [...ring(6, 90, circle(0, 0, 58)), ...open('0,148 0,230')],
  blossom: ring(4, 80, circle(0, 0, 66)),
  wreath: ring(8, 100, circle(0, 0, 50)),
  fairyCastle: [
    ...outline(
      '-210,186 -210,0 -180,-105 -150,0 -150,70 -32,70 -32,-70 0,-186 32,-70 32,70 150,70 150,0 180,-105 210,0 210,186 45,186 42,140~ 0,105~ -42,140~ -45,186',
    ),
    ...both(outline('180,-105 252,0 108,0')),
    ...outline('0,-186 78,-70 -78,-70'),
  ],
  circusTent: [
    ...both(outline('0,-110 130,5 150,186 75,186 45,15')),
    ...outline('0,-110 225,-20 185,35~ 130,5 92,55~ 45,15 0,60~ -45,15 -92,55~ -130,5 -185,35~ -225,-20'),
    ...outline('0,-110 0,-186 75,-150'),
  ],
  palmIsland: [
    ...outline(
      '-25,-70 -26,40~ -34,130 -120,142~ -210,186 -158,207~ -105,186 -53,207~ 0,186 53,207~ 105,186 158,207~ 210,186 120,142~ 34,130 26,40~ 25,-70',
    ),
    ...both(outline('25,-70 110,-48~ 165,42 74,-14~')),
    ...both(outline('25,-70 130,-128~ 240,-70 133,-88~')),
    ...both(outline('25,-70 14,-160~ 72,-210 58,-150~')),
  ],
  sunrise: [
    ...outline('-270,150 -135,-110 0,70 135,-110 270,150'),
    ...both(open('72.4,-26.5 99,8 125.5,-27 152,8 178.4,-26.5')),
    ...arc(0, 35, 95, 95, 220.4, 319.6),
    ...place(leaf(85, 28), 0, -59.5),
    ...both(place(leaf(85, 28), 39.6, -50.8, 1, 35)),
  ],
  rainbow: [
    ...both(
      outline(
        '182,12 235,-10~ 265,30~ 238,62 240,97~ 200,112~ 174,90 160,112~ 118,112~ 104,90 78,112~ 38,97~ 40,62 13,30~ 43,-10~ 96,12 120,-5~ 158,-5~',
      ),
    ),
    ...band(182, 205, 160),
    ...band(96, 118, 73),
  ],
  ferrisWheel: [
    ...outline(`${at(0, 42)} ${at(-25, 200)} ${at(25, 200)}`),
    ...[1, 2, 3, 4, 5].flatMap(i => {
      const middle = i * 60;
      return outline(
        `${at(middle, 42)} ${at(middle - 14, 140)} ${at(middle - 14, 172)}~ ${at(middle, 195)}~ ${at(middle + 14, 172)}~ ${at(middle + 14, 140)}`,
      );
    }),
    ...circle(0, 0, 42),
    ...circle(0, 0, 140),
  ],
  spiderWeb: place(
    [
      ...[0, 1, 2, 3].flatMap(i => open(`${at(i * 45 + 22.5, 186)} ${at(i * 45 + 202.5, 186)}`)),
      ...[100, 186].flatMap(r =>
        outline(Array.from({ length: 8 }, (_, i) => `${at(i * 45 + 22.5, r)} ${at(i * 45 + 45, r * 0.8)}~`).join(' ')),
      ),
      ...around(4, open(`${at(22.5, 186)} ${at(67.5, 186)}`)),
    ],
    0,
    0,
    1.2,
    0,
    1,
  ),
};

/** The places where our things stand: each fills a box of any size and gives the height of its floor. */
import { box, dice, disc, oval, path, round, stroke } from './ink';
import {
  bubbles,
  bush,
  cloud,
  coral,
  flower,
  grass,
  hills,
  pine,
  planet,
  rays,
  roundTree,
  seaweed,
  sparkle,
  sprinkle,
} from './scenery';
import { PALETTE, shade } from './style';

export interface Stage {
  /** Where things stand, as a part of the height. */
  floor: number;
  draw(width: number, height: number, seed: number): string;
}

const fill = (width: number, height: number, color: string) =>
  `<path d="M0 0H${round(width)}V${round(height)}H0Z" fill="${color}"/>`;

const clouds = (width: number, height: number, seed: number, color = '#FFFFFF', count = 3) => {
  const random = dice(seed + 7);
  return Array.from({ length: count }, (_, i) =>
    cloud(
      ((i + random() * 0.6) * width) / count,
      height * (0.04 + random() * 0.2),
      width * (0.16 + random() * 0.12),
      color,
    ),
  ).join('');
};

const stars = (width: number, height: number, seed: number, color = '#FFFFFF') =>
  sprinkle(width, height, Math.round((width * height) / 1500) + 8, seed, (x, y, size) =>
    size > 0.75 ? sparkle(x, y, 2.5 + size * 3, color) : disc(x, y, 0.7 + size, color),
  );

export const STAGES: Record<string, Stage> = {
  meadow: {
    floor: 0.86,
    draw: (w, h, seed) =>
      fill(w, h, '#A9E3FB') +
      disc(w * 0.84, h * 0.2, h * 0.11, '#FFE58A') +
      clouds(w, h, seed) +
      hills(w, h * 0.62, h, '#9EDD79', { waves: 2, height: h * 0.14, shift: (seed * 37) % 60 }) +
      hills(w, h * 0.76, h, '#7DCB5B', { waves: 3, height: h * 0.08, shift: (seed * 53) % 80 }) +
      sprinkle(w, h * 0.16, 9, seed, (x, y, size, i) =>
        i % 3
          ? grass(x, h * 0.84 + y, 7 + size * 4, '#5FB548')
          : flower(x, h * 0.84 + y, 3.6, [PALETTE.pink, PALETTE.white, '#FFB86B'][i % 3 === 0 ? (i / 3) % 3 : 0]),
      ),
  },
  forest: {
    floor: 0.88,
    draw: (w, h, seed) =>
      fill(w, h, '#C9F0D0') +
      sprinkle(w, 1, 7, seed, (x, _y, size) => pine(x, h * 0.74, h * (0.45 + size * 0.25), '#9BD9A5', '#9BC79B')) +
      hills(w, h * 0.72, h, '#8BD07F', { waves: 2, height: h * 0.06 }) +
      roundTree(w * 0.06, h * 0.84, h * 0.62, '#55BB6C') +
      pine(w * 0.95, h * 0.84, h * 0.66, '#43AE7A') +
      hills(w, h * 0.82, h, '#68BE62', { waves: 3, height: h * 0.05, shift: (seed * 31) % 50 }) +
      bush(w * 0.72, h * 0.78, w * 0.13, '#4FAF5C'),
  },
  sea: {
    floor: 0.8,
    draw: (w, h, seed) =>
      fill(w, h, '#BFEAFD') +
      disc(w * 0.2, h * 0.2, h * 0.1, '#FFE58A') +
      clouds(w, h, seed) +
      path(`M0 ${h * 0.58}H${w}V${h}H0Z`, '#5FC4EF') +
      hills(w, h * 0.74, h, '#43AFE3', { waves: 5, height: h * 0.05 }) +
      hills(w, h * 0.88, h, '#2F97D3', { waves: 4, height: h * 0.05, shift: 20 }),
  },
  beach: {
    floor: 0.88,
    draw: (w, h, seed) =>
      fill(w, h, '#BDEBFB') +
      clouds(w, h, seed) +
      path(`M0 ${h * 0.5}H${w}V${h}H0Z`, '#4FC3E8') +
      stroke(`M${w * 0.1} ${h * 0.58}h${w * 0.12}M${w * 0.6} ${h * 0.56}h${w * 0.16}`, '#9BE0F5', 2.5) +
      hills(w, h * 0.72, h, '#FFF6DC', { waves: 2, height: h * 0.07 }) +
      hills(w, h * 0.76, h, '#FBDD9A', { waves: 2, height: h * 0.07 }) +
      sprinkle(w, h * 0.16, 14, seed, (x, y, size) => disc(x, h * 0.82 + y, 0.8 + size, '#EBC477')),
  },
  underwater: {
    floor: 0.86,
    draw: (w, h, seed) =>
      fill(w, h, '#4DBFE6') +
      path(
        `M${w * 0.1} 0L${w * 0.24} 0L${w * 0.12} ${h}H${-w * 0.1}ZM${w * 0.5} 0L${w * 0.7} 0L${w * 0.62} ${h}H${w * 0.34}Z`,
        '#66CBED',
      ) +
      hills(w, h * 0.78, h, '#3AA9D6', { waves: 2, height: h * 0.1 }) +
      hills(w, h * 0.88, h, '#F6DC9C', { waves: 3, height: h * 0.05, shift: 30 }) +
      seaweed(w * 0.08, h * 0.92, h * 0.46, '#3DBE8B') +
      seaweed(w * 0.14, h * 0.94, h * 0.3, '#63D09C') +
      coral(w * 0.92, h * 0.95, h * 0.4, '#FF8FA6') +
      bubbles(w * 0.78, h * 0.6, 5, seed, w * 0.2, h * 0.5) +
      bubbles(w * 0.3, h * 0.4, 4, seed + 1, w * 0.2, h * 0.4),
  },
  space: {
    floor: 0.9,
    draw: (w, h, seed) =>
      fill(w, h, '#3C3F93') +
      path(
        `M0 ${h * 0.3}Q${w * 0.4} ${h * 0.05} ${w} ${h * 0.25}V${h * 0.6}Q${w * 0.5} ${h * 0.35} 0 ${h * 0.62}Z`,
        '#4A4CA6',
      ) +
      stars(w, h, seed) +
      planet(w * 0.86, h * 0.22, h * 0.12, '#F9A26C', '#FFD9A8') +
      planet(w * 0.12, h * 0.2, h * 0.07, '#7BD8D0') +
      hills(w, h * 0.8, h, '#A0A8F3', { waves: 2, height: h * 0.08 }) +
      oval(w * 0.2, h * 0.92, w * 0.07, h * 0.03, '#8790E4') +
      oval(w * 0.72, h * 0.9, w * 0.1, h * 0.035, '#8790E4'),
  },
  night: {
    floor: 0.88,
    draw: (w, h, seed) =>
      fill(w, h, '#47519F') +
      stars(w, h * 0.7, seed, '#FFF3B8') +
      disc(w * 0.82, h * 0.22, h * 0.13, '#FFE99B') +
      disc(w * 0.78, h * 0.19, h * 0.11, '#47519F') +
      hills(w, h * 0.72, h, '#3F7F88', { waves: 2, height: h * 0.12 }) +
      hills(w, h * 0.82, h, '#33686F', { waves: 3, height: h * 0.06 }),
  },
  snow: {
    floor: 0.88,
    draw: (w, h, seed) =>
      fill(w, h, '#BFE0F8') +
      sprinkle(w, 1, 5, seed, (x, _y, size) => pine(x, h * 0.76, h * (0.4 + size * 0.2), '#8CC6D6', '#9AB6C4')) +
      hills(w, h * 0.72, h, '#E4F2FC', { waves: 2, height: h * 0.1 }) +
      hills(w, h * 0.82, h, '#FFFFFF', { waves: 3, height: h * 0.06, shift: 25 }) +
      sprinkle(w, h * 0.8, 26, seed + 3, (x, y, size) => disc(x, y, 1.2 + size * 1.6, '#FFFFFF')),
  },
  desert: {
    floor: 0.87,
    draw: (w, h, seed) =>
      fill(w, h, '#FFE3B0') +
      disc(w * 0.78, h * 0.24, h * 0.14, '#FFC35C') +
      hills(w, h * 0.66, h, '#F8C177', { waves: 2, height: h * 0.14, shift: (seed * 17) % 60 }) +
      hills(w, h * 0.8, h, '#EFA85C', { waves: 2, height: h * 0.09 }),
  },
  room: {
    floor: 0.87,
    draw: (w, h) =>
      fill(w, h, '#FFE9C9') +
      sprinkle(w, h * 0.72, 24, 4, (x, y) => disc(x, y, 2.2, '#FFDCAB')) +
      path(`M0 ${h * 0.74}H${w}V${h}H0Z`, '#D99A67') +
      path(`M0 ${h * 0.72}H${w}V${h * 0.76}H0Z`, '#FFF8EC') +
      box(w * 0.08, h * 0.12, w * 0.2, h * 0.34, 6, '#FFFFFF') +
      box(w * 0.095, h * 0.145, w * 0.17, h * 0.29, 4, '#9BDDF8') +
      stroke(`M${w * 0.18} ${h * 0.14}V${h * 0.44}M${w * 0.09} ${h * 0.29}H${w * 0.27}`, '#FFFFFF', 3) +
      oval(w * 0.52, h * 0.9, w * 0.3, h * 0.065, '#8FCFC4'),
  },
  kitchen: {
    floor: 0.82,
    draw: (w, h) =>
      fill(w, h, '#C8EFE6') +
      Array.from({ length: Math.ceil(w / 26) * 3 }, (_, i) =>
        box(
          (i % Math.ceil(w / 26)) * 26 + 1,
          Math.floor(i / Math.ceil(w / 26)) * 26 + h * 0.1,
          24,
          24,
          3,
          i % 2 ? '#D6F5EE' : '#BDE9DF',
        ),
      ).join('') +
      path(`M0 ${h * 0.72}H${w}V${h}H0Z`, '#F5B776') +
      path(`M0 ${h * 0.72}H${w}V${h * 0.77}H0Z`, '#FFD3A1') +
      path(`M0 ${h * 0.92}H${w}V${h}H0Z`, '#E39B58'),
  },
  shelf: {
    floor: 0.82,
    draw: (w, h) =>
      fill(w, h, '#CBD6FB') +
      sprinkle(w, h, 16, 9, (x, y) => sparkle(x, y, 6, '#DCE4FF')) +
      box(w * 0.05, h * 0.8, w * 0.9, h * 0.07, h * 0.035, '#B27A50') +
      box(w * 0.05, h * 0.8, w * 0.9, h * 0.035, h * 0.0175, '#CF9A6C') +
      path(
        `M${w * 0.16} ${h * 0.87}h${w * 0.05}q0 ${h * 0.09} ${-w * 0.05} ${h * 0.09}ZM${w * 0.84} ${h * 0.87}h${-w * 0.05}q0 ${h * 0.09} ${w * 0.05} ${h * 0.09}Z`,
        '#94633F',
      ),
  },
  city: {
    floor: 0.9,
    draw: (w, h, seed) => {
      const random = dice(seed + 2);
      const house = (x: number, width: number, height: number, color: string) =>
        box(x, h * 0.8 - height, width, height + 8, 4, color) +
        Array.from({ length: Math.max(1, Math.floor(height / 15)) * 2 }, (_, i) =>
          box(
            x + width * (0.2 + (i % 2) * 0.36),
            h * 0.8 - height + 7 + Math.floor(i / 2) * 14,
            width * 0.22,
            7,
            1.5,
            '#FFF3C8',
          ),
        ).join('');
      const colors = ['#F6A9A0', '#FFD08A', '#A9D8F0', '#C6B6F5', '#A5DDB8'];
      const count = Math.max(5, Math.round(w / 42));
      return (
        fill(w, h, '#CDEBFB') +
        clouds(w, h, seed) +
        Array.from({ length: count }, (_, i) =>
          house((i * w) / count + 2, w / count - 5, h * (0.28 + random() * 0.3), colors[(i + seed) % 5]),
        ).join('') +
        path(`M0 ${h * 0.8}H${w}V${h}H0Z`, '#A5B1CC') +
        stroke(`M${w * 0.04} ${h * 0.91}H${w}`, '#FFFFFF', 3).replace('<path', '<path stroke-dasharray="14 14"')
      );
    },
  },
  farm: {
    floor: 0.88,
    draw: (w, h, seed) =>
      fill(w, h, '#BDE8FA') +
      clouds(w, h, seed) +
      hills(w, h * 0.64, h, '#F6D77B', { waves: 2, height: h * 0.1 }) +
      path(`M${w * 0.7} ${h * 0.7}V${h * 0.42}L${w * 0.8} ${h * 0.28}L${w * 0.9} ${h * 0.42}V${h * 0.7}Z`, '#E8686A') +
      path(
        `M${w * 0.66} ${h * 0.44}L${w * 0.8} ${h * 0.24}L${w * 0.94} ${h * 0.44}L${w * 0.9} ${h * 0.46}L${w * 0.8} ${h * 0.32}L${w * 0.7} ${h * 0.46}Z`,
        '#FFFFFF',
      ) +
      box(w * 0.765, h * 0.52, w * 0.07, h * 0.18, 2, '#FFFFFF') +
      hills(w, h * 0.74, h, '#8FD068', { waves: 3, height: h * 0.06, shift: 20 }) +
      stroke(
        `M0 ${h * 0.74}H${w * 0.5}M0 ${h * 0.8}H${w * 0.5}${Array.from({ length: 5 }, (_, i) => `M${w * (0.04 + i * 0.1)} ${h * 0.69}V${h * 0.85}`).join('')}`,
        '#FFF3DC',
        3.5,
      ),
  },
  stage: {
    floor: 0.84,
    draw: (w, h) =>
      fill(w, h, '#7557D9') +
      path(`M${w * 0.5} ${-h * 0.1}L${w * 0.2} ${h * 0.84}H${w * 0.8}Z`, '#8C71EA') +
      path(`M0 ${h * 0.78}H${w}V${h}H0Z`, '#C98952') +
      path(`M0 ${h * 0.78}H${w}V${h * 0.82}H0Z`, '#E5AC74') +
      path(
        `M0 0H${w * 0.2}Q${w * 0.17} ${h * 0.5} ${w * 0.05} ${h * 0.8}H0ZM${w} 0H${w * 0.8}Q${w * 0.83} ${h * 0.5} ${w * 0.95} ${h * 0.8}H${w}Z`,
        '#F0636B',
      ) +
      Array.from({ length: 8 }, (_, i) => disc((i + 0.5) * (w / 8), 0, w / 15, i % 2 ? '#F0636B' : '#D94B57')).join(''),
  },
  /** No place at all: a plain sheet of colour with soft spots; the seed picks the colour. */
  plain: {
    floor: 0.84,
    draw: (w, h, seed) => {
      const color = ['#8FD3F7', '#A8DF8E', '#FFD37A', '#F9A8C4', '#B9A6F8', '#FFB38A', '#86DDD0'][seed % 7];
      return (
        fill(w, h, color) +
        sprinkle(w, h, 10, seed, (x, y, size) => disc(x, y, 6 + size * 13, shade(color, 0.16))) +
        oval(w / 2, h * 0.9, w * 0.36, h * 0.07, shade(color, -0.1))
      );
    },
  },
  burst: {
    floor: 0.86,
    draw: (w, h, seed) => {
      const color = ['#5FB9F5', '#F58F6B', '#8E78F2', '#4FC08D', '#F2779F', '#F2B13C'][seed % 6];
      return (
        fill(w, h, color) +
        rays(w / 2, h * 0.55, w, shade(color, 0.16), 14) +
        disc(w / 2, h * 0.55, h * 0.36, shade(color, 0.36))
      );
    },
  },
  board: {
    floor: 0.8,
    draw: (w, h, seed) =>
      fill(w, h, '#F6D9B0') +
      box(w * 0.05, h * 0.07, w * 0.9, h * 0.76, 8, '#C58B5B') +
      box(w * 0.08, h * 0.11, w * 0.84, h * 0.68, 5, '#3E8E7E') +
      sprinkle(
        w * 0.8,
        h * 0.6,
        8,
        seed,
        (x, y, size, i) =>
          `<g opacity=".35">${i % 2 ? stroke(`M${round(w * 0.1 + x)} ${round(h * 0.14 + y)}h${round(5 + size * 6)}`, '#FFFFFF', 2) : `<circle cx="${round(w * 0.1 + x)}" cy="${round(h * 0.14 + y)}" r="4" fill="none" stroke="#fff" stroke-width="2"/>`}</g>`,
      ) +
      box(w * 0.3, h * 0.83, w * 0.4, h * 0.035, 3, '#A36C40'),
  },
};

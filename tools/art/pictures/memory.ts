import { box } from '../../../art/ink';
import type { Picture } from '../picture';

const WIDTH = 812;
const HEIGHT = 406;
const CHECK = 58;

/** A checked picnic cloth, pale enough for the cards to stand out. */
function drawCloth(): string {
  const stripes = (length: number) => Array.from({ length: Math.ceil(length / CHECK / 2) }, (_, i) => i * 2 * CHECK);
  const down = stripes(WIDTH).map(x => box(x, 0, CHECK, HEIGHT, 0, '#EBCFA6'));
  const across = stripes(HEIGHT).map(y => box(0, y, WIDTH, CHECK, 0, '#EBCFA6'));
  // Darker where the stripes cross.
  const woven = [down, across].map(stripe => `<g opacity=".36">${stripe.join('')}</g>`);
  return box(0, 0, WIDTH, HEIGHT, 0, '#F6EDDD') + woven.join('');
}

export const memory: Picture[] = [
  { file: 'src/modules/memory/assets/bg@opt.png', width: WIDTH, height: HEIGHT, art: drawCloth() },
];

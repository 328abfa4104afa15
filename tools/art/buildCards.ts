/** Writes the cards of the pairs game as SVG texts for the game's page: `npx tsx tools/art/buildCards.ts`. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { optimize } from 'svgo';
import { at, box, disc, oval } from '../../art/ink';
import { drawMotif } from '../../art/motifs';
import { goldStar, rays } from '../../art/scenery';
import { PALETTE, shade } from '../../art/style';
import { document } from './picture';

const FACES = {
  fruits: 'apple pear banana orange lemon cherries strawberry grapes watermelon pineapple kiwi coconut',
  sweets: 'iceCream cake birthdayCake cupcake cookie doughnut sweet lollipop chocolate honey pancakes popcorn waffle',
  animals: 'cat butterfly rabbit cow pig elephant lion penguin owl frog turtle',
};

const WIDTH = 140;
const HEIGHT = 160;

/** Paler shapes in rows, every other row moved by half a step, and something big in the middle. */
function drawBack(color: string, shape: string, emblem: string): string {
  const places = Array.from({ length: 42 }, (_, i) => {
    const row = Math.floor(i / 6);
    return [(i % 6) * 28 + (row % 2) * 14 - 7, row * 27 - 1];
  });
  const pattern = places
    .map(([x, y]) => drawMotif(shape, { x: x - 7, y: y - 7, size: 14, silhouette: shade(color, 0.22) }))
    .join('');
  const middle = disc(70, 80, 54, shade(color, -0.14)) + disc(70, 80, 47, shade(color, 0.55));
  return box(0, 0, WIDTH, HEIGHT, 0, color) + pattern + middle + at(70, 80, 1.2, emblem);
}

const centred = (name: string, size: number) => drawMotif(name, { x: -size / 2, y: -size / 2, size });

const paw = [
  oval(0, 11, 17, 14, PALETTE.brown),
  ...[-19, -7, 7, 19].map(x => oval(x, Math.abs(x) > 10 ? -5 : -15, 6.5, 8.5, PALETTE.brown)),
].join('');

const BACKS = [
  drawBack(PALETTE.violet, 'star', goldStar(0, 1, 30)),
  drawBack(PALETTE.blue, 'circle', paw),
  drawBack(PALETTE.green, 'clover', centred('ladybird', 54)),
  drawBack(PALETTE.orange, 'diamond', rays(0, 0, 38, shade(PALETTE.yellow, 0.4)) + centred('sun', 56)),
  drawBack(PALETTE.pink, 'heart', centred('heart', 50)),
];

const toText = (art: string, width: number, height: number) =>
  optimize(document(art, width, height), { multipass: true, floatPrecision: 1, plugins: ['preset-default'] }).data;

const cards = {
  backs: BACKS.map(art => toText(art, WIDTH, HEIGHT)),
  faces: Object.values(FACES)
    .flatMap(names => names.split(' '))
    .map(name => toText(drawMotif(name), 100, 100)),
};
writeFileSync(join(__dirname, '../../src/modules/memory/cards.json'), `${JSON.stringify(cards, null, 1)}\n`);

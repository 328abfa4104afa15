/** The wardrobe of the dress-up game. Its sizes come from the game: what is drawn here fits the figure there. */
import { box, inked } from '../../../art/ink';
import { PALETTE } from '../../../art/style';
import {
  BACKGROUNDS,
  BAGS,
  BEARDS,
  GLASSES,
  HATS,
  type Measure,
  PANTS,
  SCARVES,
  SHOES,
} from '../../../src/modules/dress-up/wardrobe/measures';
import type { Picture } from '../picture';

const FOLDER = 'src/modules/dress-up';
const COLORS = [PALETTE.red, PALETTE.yellow, PALETTE.sky, PALETTE.green, PALETTE.violet, PALETTE.orange, PALETTE.pink];

const simple = (width: number, height: number, index: number) =>
  inked(box(3, 3, width - 6, height - 6, Math.min(width, height) / 3, COLORS[index % COLORS.length]), 2.6);

const first = (folder: string, measures: readonly Measure[], names = (id: number) => `${id}`): Picture[] =>
  measures.map(([width, height], index) => ({
    file: `${FOLDER}/assets/${folder}/${names(index + 1)}@opt.png`,
    width,
    height,
    art: simple(width, height, index),
  }));

const sized = (folder: string, count: number, width: number, height: number) =>
  first(
    folder,
    Array.from({ length: count }, (): Measure => [width, height]),
  );
const image = (name: string, width: number, height: number): Picture => ({
  file: `${FOLDER}/images/${name}@opt.png`,
  width,
  height,
  art: simple(width, height, name.length),
});

export const dressUp: Picture[] = [
  ...first('hats', HATS),
  ...first('glasses', GLASSES),
  ...first('shoes', SHOES),
  ...first('pants', PANTS),
  ...first('scarf', SCARVES),
  ...first('bags', BAGS, id => (id === 1 ? 'bag' : `bag-${id - 1}`)),
  ...first('beards', BEARDS),
  ...sized('hair', 20, 64, 64),
  ...first('backgrounds', BACKGROUNDS).map((picture, index) =>
    index < 7 ? picture : { ...picture, file: picture.file.replace('.png', '.webp') },
  ),
  ...first('backgrounds', BACKGROUNDS, id => `preview-${id}`).map(picture => ({ ...picture, width: 64, height: 64 })),
  ...Array.from({ length: 17 }, (_, id) => id)
    .filter(id => id !== 5)
    .map(id => ({ file: `${FOLDER}/assets/faces/${id}@opt.png`, width: 92, height: 76, art: simple(92, 76, id) })),
  image('shadow', 120, 16),
  image('delete', 34, 34),
  image('list-bg', 640, 360),
  image('add-skin', 132, 224),
  image('book-36', 36, 36),
  image('close-48', 48, 52),
  ...['face', 'hair', 'mustache', 'pants', 'jackets', 'shoes', 'scarf', 'glasses', 'bag', 'hat', 'bg', 'color'].map(
    name => image(`entity-${name}`, 56, 56),
  ),
  ...['hair', 'face', 'body', 'shoes', 'pants'].map(name => image(`${name}-standart`, 64, 64)),
];

import type { DressUpSkin } from '#/core/store/records';
import { moderateScale } from '#/shared/scaling';
import touchMaps from '../assets/touchMaps.json';
import type { ItemEntity } from '../entities';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import type { PictureItem, ShapeItem } from '../wardrobe/types';

type Item = Pick<PictureItem, 'imageStyle' | 'style'> | ShapeItem;

interface Place {
  /** Undefined for parts of the body. They can't be taken off, but hide what is behind them. */
  entity?: ItemEntity;
  find: (id: number, skin: DressUpSkin) => Item | undefined;
  /** A map for each thing, beginning with id 1: it tells which cells of the thing's box are painted. */
  maps: readonly string[];
  /**
   * Where the thing's place is measured from: the top of the part that carries it, or the bottom if `style` has a
   * `bottom`.
   */
  edge: number;
  middle?: number;
  isMirrored?: boolean;
}

const toBody = (map: string, width: number, height: number) => ({
  find: () => ({ imageStyle: { width, height } }),
  maps: [map],
});
const [head, torso, arm, legs, foot] = touchMaps.body;
const HEAD = toBody(head, 140, 138);
const TORSO = toBody(torso, 86, 74);
const ARM = toBody(arm, 84, 84);
const LEGS = toBody(legs, 56, 68);
const FOOT = toBody(foot, 40, 18);

const { beard, hat, glasses, hair, scarf, bag, jacket, shoes, pants } = DRESS_UP_ITEMS;

/** From the front to the back, in units of the layout from the figure's top left corner. */
const PLACES: readonly Place[] = [
  { entity: 'beard', find: id => beard[id], maps: touchMaps.beard, edge: 138 },
  { entity: 'hat', find: id => hat[id], maps: touchMaps.hat, edge: 138 },
  { entity: 'glasses', find: id => glasses[id], maps: touchMaps.glasses, edge: 72 },
  { entity: 'hair', find: findFrontHair, maps: touchMaps.hairFront, edge: 0 },
  { ...HEAD, edge: 0 },
  { entity: 'scarf', find: id => scarf[id], maps: touchMaps.scarf, edge: 126 },
  { entity: 'bag', find: id => bag[id], maps: touchMaps.bag, edge: 126 },
  { entity: 'jacket', find: id => jacket[id]?.body, maps: touchMaps.jacket, edge: 126 },
  { ...TORSO, edge: 126 },
  { ...ARM, edge: 122, middle: 52 },
  { ...ARM, edge: 122, middle: 148, isMirrored: true },
  { entity: 'shoes', find: id => shoes[id], maps: touchMaps.shoes, edge: 263, middle: 74, isMirrored: true },
  { entity: 'shoes', find: id => shoes[id], maps: touchMaps.shoes, edge: 263, middle: 126 },
  { ...FOOT, edge: 245, middle: 74, isMirrored: true },
  { ...FOOT, edge: 245, middle: 126 },
  { entity: 'pants', find: id => pants[id], maps: touchMaps.pants, edge: 194 },
  { ...LEGS, edge: 194 },
  { entity: 'hair', find: id => hair[id]?.back, maps: touchMaps.hairBack, edge: 0 },
];

/** The hair over the forehead, unless a hat covers it. */
function findFrontHair(id: number, skin: DressUpSkin): Item | undefined {
  return hat[skin.hat ?? 0]?.hideHair ? undefined : hair[id]?.front;
}

const UNIT = moderateScale(1);
const GRID = 12;

function isPainted(place: Place, skin: DressUpSkin, x: number, y: number): boolean {
  const { entity, find, maps, edge, middle = 100, isMirrored } = place;
  const id = entity ? (skin[entity] ?? 0) : 1;
  const item = find(id, skin);
  if (!item) return false;
  const [width, height] =
    'attrs' in item
      ? [item.attrs.width / UNIT, item.attrs.height / UNIT]
      : [item.imageStyle.width, item.imageStyle.height];
  const { top = 0, bottom } = item.style ?? {};
  const highest = bottom === undefined ? edge + top / UNIT : edge - bottom / UNIT - height;
  const across = (x - middle) / width + 0.5;
  const column = Math.floor((isMirrored ? 1 - across : across) * GRID);
  const row = Math.floor(((y - highest) / height) * GRID);
  if (column < 0 || column >= GRID || row < 0 || row >= GRID) return false;
  // A map has three hexadecimal digits for each row, and in them a bit for each cell.
  const cells = Number.parseInt(maps[id - 1].slice(row * 3, row * 3 + 3), 16);
  return Boolean(cells & (1 << (GRID - 1 - column)));
}

/** The worn thing that is seen at this point of the figure. */
export function findWorn(skin: DressUpSkin, x: number, y: number): ItemEntity | undefined {
  return PLACES.find(place => isPainted(place, skin, x, y))?.entity;
}

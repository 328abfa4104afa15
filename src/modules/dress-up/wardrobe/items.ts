/*
 * Joins the lists of pictures, shapes and measures into tables of items, once, when the module
 * loads. Entries belong together only by their position, so an insertion in one list must be made
 * at the same position in its partners. In the tables, `imageStyle` stays in layout units, while
 * `style` and `attrs` have already been through `moderateScale` and must not be scaled again.
 */
import type { OpenSource } from '#/shared/AssetsService';
import { moderateScale } from '#/shared/scaling';

import { BEARD_SHAPES } from './beardShapes';
import type { HairLayer } from './hairPieces';
import { HAIR_SHAPES } from './hairShapes';
import type { Measure } from './measures';
import * as measures from './measures';
import { PICTURES } from './pictures';
import type { BackgroundItem, BeardItem, HairItem, JacketItem, PictureItem, ShapeItem, Size, Table } from './types';

/** Ids count from 1, in the order of the list. */
const number = <Entry, Item>(list: readonly Entry[], make: (entry: Entry, index: number) => Item): Table<Item> =>
  Object.fromEntries(list.map((entry, index) => [index + 1, make(entry, index)]));

/**
 * Drops the place, if there is one, and leaves the size unscaled.
 */
const toSize = ([width, height]: Measure): Size => ({ width, height });

/**
 * A measure without a place gets an inset of 0. Hat 20, [218, 82, 122], keeps 218 by 82 as its
 * size and gets a `bottom` of 122, scaled.
 */
const toItem = (image: OpenSource, measure: Measure, side: 'top' | 'bottom'): PictureItem => ({
  image,
  imageStyle: toSize(measure),
  style: { [side]: moderateScale(measure[2] ?? 0) },
});

const toLayer = ({ width, height, top, svg }: HairLayer): ShapeItem => ({
  svg,
  attrs: { width: moderateScale(width), height: moderateScale(height) },
  style: { top: moderateScale(top) },
});

/**
 * The index counts from 0 and ids from 1, so index 32 is hat 33, the one item here whose
 * `hideHair` is false.
 */
const hat = number(PICTURES.hats, (image, index) => ({
  ...toItem(image, measures.HATS[index], 'bottom'),
  hideHair: index + 1 !== measures.HAT_OVER_HAIR,
}));

/**
 * Unlike `toItem`, this gives the size twice: unscaled in `imageStyle` and scaled in `style`,
 * beside the inset.
 */
const scarf = number(PICTURES.scarf, (image, index): PictureItem => {
  const [width, height, top] = measures.SCARVES[index];
  return {
    image,
    imageStyle: { width, height },
    style: { top: moderateScale(top ?? 0), width: moderateScale(width), height: moderateScale(height) },
  };
});

/**
 * Three lists meet here by index. A beard picture without a measure would throw while the module
 * loads, as `undefined` can't be destructured.
 */
const beard = number(PICTURES.beards, (image, index): BeardItem => {
  const [width, height, bottom] = measures.BEARDS[index];
  return {
    image,
    svg: BEARD_SHAPES[index],
    attrs: { width: moderateScale(width), height: moderateScale(height) },
    style: { bottom: moderateScale(bottom ?? 0) },
  };
});

/**
 * The shapes, not the pictures, decide how many hairstyles there are. A style may lack either
 * layer, which then stays undefined.
 */
const hair = number(
  HAIR_SHAPES,
  ({ front, back }, index): HairItem => ({
    image: PICTURES.hair[index],
    front: front && toLayer(front),
    back: back && toLayer(back),
  }),
);

/**
 * A back appears only if the jacket has both a picture and a measure for it; with one of them
 * missing it is left out.
 */
const jacket = number(PICTURES.jackets, ({ tile, body, back, sleeve }, index): JacketItem => {
  const sizes = measures.JACKETS[index];
  return {
    image: tile,
    body: toItem(body, sizes.body, 'top'),
    back: back && sizes.back ? toItem(back, sizes.back, 'top') : undefined,
    sleeve: sleeve ? { image: sleeve } : undefined,
  };
});

/**
 * Having a ground colour is what makes a background move. `TILE_GROUNDS` has seven entries, so
 * background 7 is animated, while background 8 reads past the end, gets undefined and stands
 * still.
 */
const background = number(PICTURES.backgrounds, (image, index): BackgroundItem => {
  const backgroundColor = measures.TILE_GROUNDS[index];
  return {
    image,
    preview: PICTURES.previews[index],
    imageStyle: toSize(measures.BACKGROUNDS[index]),
    backgroundColor,
    animated: backgroundColor !== undefined,
  };
});

/** Everything that a figure can wear, and the places where it can stand, by id. */
export const DRESS_UP_ITEMS = {
  background,
  hair,
  hat,
  scarf,
  bag: number(PICTURES.bags, (image, index) => toItem(image, measures.BAGS[index], 'top')),
  beard,
  glasses: number(PICTURES.glasses, (image, index) => toItem(image, measures.GLASSES[index], 'top')),
  pants: number(PICTURES.pants, (image, index): PictureItem => ({ image, imageStyle: toSize(measures.PANTS[index]) })),
  shoes: number(PICTURES.shoes, (image, index) => toItem(image, measures.SHOES[index], 'bottom')),
  jacket,
};

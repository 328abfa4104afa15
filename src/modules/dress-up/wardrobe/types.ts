import type { AnySource } from '#/shared/getSource';

/** In units of the layout, before `moderateScale`. */
export interface Size {
  width: number;
  height: number;
}

/** Insets on the part of the body that carries the thing; already scaled, as everything called `style` here. */
export type Place = Partial<Record<'top' | 'bottom' | 'width' | 'height', number>>;

/** Something worn that is one picture; the same picture offers it in the list. */
export interface PictureItem {
  image: AnySource;
  imageStyle: Size;
  style?: Place;
  /** A hat that leaves no room for the hair over the forehead. */
  hideHair?: boolean;
}

/** A drawing in a colour that the child has chosen. */
export interface ShapeItem {
  svg: (color?: string) => string;
  /** The size it is drawn at, scaled. */
  attrs: Size;
  style: Place;
}

export interface BeardItem extends ShapeItem {
  image: AnySource;
}

export interface HairItem {
  image: AnySource;
  front?: ShapeItem;
  back?: ShapeItem;
}

export interface JacketItem {
  image: AnySource;
  body?: PictureItem;
  back?: PictureItem;
  sleeve?: { image: AnySource };
}

export interface BackgroundItem {
  image: AnySource;
  preview: AnySource;
  imageStyle: Size;
  /** Under the tiles of a background that moves. */
  backgroundColor?: string;
  animated: boolean;
}

export type Table<Item> = Readonly<Record<number, Item>>;

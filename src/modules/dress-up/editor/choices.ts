/*
 * Builds the tiles that the editor lists for one part of the figure. `getChoices` hands the part
 * to one of three builders, for colours, wearable things or backgrounds, and each gives back the
 * same `Choice` shape. The `skin` of a tile holds just the one field that the tile changes, so it
 * can be laid over the skin that is worn.
 */
import type { DressUpSkin } from '#/core/store/records';
import type { ColorWord } from '#/shared/games/colorWords';
import type { AnySource } from '#/shared/getSource';
import type { ColoredEntity, Entity, ItemEntity } from '../entities';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import { PICTURES } from '../wardrobe/pictures';

/** What one tile of the list does to the figure. */
export type Choice =
  | { kind: 'color'; color: string; name: ColorWord; number: number; skin: Partial<DressUpSkin> }
  /** Without an `id` the tile takes off what is worn. */
  | { kind: 'thing'; id?: number; picture: AnySource; skin: Partial<DressUpSkin> };

const HAIR_COLORS = [
  ...['#616066', '#A695A1', '#C2A891', '#C08F6E', '#6F3D30', '#85706B', '#B9713A', '#72361C', '#C05446'],
  ...['#F6EADC', '#FCFDF7', '#D05C6D', '#EA984E', '#664C4F', '#E5580B', '#F1B211', '#00D1EE', '#00CFB6'],
  ...['#FF59EE', '#FF59A9', '#FF4040', '#FFCF26', '#FFCF26', '#000000', '#FFFFFF', '#62D960', '#00E3E3'],
];

export const COLORS: Record<ColoredEntity, readonly string[]> = {
  skin: [
    ...['#E0B185', '#FFE0C4', '#CB8442', '#DB9166', '#A4866A', '#E3AEA6', '#BB6D49', '#A63901', '#E5A174'],
    ...['#6DB0C2', '#E26812', '#A98BB8', '#ADAABD', '#DB984A', '#FFE7A9', '#6B4D3E', '#FFB465'],
  ],
  hair: HAIR_COLORS,
  beard: HAIR_COLORS,
};

/** What screen readers call these colours: the name of the closest common one. */
const COLOR_NAMES: Partial<Record<ColorWord, string>> = {
  beige: '#FFE0C4 #FFE7A9 #F6EADC',
  lightBrown: '#E0B185 #DB9166 #DB984A #C2A891 #C08F6E',
  brown: '#CB8442 #A4866A #BB6D49 #A63901 #85706B #B9713A',
  darkBrown: '#6B4D3E #6F3D30 #72361C #664C4F',
  lightOrange: '#E5A174 #FFB465 #EA984E',
  orange: '#E26812 #E5580B',
  red: '#C05446 #FF4040',
  lightPink: '#E3AEA6',
  pink: '#D05C6D #FF59EE #FF59A9',
  purple: '#A98BB8',
  lightBlue: '#6DB0C2 #00D1EE',
  turquoise: '#00CFB6 #00E3E3',
  green: '#62D960',
  yellow: '#F1B211 #FFCF26',
  grey: '#ADAABD #616066 #A695A1',
  white: '#FCFDF7 #FFFFFF',
  black: '#000000',
};
/**
 * Looks the code up as text, so a colour in `COLORS` must also stand in `COLOR_NAMES`, in the same
 * capitals. One that is missing there makes `find` return undefined, and building the colour tiles
 * throws.
 */
const nameColor = (color: string) =>
  Object.entries(COLOR_NAMES).find(([, colors]) => colors.includes(color))![0] as ColorWord;

const { images } = PICTURES;

/** Pictures of the bare parts of the figure, for the tile that takes off what is worn. */
const BARE: Record<ItemEntity, AnySource> = {
  hair: images['hair-standart'],
  hat: images['face-standart'],
  beard: images['face-standart'],
  glasses: images['face-standart'],
  scarf: images['body-standart'],
  bag: images['body-standart'],
  jacket: images['body-standart'],
  shoes: images['shoes-standart'],
  pants: images['pants-standart'],
};

function toColors(entity: ColoredEntity): Choice[] {
  const names = COLORS[entity].map(nameColor);
  return COLORS[entity].map((color, place) => {
    const name = names[place];
    // Counts the equal names up to and including this one, so that colours sharing a name differ
    // by number. In the skin list `#CB8442` is the first brown and `#A4866A`, two places on, is
    // brown number 2.
    const number = names.slice(0, place + 1).filter(other => other === name).length;
    return { kind: 'color', color, name, number, skin: { [`${entity}Color`]: color } };
  });
}

/**
 * The first tile has no `id` and sets the field to null, which takes the thing off.
 * `Object.entries` gives the ids as strings, so they are turned back into numbers for the skin.
 */
const toThings = (entity: ItemEntity): Choice[] => [
  { kind: 'thing', picture: BARE[entity], skin: { [entity]: null } },
  ...Object.entries(DRESS_UP_ITEMS[entity]).map(
    ([id, { image }]): Choice => ({ kind: 'thing', id: Number(id), picture: image, skin: { [entity]: Number(id) } }),
  ),
];

/**
 * There is no tile for taking the background off, and the tiles show `preview` where other things
 * show `image`.
 */
const toBackgrounds = (): Choice[] =>
  Object.entries(DRESS_UP_ITEMS.background).map(([id, { preview }]) => ({
    kind: 'thing',
    id: Number(id),
    picture: preview,
    skin: { background: Number(id) },
  }));

/** What the list offers for one part of the figure: its colours, or the things themselves. */
export function getChoices(entity: Entity, showsColors: boolean): Choice[] {
  if (entity === 'background') return toBackgrounds();
  // Skin gives colours whatever `showsColors` says, and the flag has no effect on parts other than
  // hair and beard. With skin and background gone, `toThings` gets only parts that can be taken
  // off.
  if (entity === 'skin' || (showsColors && (entity === 'hair' || entity === 'beard'))) return toColors(entity);
  return toThings(entity);
}

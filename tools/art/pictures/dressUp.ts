/** The dress-up game: what hangs in its wardrobe, faces, places, and the buttons round them. */
import { at, box, disc, inked, oval, path, stroke } from '../../../art/ink';
import { closeButton, cloud, sparkle, sprinkle, starPath } from '../../../art/scenery';
import { PALETTE, shade } from '../../../art/style';
import { HAIR_SHAPES } from '../../../src/modules/dress-up/wardrobe/hairShapes';
import {
  BACKGROUNDS,
  BAGS,
  BEARDS,
  GLASSES,
  HATS,
  JACKETS,
  PANTS,
  SCARVES,
  SHOES,
  TILE_GROUNDS,
} from '../../../src/modules/dress-up/wardrobe/measures';
import {
  bagOf,
  drawBody,
  drawFigure,
  drawHead,
  drawLegs,
  glassesOf,
  hatOf,
  jacketOf,
  type Outfit,
  type Piece,
  pantsOf,
  scarfOf,
  shoeOf,
} from '../dressedFigure';
import type { Picture } from '../picture';
import { charm, ellipse, inside, sewn } from './dressUpCloth';
import { FACE_DRAWINGS } from './dressUpFaces';
import { PLACE_HEIGHT, PLACES, TILE_DRAWINGS } from './dressUpPlaces';

const FOLDER = 'src/modules/dress-up';
const { white, red, yellow, sky, pink, green, violet, ink } = PALETTE;

/**
 * The picture takes its size from the piece, so a change to a piece's measures also changes the
 * size of its file.
 */
const worn = (name: string, { art, width, height }: Piece): Picture => ({
  file: `${FOLDER}/assets/${name}@opt.png`,
  width,
  height,
  art,
  // Sharper, as it is seen beside the body, which is drawn as a vector.
  sharpness: 2,
});
/**
 * Only the length of `list` matters here. Ids start at 1 and match the file names, so the first
 * hat is `hatOf(1)` in hats/1.
 */
const all = (folder: string, list: readonly unknown[], make: (id: number) => Piece) =>
  list.map((_, index) => worn(`${folder}/${index + 1}`, make(index + 1)));

// --- pictures for the list, of things that have no single picture ---

/** A part of the figure's box, as a picture of its own. */
const cut = (art: string, left: number, top: number, right: number, bottom: number): Piece => ({
  art: at(-left, -top, 1, art),
  width: right - left,
  height: bottom - top,
});
const MODEL: Outfit = { skinColor: '#F3C9A0', hairColor: '#B5713F', beardColor: '#B5713F' };

/**
 * The crop is centred on x = 100 and has a smallest size of 148 by 146, enough for the whole head.
 * Bigger hair widens it: a layer 180 wide gives a half of 90, so the tile runs from 10 to 190.
 */
const hairTile = (id: number): Piece => {
  const { front, back } = HAIR_SHAPES[id - 1];
  // A hair shape may lack its front or its back layer. Without this filter, reading the width of
  // an undefined layer would throw.
  const layers = [front, back].filter(layer => layer !== undefined);
  const half = Math.max(74, ...layers.map(({ width }) => width / 2));
  const top = Math.min(-4, ...layers.map(layer => layer.top));
  const bottom = Math.max(142, ...layers.map(layer => layer.top + layer.height));
  const { behind, head } = drawHead({ ...MODEL, hair: id, face: 1 });
  // `behind` goes first, so that the hair at the back lies under the head.
  return cut(behind + head, 100 - half, top, 100 + half, bottom);
};

const beardTile = (id: number): Piece => {
  // `bottom` is the third value of the entry and counts upwards from 140. A value of -20 moves the
  // tile's lower edge to 160, while 0 leaves it at the minimum of 142.
  const [width, , bottom = 0] = BEARDS[id - 1];
  const half = Math.max(74, width / 2);
  const { head } = drawHead({ ...MODEL, beard: id, face: 1 });
  return cut(head, 100 - half, -4, 100 + half, Math.max(142, 140 - bottom));
};

const jacketTile = (id: number): Piece => {
  const { body, back, sleeve } = jacketOf(id);
  // Centres a piece on x = 100, whatever its width, and lowers it by its own `top` from the given
  // height.
  const put = ({ art, width, top = 0 }: Piece, from: number) => at(100 - width / 2, from + top, 1, art);
  // The second sleeve is the first one mirrored: a point at 10 + x also appears at 190 - x, the
  // same distance from the middle at 100. The back is painted first and the body last, so the body
  // covers the sleeves' inner ends.
  const art = `${back ? put(back, 0) : ''}${at(10, 122, 1, sleeve.art)}<g transform="translate(190 122) scale(-1 1)">${sleeve.art}</g>${put(body, 126)}`;
  const half = Math.max(78, (back?.width ?? 0) / 2);
  // The crop grows upwards and downwards only if the back reaches beyond the front. With no back,
  // its fallbacks of 117 and 0 leave the other values in charge.
  return cut(
    art,
    100 - half,
    Math.min(117, back?.top ?? 117),
    100 + half,
    Math.max(119 + body.height, (back?.top ?? 0) + (back?.height ?? 0)),
  );
};

/**
 * A jacket gives three files, or four if it has a back: the assembled tile for the list and the
 * separate parts. One sleeve is stored, as the other is its mirror image.
 */
const jacketPictures = JACKETS.flatMap((_, index) => {
  const { body, back, sleeve } = jacketOf(index + 1);
  const name = `jackets/${index + 1}`;
  return [
    worn(name, jacketTile(index + 1)),
    worn(`${name}-body`, body),
    worn(`${name}-sleeve`, sleeve),
    ...(back ? [worn(`${name}-back`, back)] : []),
  ];
});

// --- places ---

const PREVIEW = 64;

/** A round part of the place, for its tile in the list. */
function previewOf(art: string): string {
  // The radius stays 2.4 short of the edge, so that the line of 2.2 round the circle isn't cut
  // off.
  const round = ellipse(PREVIEW / 2, PREVIEW / 2, PREVIEW / 2 - 2.4);
  return inked(path(round, white), 2.2) + inside(round, art);
}

/**
 * There are two kinds of background. An entry with a ground colour is a small tile to be repeated,
 * saved as png; the others are whole scenes, saved as webp. Both kinds also get a round preview.
 */
const places: Picture[] = BACKGROUNDS.flatMap(([width, height], index): Picture[] => {
  const id = index + 1;
  const preview = { file: `${FOLDER}/assets/backgrounds/preview-${id}@opt.webp`, width: PREVIEW, height: PREVIEW };
  const ground = TILE_GROUNDS[index];
  if (ground) {
    const tile = TILE_DRAWINGS[index];
    // One column more than needed to cover the preview: a tile 30 wide gives 3 + 1 = 4. In the
    // list below, number 5 then lands in column 1 of row 1.
    const columns = Math.ceil(PREVIEW / width) + 1;
    const rows = Math.ceil(PREVIEW / height) + 1;
    const tiles = Array.from({ length: columns * rows }, (_, i) =>
      at((i % columns) * width, Math.floor(i / columns) * height, 1, tile),
    );
    // The tile's own file holds just the drawing. The ground colour is painted only in the
    // preview.
    return [
      { file: `${FOLDER}/assets/backgrounds/${id}@opt.png`, width, height, art: tile },
      { ...preview, art: previewOf(`${box(0, 0, PREVIEW, PREVIEW, 0, ground)}${tiles.join('')}`) },
    ];
  }
  // Scenes are drawn `PLACE_HEIGHT` units high and scaled to the picture. `whole` is the picture's
  // width in those units, so a scene can fill any proportions.
  const size = height / PLACE_HEIGHT;
  const whole = width / size;
  // `PLACES` begins with the eighth background. The first seven therefore need a ground colour, or
  // the index turns negative and the call throws.
  const place = PLACES[index - 7](whole);
  // The part beside the figure, as no figure stands here.
  const scale = PREVIEW / 280;
  // Sharpness falls as the scene is enlarged: a scale of 2 gives 0.6. The preview shows 280 units
  // of the scene, starting 50 units down and after 72 percent of the spare width. For a scene 640
  // wide that is from about 259 to 539.
  return [
    {
      file: `${FOLDER}/assets/backgrounds/${id}@opt.webp`,
      width,
      height,
      art: at(0, 0, size, place),
      sharpness: 1.2 / size,
    },
    { ...preview, art: previewOf(at(-(whole - 280) * 0.72 * scale, -50 * scale, scale, place)) },
  ];
});

// --- buttons and icons ---

const image = (name: string, width: number, height: number, art: string): Picture => ({
  file: `${FOLDER}/images/${name}@opt.png`,
  width,
  height,
  art,
});
/**
 * The longer side fills `part` of the square and the piece is centred both ways. A piece of 148 by
 * 146 in 56 pixels is scaled by about 0.356, which leaves a margin of roughly 2 pixels.
 */
const fitted = (size: number, { art, width, height }: Piece, part = 0.94): string => {
  const scale = (size * part) / Math.max(width, height);
  return at((size - width * scale) / 2, (size - height * scale) / 2, scale, art);
};
/**
 * Leaving out `part` passes undefined on, so the default of `fitted` applies.
 */
const icon = (name: string, piece: Piece, part?: number) => image(name, 56, 56, fitted(56, piece, part));

const head = cut(drawHead({ ...MODEL, face: 1 }).head, 28, -2, 172, 140);
/**
 * The scenery is drawn larger than the window and clipped to the square from 11 to 45, which
 * leaves the white frame free round it.
 */
const landscape = () => {
  const frame = 'M10 6H46Q50 6 50 10V46Q50 50 46 50H10Q6 50 6 46V10Q6 6 10 6Z';
  return (
    inked(path(frame, white), 2.4) +
    inside(
      'M11 11H45V45H11Z',
      `${box(6, 6, 46, 46, 0, '#A9E3FB')}${disc(37, 19, 5.5, yellow)}${cloud(12, 14, 16)}${path('M0 40Q16 22 30 36T60 32V60H0Z', green)}${path('M0 46Q24 34 60 44V60H0Z', shade(green, 0.2))}`,
    )
  );
};

const room = () => {
  // The bulbs run from 28 to about 612, every second one hanging 6 lower. The halo is made
  // see-through by editing the text that `disc` returns. If that no longer held a `<circle` tag,
  // the halo would be opaque and cover its bulb.
  const bulbs = Array.from(
    { length: 13 },
    (_, i) =>
      disc(28 + i * 48.7, 26 + (i % 2) * 6, 7, '#FFF0B8') +
      disc(28 + i * 48.7, 26 + (i % 2) * 6, 13, '#FFF0B8').replace('<circle', '<circle opacity=".22"'),
  ).join('');
  // `x` is the rail's left end. Clothes hang 19 apart but are 28 wide at the hem, so each overlaps
  // the one before, and all five stay between the posts. The two slanted sides must use the same
  // length, 56 or 70, or the outline won't return to its start.
  const rail = (x: number, colors: string[]) =>
    stroke(`M${x} 96H${x + 120}M${x + 6} 96V246M${x + 114} 96V246`, '#5B4BA8', 6) +
    colors
      .map((color, i) =>
        path(
          `M${x + 22 + i * 19} 100q10 2 11 12l3 ${56 + (i % 2) * 14}h-28l3 ${-56 - (i % 2) * 14}q1 -10 11 -12Z`,
          color,
        ),
      )
      .join('');
  const dim = (color: string) => shade(color, -0.12);
  // Painted from back to front. The posts of the rails end at 246, and the floor, which starts at
  // 244, has to come later to hide their ends.
  return (
    box(0, 0, 640, 360, 0, '#7A66D2') +
    Array.from({ length: 11 }, (_, i) => box(i * 60 - 4, 0, 30, 250, 0, '#8370DA')).join('') +
    sprinkle(640, 220, 26, 8, (x, y, size) => sparkle(x, y, 3 + size * 4, '#9A88EA')) +
    stroke('M-6 14Q160 34 320 18T646 16', '#5B4BA8', 3) +
    bulbs +
    rail(26, [pink, sky, yellow, green, red].map(dim)) +
    rail(494, [violet, yellow, sky, red, green].map(dim)) +
    box(0, 244, 640, 116, 0, '#5F4DB4') +
    box(0, 244, 640, 8, 0, '#9A88EA') +
    oval(320, 306, 250, 34, '#6E5BC4') +
    oval(320, 306, 190, 24, '#7A66D2')
  );
};

const newFigure = () => {
  // Turns the figure into a white silhouette by rewriting its colours. Values of `none` are kept,
  // as shapes that are only lines would otherwise be filled in.
  const shape = at(-10, 16, 0.76, drawFigure({})).replace(/ (fill|stroke)="(?!none)[^"]*"/g, ' $1="#FFFFFF"');
  const plus = (color: string, width: number) => stroke('M66 93V129M48 111H84', color, width);
  // The lowest disc sits 3 units further down and shows as a rim under the button. The plus is
  // drawn round 111, so it moves up by 1 to the button's centre at 110.
  return `<g opacity=".5">${shape}</g>${disc(66, 113, 34, shade('#5CBB73', -0.25))}${disc(66, 110, 34, white)}${disc(66, 110, 29, '#5CBB73')}${at(0, -1, 1, plus(white, 9))}`;
};

const moustache = sewn(
  'M28 24C23 15 10 17 9 27C8 32 5 33 3 30C2 41 14 45 21 40C25 38 27 35 28 32C29 35 31 38 35 40C42 45 54 41 53 30C51 33 48 32 47 27C46 17 33 15 28 24Z',
  '#B5713F',
);

/** Bare feet; the ankles end in a curve, not at an edge. */
const feet = (() => {
  const foot = 'M2 9V-6A9 9 0 0 1 20 -6C20 1 25 -1 30 -1A8.5 8.5 0 0 1 30 16H9A7 7 0 0 1 2 9Z';
  const skin = sewn(foot, MODEL.skinColor ?? '', { depth: 2 }) + stroke('M27 15V12M32.5 14V11', ink, 2);
  // The left foot mirrors the right one about x = 28, the middle of the picture.
  return `${at(29.5, 27, 0.62, skin)}<g transform="translate(26.5 27) scale(-.62 .62)">${skin}</g>`;
})();

/**
 * The star's path is centred on the origin, so a transform is written into its tag to move it onto
 * the white label.
 */
const album = `${sewn('M4 8Q4 5 7 5H29Q32 5 32 8V28Q32 31 29 31H7Q4 31 4 28Z', violet, { depth: 2, line: 2 })}${box(12, 10, 16, 16, 2, white)}${path(starPath(5.6), yellow).replace('<path', '<path transform="translate(20 18.2)"')}${stroke('M8 8V28', shade(violet, -0.3), 1.8)}`;

/**
 * Bags are numbered differently from the rest: the first file is `bag` and the second `bag-1`, one
 * below its id. Faces take their names from the keys of `FACE_DRAWINGS`. Long or loose pieces such
 * as the scarf and the bag are cropped before they become icons, so that the part that matters
 * fills the square.
 */
export const dressUp: Picture[] = [
  ...all('hats', HATS, hatOf),
  ...all('glasses', GLASSES, glassesOf),
  ...all('shoes', SHOES, shoeOf),
  ...all('pants', PANTS, pantsOf),
  ...all('scarf', SCARVES, scarfOf),
  ...BAGS.map((_, index) => worn(`bags/bag${index ? `-${index}` : ''}`, bagOf(index + 1))),
  ...all('beards', BEARDS, beardTile),
  ...all('hair', HAIR_SHAPES, hairTile),
  ...jacketPictures,
  ...Object.entries(FACE_DRAWINGS).map(([id, art]) => worn(`faces/${id}`, { art, width: 92, height: 76 })),
  ...places,

  image('shadow', 120, 16, `<g opacity=".2">${oval(60, 8, 60, 8, ink)}</g>`),
  image('delete', 34, 34, closeButton(34)),
  image('close-48', 48, 52, at(0, 2, 1, closeButton(48))),
  image('list-bg', 640, 360, room()),
  image('add-skin', 132, 224, newFigure()),
  image('book-36', 36, 36, album),

  icon('entity-face', head),
  icon('entity-hair', hairTile(6)),
  image('entity-mustache', 56, 56, moustache),
  icon('entity-pants', pantsOf(2), 0.8),
  icon('entity-jackets', jacketTile(2)),
  icon('entity-shoes', shoeOf(1), 0.86),
  icon('entity-scarf', cut(scarfOf(1).art, 6, 16, 110, 140), 0.9),
  icon('entity-glasses', glassesOf(1)),
  icon('entity-bag', cut(bagOf(1).art, 22, 8, 96, 86), 0.9),
  icon('entity-hat', hatOf(2)),
  image('entity-bg', 56, 56, landscape()),
  image('entity-color', 56, 56, charm('paints', 28, 28, 50)),
  icon('hair-standart', head),
  icon('face-standart', cut(drawHead({ ...MODEL, face: 2 }).head, 28, 0, 172, 140)),
  icon('body-standart', cut(drawBody(MODEL), 16, 124, 184, 204)),
  icon('pants-standart', cut(drawLegs(MODEL), 52, 192, 148, 265)),
  image('shoes-standart', 56, 56, feet),
];

/*
 * Builds, once at load, the answer cards for some problems from bundled pictures or plain texts,
 * keyed by problem id, and lists the problems that are drawn as scenes. Shelf sizes go through
 * `sceneScale` at that moment, so they don't follow a later change of the window. Each problem
 * with cards is also in the id list, but the list is longer: the other scenes have no entry in the
 * table.
 */
import type { AppParts } from '#/core/appParts';
import { getAssetAddress } from '#/shared/getAssetAddress';
import type { AnySource } from '#/shared/getSource';
import type { VariantRecord } from '#contract/problem';
import { sceneScale } from './sceneScale';

/**
 * Each field of the record is optional here, so a reader has to allow for a missing `id`, even
 * though both builders below set one.
 */
type SceneVariant = Partial<VariantRecord> & { style?: object };

/**
 * `require` gives a number for a bundled picture, and `getAssetAddress` turns it into a `url`. The
 * inner `id: 0` is the same in all pictures, so only the card's own `id` tells them apart.
 */
const picture = (id: number, source: AnySource, style?: object): SceneVariant => ({
  id,
  content: '',
  image: { id: 0, url: getAssetAddress(source as number) },
  style,
});
/**
 * Without a picture the `image` is null, and `content` carries the answer.
 */
const text = (id: number, content: string): SceneVariant => ({ id, content, image: null });

/** The size of a thing that stands on a shelf. */
const sized = (width: number, height: number, marginBottom = 0) => ({
  width: sceneScale(width),
  height: sceneScale(height),
  marginBottom: sceneScale(marginBottom),
});

/** The answer cards of each problem, with pictures that come with the app. They replace the server's cards. */
export const SCENE_VARIANTS: AppParts['sceneVariants'] = {
  79758: [
    picture(10214, require('./images/variant-10214@opt.png')),
    picture(10215, require('./images/variant-10215@opt.png')),
    picture(10216, require('./images/variant-10216@opt.png')),
  ],
  80054: [
    picture(10927, require('./images/variant-10927@opt.png')),
    picture(10928, require('./images/variant-10928@opt.png')),
    picture(10929, require('./images/variant-10929@opt.png')),
  ],
  79940: [
    picture(10684, require('./images/variant-10684@opt.png')),
    picture(10685, require('./images/variant-10685@opt.png')),
    picture(10686, require('./images/variant-10686@opt.png')),
    picture(10687, require('./images/variant-10687@opt.png')),
  ],
  80506: [text(11782, '8'), text(11783, '9'), text(11784, '7'), text(10687, '10')],
  75931: [
    picture(7019, require('./images/variant-7019@opt.png'), sized(306, 42)),
    picture(7020, require('./images/variant-7020@opt.png'), sized(306, 54, -42)),
    picture(7021, require('./images/variant-7021@opt.png'), sized(276, 36)),
  ],
  77861: [
    picture(6589, require('./images/variant-6589@opt.png'), sized(258, 78)),
    picture(6590, require('./images/variant-6590@opt.png'), sized(300, 90)),
  ],
  79475: [
    picture(9553, require('./images/variant-9553@opt.png')),
    picture(9554, require('./images/variant-9554@opt.png')),
    picture(9555, require('./images/variant-9555@opt.png')),
    picture(9556, require('./images/variant-9556@opt.png')),
  ],
  76517: [
    picture(2977, require('./images/variant-2977@opt.png')),
    picture(2978, require('./images/variant-2978@opt.png')),
    picture(2979, require('./images/variant-2979@opt.png')),
    picture(11730, require('./images/variant-11730@opt.png')),
  ],
};

/** Problems that are shown as scenes of their own. */
export const SCENE_IDS = [
  79758, 80054, 79940, 80506, 75931, 77861, 79475, 76517, 80322, 72721, 77071, 80819, 88311, 80159, 79383, 80007, 79232,
  79959,
] as const;
/**
 * `as const` keeps the ids as literals, so this is a union of exactly those numbers, and grows
 * with the list.
 */
export type SceneId = (typeof SCENE_IDS)[number];

import { AssetPacksIds, AssetsService, type OpenSource } from '#/shared/AssetsService';

import { PICTURES } from './pictures';
import { CLICK_SOUNDS, DISGUST_SOUNDS, dressUpBackground, HAPPY_SOUNDS, SAD_SOUNDS } from './sounds';

const { images, faces, backgrounds, jackets, ...hanging } = PICTURES;

const toPack = (files: OpenSource[]) => Object.fromEntries(files.entries());

// The tables name the files themselves; here they are only known, so that a browser fetches them ahead. The game opens
// when everything is there that no list has shown before it is needed.
AssetsService.registerPack(
  AssetPacksIds.DressUp,
  toPack([
    ...Object.values(images),
    ...Object.values(faces),
    ...HAPPY_SOUNDS,
    ...SAD_SOUNDS,
    ...DISGUST_SOUNDS,
    ...CLICK_SOUNDS.map(({ path }) => path),
    dressUpBackground,
  ]),
);

/** The rest comes while the child looks round, the last of the list first: what no tile shows as it is worn. */
const WARDROBE = 'wardrobe';
AssetsService.registerPack(
  WARDROBE,
  toPack([
    ...Object.values(hanging).flat(),
    ...jackets.map(({ tile }) => tile),
    ...backgrounds,
    ...jackets.flatMap(({ tile, ...worn }): OpenSource[] => Object.values(worn)),
  ]),
);
AssetsService.subscribe('success', packName => {
  if (packName === AssetPacksIds.DressUp) AssetsService.preloadAssetPack(WARDROBE);
});

import { AssetPacksIds, AssetsService, type OpenSource } from '#/shared/AssetsService';

import { PICTURES } from './pictures';
import { CLICK_SOUNDS, DISGUST_SOUNDS, dressUpBackground, HAPPY_SOUNDS, SAD_SOUNDS } from './sounds';

const { jackets, ...pictures } = PICTURES;

const files: OpenSource[] = [
  ...Object.values(pictures).flatMap((group): OpenSource[] => Object.values(group)),
  ...jackets.flatMap((pieces): OpenSource[] => Object.values(pieces)),
  ...HAPPY_SOUNDS,
  ...SAD_SOUNDS,
  ...DISGUST_SOUNDS,
  ...CLICK_SOUNDS.map(({ path }) => path),
  dressUpBackground,
];

// The tables name the files themselves: here they only have to be known, so that all of them are there when the game opens.
AssetsService.registerPack(AssetPacksIds.DressUp, Object.fromEntries(files.entries()));

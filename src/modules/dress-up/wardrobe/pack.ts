import { ART_PICTURES } from '#/modules/cabinet-art';
import { AssetPacksIds, AssetsService, inFolder, type OpenSource } from '#/shared/AssetsService';

import { PICTURES } from './pictures';
import { CLICK_SOUNDS, DISGUST_SOUNDS, dressUpBackground, HAPPY_SOUNDS, SAD_SOUNDS } from './sounds';

const { images, faces, backgrounds, jackets, ...hanging } = PICTURES;
const { 'list-bg': listBackground, 'add-skin': newCharacter, delete: cross, shadow, ...inEditor } = images;
const { 0: closedEyes, 1: calmFace, 2: happyFace, ...otherFaces } = faces;

// The game's tables name these files themselves. They are registered only so that a browser fetches them ahead.
AssetsService.registerPack(
  AssetPacksIds.DressUp,
  inFolder('list', [listBackground, newCharacter, cross, shadow, closedEyes, calmFace, happyFace]),
  inFolder('wardrobe', [
    ...Object.values(inEditor),
    ART_PICTURES.camera,
    ...Object.values(otherFaces),
    ...CLICK_SOUNDS.map(({ path }) => path),
    ...HAPPY_SOUNDS,
    ...SAD_SOUNDS,
    ...DISGUST_SOUNDS,
    // Pictures that are seen only when something is worn: no tile of the list shows them.
    ...jackets.flatMap(({ tile, ...worn }): OpenSource[] => Object.values(worn)),
    ...backgrounds,
    ...jackets.map(({ tile }) => tile),
    ...Object.values(hanging).flat(),
    dressUpBackground,
  ]),
);

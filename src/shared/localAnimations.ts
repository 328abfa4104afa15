/*
 * Pairs each animation's video with its preview, both as addresses ready for use. The whole table
 * is built once, when the module is first imported, so a lookup is a plain read. The ids run
 * without a break from 111 to 155, then from 204 to 240 with gaps: 210 or 213, for example, gives
 * undefined, which the Record type does not show, so a reader has to allow for a miss. The paths
 * are written out in full because the bundler collects assets from literal `require` strings; a
 * path put together from an id at run time would not be found.
 */
import { getAssetAddress } from './getAssetAddress';

const clip = (video: number, preview: number) => ({
  url: getAssetAddress(video),
  previewUrl: getAssetAddress(preview),
});

/** The reward clips that ship with the app, by animation id: they play at once and offline. */
export const LOCAL_ANIMATIONS: Readonly<Record<number, { url: string; previewUrl: string }>> = {
  111: clip(
    require('../modules/cabinet-traces/assets/animations/111video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/111preview@opt.webp'),
  ),
  112: clip(
    require('../modules/cabinet-traces/assets/animations/112video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/112preview@opt.webp'),
  ),
  113: clip(
    require('../modules/cabinet-traces/assets/animations/113video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/113preview@opt.webp'),
  ),
  114: clip(
    require('../modules/cabinet-traces/assets/animations/114video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/114preview@opt.webp'),
  ),
  115: clip(
    require('../modules/cabinet-traces/assets/animations/115video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/115preview@opt.webp'),
  ),
  116: clip(
    require('../modules/cabinet-traces/assets/animations/116video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/116preview@opt.webp'),
  ),
  117: clip(
    require('../modules/cabinet-traces/assets/animations/117video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/117preview@opt.webp'),
  ),
  118: clip(
    require('../modules/cabinet-traces/assets/animations/118video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/118preview@opt.webp'),
  ),
  119: clip(
    require('../modules/cabinet-traces/assets/animations/119video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/119preview@opt.webp'),
  ),
  120: clip(
    require('../modules/cabinet-traces/assets/animations/120video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/120preview@opt.webp'),
  ),
  121: clip(
    require('../modules/cabinet-traces/assets/animations/121video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/121preview@opt.webp'),
  ),
  122: clip(
    require('../modules/cabinet-traces/assets/animations/122video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/122preview@opt.webp'),
  ),
  123: clip(
    require('../modules/cabinet-traces/assets/animations/123video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/123preview@opt.webp'),
  ),
  124: clip(
    require('../modules/cabinet-traces/assets/animations/124video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/124preview@opt.webp'),
  ),
  125: clip(
    require('../modules/cabinet-traces/assets/animations/125video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/125preview@opt.webp'),
  ),
  126: clip(
    require('../modules/cabinet-traces/assets/animations/126video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/126preview@opt.webp'),
  ),
  127: clip(
    require('../modules/cabinet-traces/assets/animations/127video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/127preview@opt.webp'),
  ),
  128: clip(
    require('../modules/cabinet-traces/assets/animations/128video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/128preview@opt.webp'),
  ),
  129: clip(
    require('../modules/cabinet-traces/assets/animations/129video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/129preview@opt.webp'),
  ),
  130: clip(
    require('../modules/cabinet-traces/assets/animations/130video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/130preview@opt.webp'),
  ),
  131: clip(
    require('../modules/cabinet-traces/assets/animations/131video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/131preview@opt.webp'),
  ),
  132: clip(
    require('../modules/cabinet-traces/assets/animations/132video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/132preview@opt.webp'),
  ),
  133: clip(
    require('../modules/cabinet-traces/assets/animations/133video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/133preview@opt.webp'),
  ),
  134: clip(
    require('../modules/cabinet-traces/assets/animations/134video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/134preview@opt.webp'),
  ),
  135: clip(
    require('../modules/cabinet-traces/assets/animations/135video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/135preview@opt.webp'),
  ),
  136: clip(
    require('../modules/cabinet-traces/assets/animations/136video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/136preview@opt.webp'),
  ),
  137: clip(
    require('../modules/cabinet-traces/assets/animations/137video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/137preview@opt.webp'),
  ),
  138: clip(
    require('../modules/cabinet-traces/assets/animations/138video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/138preview@opt.webp'),
  ),
  139: clip(
    require('../modules/cabinet-traces/assets/animations/139video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/139preview@opt.webp'),
  ),
  140: clip(
    require('../modules/cabinet-traces/assets/animations/140video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/140preview@opt.webp'),
  ),
  141: clip(
    require('../modules/cabinet-traces/assets/animations/141video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/141preview@opt.webp'),
  ),
  142: clip(
    require('../modules/cabinet-traces/assets/animations/142video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/142preview@opt.webp'),
  ),
  143: clip(
    require('../modules/cabinet-traces/assets/animations/143video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/143preview@opt.webp'),
  ),
  144: clip(
    require('../modules/cabinet-traces/assets/animations/144video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/144preview@opt.webp'),
  ),
  145: clip(
    require('../modules/cabinet-traces/assets/animations/145video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/145preview@opt.webp'),
  ),
  146: clip(
    require('../modules/cabinet-traces/assets/animations/146video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/146preview@opt.webp'),
  ),
  147: clip(
    require('../modules/cabinet-traces/assets/animations/147video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/147preview@opt.webp'),
  ),
  148: clip(
    require('../modules/cabinet-traces/assets/animations/148video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/148preview@opt.webp'),
  ),
  149: clip(
    require('../modules/cabinet-traces/assets/animations/149video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/149preview@opt.webp'),
  ),
  150: clip(
    require('../modules/cabinet-traces/assets/animations/150video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/150preview@opt.webp'),
  ),
  151: clip(
    require('../modules/cabinet-traces/assets/animations/151video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/151preview@opt.webp'),
  ),
  152: clip(
    require('../modules/cabinet-traces/assets/animations/152video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/152preview@opt.webp'),
  ),
  153: clip(
    require('../modules/cabinet-traces/assets/animations/153video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/153preview@opt.webp'),
  ),
  154: clip(
    require('../modules/cabinet-traces/assets/animations/154video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/154preview@opt.webp'),
  ),
  155: clip(
    require('../modules/cabinet-traces/assets/animations/155video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/155preview@opt.webp'),
  ),
  204: clip(
    require('../modules/cabinet-traces/assets/animations/204video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/204preview@opt.webp'),
  ),
  205: clip(
    require('../modules/cabinet-traces/assets/animations/205video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/205preview@opt.webp'),
  ),
  206: clip(
    require('../modules/cabinet-traces/assets/animations/206video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/206preview@opt.webp'),
  ),
  207: clip(
    require('../modules/cabinet-traces/assets/animations/207video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/207preview@opt.webp'),
  ),
  208: clip(
    require('../modules/cabinet-traces/assets/animations/208video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/208preview@opt.webp'),
  ),
  209: clip(
    require('../modules/cabinet-traces/assets/animations/209video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/209preview@opt.webp'),
  ),
  211: clip(
    require('../modules/cabinet-traces/assets/animations/211video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/211preview@opt.webp'),
  ),
  212: clip(
    require('../modules/cabinet-traces/assets/animations/212video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/212preview@opt.webp'),
  ),
  214: clip(
    require('../modules/cabinet-traces/assets/animations/214video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/214preview@opt.webp'),
  ),
  215: clip(
    require('../modules/cabinet-traces/assets/animations/215video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/215preview@opt.webp'),
  ),
  218: clip(
    require('../modules/cabinet-traces/assets/animations/218video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/218preview@opt.webp'),
  ),
  220: clip(
    require('../modules/cabinet-traces/assets/animations/220video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/220preview@opt.webp'),
  ),
  221: clip(
    require('../modules/cabinet-traces/assets/animations/221video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/221preview@opt.webp'),
  ),
  225: clip(
    require('../modules/cabinet-traces/assets/animations/225video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/225preview@opt.webp'),
  ),
  226: clip(
    require('../modules/cabinet-traces/assets/animations/226video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/226preview@opt.webp'),
  ),
  227: clip(
    require('../modules/cabinet-traces/assets/animations/227video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/227preview@opt.webp'),
  ),
  228: clip(
    require('../modules/cabinet-traces/assets/animations/228video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/228preview@opt.webp'),
  ),
  229: clip(
    require('../modules/cabinet-traces/assets/animations/229video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/229preview@opt.webp'),
  ),
  230: clip(
    require('../modules/cabinet-traces/assets/animations/230video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/230preview@opt.webp'),
  ),
  233: clip(
    require('../modules/cabinet-traces/assets/animations/233video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/233preview@opt.webp'),
  ),
  234: clip(
    require('../modules/cabinet-traces/assets/animations/234video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/234preview@opt.webp'),
  ),
  235: clip(
    require('../modules/cabinet-traces/assets/animations/235video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/235preview@opt.webp'),
  ),
  236: clip(
    require('../modules/cabinet-traces/assets/animations/236video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/236preview@opt.webp'),
  ),
  237: clip(
    require('../modules/cabinet-traces/assets/animations/237video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/237preview@opt.webp'),
  ),
  238: clip(
    require('../modules/cabinet-traces/assets/animations/238video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/238preview@opt.webp'),
  ),
  239: clip(
    require('../modules/cabinet-traces/assets/animations/239video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/239preview@opt.webp'),
  ),
  240: clip(
    require('../modules/cabinet-traces/assets/animations/240video@opt.mp4'),
    require('../modules/cabinet-traces/assets/animations/240preview@opt.webp'),
  ),
};

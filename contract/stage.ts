/** In browsers the app tells the page around it (`stage/`) how a device would be held for the current screen. */
export const STAGE_MESSAGE = 'orientation';

export interface StageMessage {
  type: typeof STAGE_MESSAGE;
  orientation: 'landscape' | 'portrait';
}

/**
 * The attribute of the app's frame that names the short side of the device for which the app makes its sizes. The frame
 * itself may have another size at that moment.
 */
export const SHORT_SIDE = 'data-short-side';

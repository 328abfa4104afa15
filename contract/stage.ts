/** In browsers the app tells the page around it (`stage/`) how a device would be held for the current screen. */
export const STAGE_MESSAGE = 'orientation';

export interface StageMessage {
  type: typeof STAGE_MESSAGE;
  orientation: 'landscape' | 'portrait';
}

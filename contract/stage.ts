/** What the app tells the page that frames it in a browser: which way the device would be held now. */
export const STAGE_MESSAGE = 'orientation';

export interface StageMessage {
  type: typeof STAGE_MESSAGE;
  orientation: 'landscape' | 'portrait';
}

import { CLEAR_STORE } from './actionTypes';

/** Empties every slice but the dress-up character, which lasts as long as the app runs. */
export const clearStore = () => ({ type: CLEAR_STORE }) as const;

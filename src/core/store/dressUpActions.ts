import { SET_SKIN } from './actionTypes';
import type { DressUpSkin } from './records';

export const DEFAULT_SKIN: DressUpSkin = {
  hair: null,
  bag: null,
  beard: null,
  glasses: null,
  hat: null,
  jacket: null,
  pants: null,
  scarf: null,
  shoes: null,
  background: 2,
  hairColor: '#242020',
  beardColor: '#242020',
  skinColor: '#AE7249',
};

export const setSkin = (skin: Partial<DressUpSkin>) => ({ type: SET_SKIN, skin }) as const;

export const resetSkin = () => setSkin(DEFAULT_SKIN);

import { type Instrument, PICTURES } from './musicPack';

/** In the order of the picker. */
export const INSTRUMENTS: readonly { name: Instrument; icon: number; playsMelodies: boolean }[] = [
  { name: 'piano', icon: PICTURES['icon-piano'], playsMelodies: true },
  { name: 'pipe', icon: PICTURES['icon-pipe'], playsMelodies: true },
  { name: 'guitar', icon: PICTURES['icon-guitar'], playsMelodies: true },
  { name: 'glockenspiel', icon: PICTURES['icon-glockenspiel'], playsMelodies: true },
  { name: 'drum', icon: PICTURES['icon-drum'], playsMelodies: false },
];

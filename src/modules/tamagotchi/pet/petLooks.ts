import type { ViewStyle } from 'react-native';
import type { PetKey } from '#/core/store/records';
import { moderateScale } from '#/shared/scaling';
import drawings from '../assets/petDrawings.json';
import { SOUNDS } from '../petPack';

interface Box {
  width: number;
  height: number;
  left: number;
  top: number;
}

const place = ({ width, height, left, top }: Box): ViewStyle => ({
  position: 'absolute',
  width: moderateScale(width),
  height: moderateScale(height),
  left: moderateScale(left),
  top: moderateScale(top),
});

/** The size of a whole pet, without ears, tail and horn, which reach over it. The head fills the upper part. */
export const PET_SIZE = { width: moderateScale(122), height: moderateScale(201) };

export const HEAD = place({ width: 122, height: 114, left: 0, top: 0 });
export const BODY = place({ width: 88, height: 94, left: 17, top: 76 });
export const LEGS = place({ width: 76, height: 50, left: 23, top: 151 });
export const LEFT_ARM = place({ width: 60, height: 56, left: -28, top: 22 });
export const RIGHT_ARM = place({ width: 60, height: 56, left: 56, top: 22 });
export const HORN = place({ width: 30, height: 62, left: 46, top: -26 });

type Drawings = Record<'body' | 'head' | 'ear' | 'legs' | 'tail' | 'arm', string> & Partial<Record<string, string>>;

interface PetLook {
  /** The side course that the pet learns with the child. */
  threadId: number;
  drawings: Drawings;
  face: ViewStyle;
  leftEar: ViewStyle;
  rightEar: ViewStyle;
  tail: ViewStyle;
  hair?: ViewStyle;
  /** The pet's sounds, by the number of the face to which they belong. */
  voices: Readonly<Record<number, number>>;
}

/** Faces that look happy, each in its own way. */
const HAPPY_FACES = [3, 6, 7, 8, 9, 10];
/**
 * Spreads the pet's three happy sounds over the happy faces. The cosy face in the bedroom (12) has one of them, too.
 */
const toVoices = (calls: number[], hungry: number): Record<number, number> => ({
  ...Object.fromEntries(HAPPY_FACES.map((face, i) => [face, calls[i % calls.length]])),
  12: calls[1],
  14: SOUNDS.asleep,
  15: SOUNDS.asleep,
  23: hungry,
});

export const PET_LOOKS: Record<PetKey, PetLook> = {
  cat: {
    threadId: 55,
    drawings: drawings.cat,
    face: place({ width: 70, height: 64, left: 26, top: 52 }),
    leftEar: place({ width: 64, height: 62, left: -5, top: -10 }),
    rightEar: place({ width: 64, height: 62, left: 63, top: -10 }),
    tail: place({ width: 96, height: 34, left: 61, top: 66 }),
    voices: toVoices([SOUNDS['cat-happy-1'], SOUNDS['cat-happy-2'], SOUNDS['cat-happy-3']], SOUNDS['cat-hungry']),
  },
  dog: {
    threadId: 18,
    drawings: drawings.dog,
    face: place({ width: 70, height: 64, left: 26, top: 43 }),
    leftEar: place({ width: 72, height: 66, left: -22, top: -18 }),
    rightEar: place({ width: 72, height: 66, left: 72, top: -18 }),
    tail: place({ width: 26, height: 20, left: 68, top: 70 }),
    hair: place({ width: 45, height: 46, left: 33, top: -30 }),
    voices: toVoices([SOUNDS['dog-happy-1'], SOUNDS['dog-happy-2'], SOUNDS['dog-happy-3']], SOUNDS['dog-hungry']),
  },
  unicorn: {
    threadId: 62,
    drawings: drawings.unicorn,
    face: place({ width: 70, height: 64, left: 26, top: 50 }),
    leftEar: place({ width: 36, height: 32, left: 1, top: 5 }),
    rightEar: place({ width: 36, height: 32, left: 85, top: 5 }),
    tail: place({ width: 72, height: 72, left: -36, top: 22 }),
    hair: place({ width: 90, height: 116, left: 51, top: 3 }),
    voices: toVoices(
      [SOUNDS['unicorn-happy-1'], SOUNDS['unicorn-happy-2'], SOUNDS['unicorn-happy-3']],
      SOUNDS['unicorn-hungry'],
    ),
  },
};

/** Faces by the numbers under which they are drawn. */
export const FACE = { calm: 2, cosy: 12, asleep: 14, breathingOut: 15, hungry: 23 } as const;

/** A random happy face other than the last one, so that the child sees an answer each time it strokes the pet. */
export function chooseHappyFace(last?: number): number {
  const others = HAPPY_FACES.filter(face => face !== last);
  return others[Math.floor(Math.random() * others.length)];
}

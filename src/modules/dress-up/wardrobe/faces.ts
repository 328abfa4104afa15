import type { AnySource } from '#/shared/getSource';

import { PICTURES } from './pictures';
import { DISGUST_SOUNDS, HAPPY_SOUNDS, SAD_SOUNDS } from './sounds';

export interface PersonFace {
  image: AnySource;
  /** One of them is heard when the figure makes this face. */
  sounds?: readonly AnySource[];
}

const { faces } = PICTURES;
const happy = (image: AnySource): PersonFace => ({ image, sounds: HAPPY_SOUNDS });

const EYES_CLOSED = 0;
const NORMAL_FACE = 1;
const HAPPY_FACE = 2;

/** Faces by their numbers, which aren't saved anywhere. There is no number 5. */
export const PERSON_FACES: Readonly<Record<number, PersonFace>> = {
  [EYES_CLOSED]: { image: faces[0] },
  [NORMAL_FACE]: { image: faces[1] },
  [HAPPY_FACE]: happy(faces[2]),
  3: { image: faces[3], sounds: SAD_SOUNDS },
  4: { image: faces[4], sounds: DISGUST_SOUNDS },
  6: { image: faces[6] },
  7: happy(faces[7]),
  8: happy(faces[8]),
  9: happy(faces[9]),
  10: happy(faces[10]),
  11: happy(faces[11]),
  12: happy(faces[12]),
  13: happy(faces[13]),
  14: happy(faces[14]),
  15: happy(faces[15]),
  16: happy(faces[16]),
};

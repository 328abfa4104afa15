import { areSoundsWanted } from '#/core/store/selectors';
import { getSource } from '#/shared/getSource';
import { ZSound } from '#/shared/ZSound';
import { PERSON_FACES } from '../wardrobe/faces';

/** The numbers of three faces in `PERSON_FACES`. All others show a feeling. */
export const FACE = { asleep: 0, calm: 1, happy: 2 } as const;

const FEELINGS = Object.keys(PERSON_FACES).map(Number).slice(2);

export const chooseFeeling = () => FEELINGS[Math.floor(Math.random() * FEELINGS.length)];

const LID = 70;
const AFTERGLOW = 1000;
const untilNextBlink = () => 6000 + Math.random() * 1000;

/**
 * Decides which face a figure shows. It blinks now and then, and a feeling stays as long as its sound and a moment
 * longer.
 */
export function createExpression(show: (face: number) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let voice: ZSound | undefined;
  let isSeen = false;
  let isBlinking = false;

  const schedule = (action: () => void, pause: number) => {
    clearTimeout(timer);
    if (isSeen) timer = setTimeout(action, pause);
  };
  const showInTurn = ([face, ...later]: number[]) => {
    show(face);
    isBlinking = later.length > 0;
    if (isBlinking) schedule(() => showInTurn(later), LID);
    else schedule(blink, untilNextBlink());
  };
  const blink = () => showInTurn([FACE.asleep, FACE.calm, FACE.asleep, FACE.calm]);

  const call = (sounds: readonly Parameters<typeof getSource>[0][]) => {
    const finish = () => {
      voice?.release();
      voice = undefined;
      schedule(blink, AFTERGLOW);
    };
    const source = getSource(sounds[Math.floor(Math.random() * sounds.length)]);
    voice = new ZSound(source, error => (error ? finish() : voice?.play(finish)));
  };

  return {
    begin: () => {
      isSeen = true;
      schedule(blink, untilNextBlink());
      return () => {
        isSeen = false;
        clearTimeout(timer);
      };
    },
    /** Called before a photo is taken: ends a blink and puts off the next one. */
    openEyes: () => {
      if (isBlinking) show(FACE.calm);
      isBlinking = false;
      schedule(blink, untilNextBlink());
    },
    react: (face: number) => {
      isBlinking = false;
      show(face);
      schedule(blink, untilNextBlink());
      const { sounds } = PERSON_FACES[face];
      // A sound that is still playing goes on, without a second one.
      if (sounds && !voice && areSoundsWanted()) call(sounds);
    },
  };
}

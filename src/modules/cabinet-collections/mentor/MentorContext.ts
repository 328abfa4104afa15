import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { Mentor } from '#/shared/mentor/Mentor';
import { moderateScale } from '#/shared/scaling';
import type { TutorialSteps } from './tutorial';

/**
 * The mentor covers the right end of the lists. They get so much room there that the last items can be scrolled out
 * from behind him.
 */
export const ROOM_FOR_MENTOR = moderateScale(120);

interface MentorStage {
  /** Lets the figure appear. */
  showMentor: () => void;
  mentor: Mentor;
  moveMentor: (input: string) => void;
  /** Makes the mentor smaller and moves him into the corner, or back again. */
  stepBack: (isBack: boolean) => void;
  /** The mentor guides the child through the area. */
  isTutorial: boolean;
  steps: TutorialSteps;
}

export const MentorContext = createContext<MentorStage | undefined>(undefined);

export function useMentor(): MentorStage {
  const stage = useContext(MentorContext);
  if (!stage) throw new Error('The mentor is at home in the collections only');
  return stage;
}

/**
 * Lets the mentor explain a screen when it opens, and stops him when it closes. Returns whether he guides the child.
 */
export function useMentorAction(name: string): boolean {
  const { mentor, moveMentor, stepBack, isTutorial } = useMentor();
  const start = useEffectEvent(() => {
    stepBack(true);
    if (isTutorial) mentor.playAction(name);
  });
  const stop = useEffectEvent(() => {
    stepBack(false);
    mentor.stopActiveAction();
    moveMentor('idle 2');
  });
  useEffect(() => {
    start();
    return () => stop();
  }, []);
  return isTutorial;
}

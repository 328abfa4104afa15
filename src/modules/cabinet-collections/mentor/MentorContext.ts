import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { Mentor } from '#/shared/mentor/Mentor';
import { moderateScale } from '#/shared/scaling';
import type { TutorialSteps } from './tutorial';

/** He stands before the right end of what scrolls: there it ends earlier. */
export const ROOM_FOR_MENTOR = moderateScale(120);

interface MentorStage {
  /** Lets the figure appear. */
  showMentor: () => void;
  mentor: Mentor;
  moveMentor: (input: string) => void;
  /** On the pages he stands smaller, in the corner. */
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

/** He explains the screen when the child comes, and falls silent when it leaves. Tells whether he is there. */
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

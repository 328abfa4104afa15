import { useEffect, useEffectEvent } from 'react';
import type { Problem } from '#/core/content/Problem';
import { deviceEvents } from '#/core/deviceEvents';
import { getStoreUser } from '#/core/store/selectors';
import { isAutoAnswerMode } from './answerRules';

interface Listeners {
  /** Called when the answer is complete. */
  onAnswer: () => void;
  /** Called when the child has heard why the answer is right. */
  onSolutionPlayed: () => void;
}

/** Where there is no arrow to press, answers go out by themselves. */
export function useSelfSentAnswers(problem: Problem | null, { onAnswer, onSolutionPlayed }: Listeners): void {
  const sendSelection = useEffectEvent(onAnswer);
  const sendGraphic = useEffectEvent(() => {
    // When there are answer cards, a drawing that isn't checked isn't the answer.
    if (problem?.variants.length && !problem.settings.graphic.isVerifiable) return;
    onAnswer();
  });
  const goOn = useEffectEvent(onSolutionPlayed);

  useEffect(() => {
    if (!isAutoAnswerMode(getStoreUser(), problem)) return;
    const unsubscribe = [
      deviceEvents.subscribe('variants:selected', () => sendSelection()),
      deviceEvents.subscribe('multi-variants:selected', () => sendSelection()),
      deviceEvents.subscribe('graphic:filled', () => sendGraphic()),
      deviceEvents.subscribe('solution-narration:played', () => goOn()),
    ];
    return () => {
      for (const end of unsubscribe) end();
    };
  }, [problem]);
}

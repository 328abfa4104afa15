import { useState } from 'react';
import type { Passing } from '#/core/content/Passing';
import type { Problem } from '#/core/content/Problem';
import type { Variant } from '#/core/content/Variant';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { ProblemService } from '#/core/training/ProblemService';

/**
 * The answer cards that the child has chosen. With `canBeUndone`, a second press takes a choice back. After a wrong
 * answer in a quiz the right cards are added.
 */
export function useVariantSelection(problem: Problem | null, passing: Passing | null, canBeUndone = false) {
  const [selection, setSelection] = useState(() => ({ passing, ids: getChosen(passing) }));

  let { ids } = selection;
  if (selection.passing !== passing) {
    ids = isQuizMistake(passing) ? withRightOnes(ids, problem) : getChosen(passing);
    setSelection({ passing, ids });
  }

  const choose = ({ id }: Variant) => {
    if (!problem || !passing || passing.id) return;
    const isChosen = ids.includes(id);
    const isMulti = problem.isMultiSelection();
    const next = isMulti
      ? isChosen
        ? ids.filter(other => other !== id)
        : [...ids, id]
      : isChosen && canBeUndone
        ? []
        : [id];
    passing.setVariants(next);
    setSelection({ passing, ids: next });

    if (next.length === 0 && !isMulti) deviceEvents.emit('variants:deselected', undefined);
    else if (!isMulti) {
      if (ProblemService.isValidAnswer(problem, passing)) deviceEvents.emit('variants:selected', undefined);
    } else if (isChosen) deviceEvents.emit('multi-variants:deselected', undefined);
    else if (next.length > 1) deviceEvents.emit('multi-variants:selected', undefined);
  };

  return { selectedIds: ids, choose };
}

const getChosen = (passing: Passing | null): number[] => passing?.solution.content.selectedVariants ?? [];

const isQuizMistake = (passing: Passing | null) =>
  Boolean(passing?.id && !passing.isCorrect && appStore.getState().training.thread?.isQuiz);

function withRightOnes(ids: number[], problem: Problem | null): number[] {
  const right = (problem?.variants ?? []).filter(variant => variant.isRight).map(variant => variant.id);
  return [...new Set([...ids, ...right])];
}

import type { User } from '#/core/account/User';
import type { Passing } from '#/core/content/Passing';
import type { Problem } from '#/core/content/Problem';
import { ProblemService } from '#/core/training/ProblemService';
import { GraphicNotFilledError, NotAllVariantsSelectedError, NotValidAnswerError } from './answerErrors';

/** Throws the reason why the answer can't be sent yet. */
export function checkAnswer(problem: Problem | null, passing: Passing | null): void {
  if (!ProblemService.isValidAnswer(problem, passing)) throw new NotValidAnswerError();
  if (!problem || !passing) return;
  const isGraphicChecked = problem.graphic?.content && (problem.settings.graphic.isVerifiable ?? true);
  if (isGraphicChecked && !passing.isFilled) throw new GraphicNotFilledError();
  const { selectedVariants } = passing.solution.content;
  if (problem.isMultiSelection() && selectedVariants.length !== problem.correctVariantsCount) {
    throw new NotAllVariantsSelectedError();
  }
}

/** Whether answers are sent and the next problem opens by themselves, so that there is no arrow to press. */
export function isAutoAnswerMode(user: User | null, problem: Problem | null): boolean {
  return Boolean(user?.experiments.mobile.withAutoAnswer) && isSentBySelf(user, problem);
}

function isSentBySelf(user: User | null, problem: Problem | null): boolean {
  return Boolean(problem?.settings.autoAnswerSend && user?.withAutoAnswer());
}

/** Milliseconds until the next problem opens by itself; `undefined` when the child has to press the arrow. */
export function getAutoAdvanceDelay(user: User | null, problem: Problem | null, judged: Passing): number | undefined {
  if (!isSentBySelf(user, problem) || problem?.solutionNarration) return undefined;
  if (!isAutoAnswerMode(user, problem)) return 5000;
  return hasExplanation(user, judged) ? 4000 : 3000;
}

/** Whether there is more to see than the verdict. */
export function hasExplanation(user: User | null, { problem }: Passing): boolean {
  return Boolean(problem.explanationImage || (problem.solutionComment && user?.withProblemsTextsApp));
}

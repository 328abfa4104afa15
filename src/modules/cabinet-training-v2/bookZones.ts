import type { Passing } from '#/core/content/Passing';
import type { TrainingV2ProblemConfig } from './sceneConfigs';

/** Writes the pictures in the zones into `passing` as the child's answer. Returns whether the answer is complete. */
export function bookZones(config: TrainingV2ProblemConfig, held: readonly number[], passing: Passing | null): boolean {
  const { graphicVariants = [], correctSequence, correctState } = config;
  // A zone that stays empty in the right answer needn't be filled.
  const wanted = correctSequence?.filter(id => id !== 0).length ?? 1;
  const isWhole = held.filter(id => id !== 0).length >= wanted;
  if (!passing) return isWhole;

  // Removes the earlier answer, as below nothing is set for a wrong order.
  passing.resetGraphicState();
  passing.touch();
  if (correctSequence) {
    if (correctState && held.join() === correctSequence.join()) passing.setGraphicState(correctState);
    passing.isFilled = isWhole;
    return isWhole;
  }
  const answer = graphicVariants.find(({ id }) => id === held[0]);
  if (answer?.graphicState) passing.setGraphicState(answer.graphicState);
  if (answer?.selectedVariants) passing.setVariants(answer.selectedVariants);
  return isWhole;
}

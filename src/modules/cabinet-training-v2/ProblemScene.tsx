/*
 * Looks up the current problem's id in two tables, one for the component that draws it and one for
 * its config, and renders the first with the second. Both tables are keyed by SceneId, so a new id
 * needs an entry in each before the code compiles.
 */
import type { ComponentType } from 'react';
import { useAppSelector } from '#/core/store/appStore';
import { VariantsV1Problem, VariantsV2Problem, VariantsV3Problem } from './choiceScenes';
import {
  DragAndDrop72721Problem,
  DragAndDrop77071Problem,
  DragAndDrop79232Problem,
  DragAndDrop79383Problem,
  DragAndDrop79959Problem,
  DragAndDrop80007Problem,
  DragAndDrop80159Problem,
  DragAndDrop80322Problem,
  DragAndDrop80819Problem,
  DragAndDrop88311Problem,
} from './dragScenes';
import { TRAINING_V2_PROBLEM_CONFIGS, type TrainingV2ProblemConfig } from './sceneConfigs';
import type { SceneId } from './sceneVariants';

const TRAINING_V2_SCENES: Readonly<Record<SceneId, ComponentType<{ config: TrainingV2ProblemConfig }>>> = {
  79758: VariantsV1Problem,
  80054: VariantsV1Problem,
  79940: VariantsV1Problem,
  80506: VariantsV1Problem,
  75931: VariantsV2Problem,
  77861: VariantsV2Problem,
  79475: VariantsV3Problem,
  76517: VariantsV3Problem,
  80322: DragAndDrop80322Problem,
  72721: DragAndDrop72721Problem,
  77071: DragAndDrop77071Problem,
  80819: DragAndDrop80819Problem,
  88311: DragAndDrop88311Problem,
  80159: DragAndDrop80159Problem,
  79383: DragAndDrop79383Problem,
  80007: DragAndDrop80007Problem,
  79232: DragAndDrop79232Problem,
  79959: DragAndDrop79959Problem,
};

/** The scene of the current problem. */
export function ProblemScene() {
  // The cast hides that the id can be undefined; the lookup then gives undefined and nothing is
  // drawn.
  const id = useAppSelector(state => state.training.problem?.id) as SceneId;
  const Scene = TRAINING_V2_SCENES[id];
  // The key makes React mount a fresh scene for each problem, as several ids share a component and
  // would otherwise keep its state.
  return Scene && <Scene key={id} config={TRAINING_V2_PROBLEM_CONFIGS[id]} />;
}

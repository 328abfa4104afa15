import { type RouteProp, useRoute } from '@react-navigation/native';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';

/** What the training screen was asked to show, as it stands now. */
export function useTrainingParams(): TrainingRouteParams {
  return useRoute<RouteProp<{ Training: TrainingRouteParams | undefined }, 'Training'>>().params ?? {};
}

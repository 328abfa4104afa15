import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '#/core/navigation/routeParams';

type ResultRoute = 'BlockResult' | 'QuizResult' | 'EventResult';

/** What a result screen was opened with. */
export function useResultParams<Name extends ResultRoute>(): RouteParams[Name] {
  return useRoute<RouteProp<Record<Name, RouteParams[Name]>, Name>>().params as RouteParams[Name];
}

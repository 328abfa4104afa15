import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { CourseService } from '#/core/launchers/CourseService';
import type { GameRouteParams } from '#/shell/routeParams';

/** Reports that the game was closed, whatever led out of it: the tablet's own back button counts as well. */
export function useReportOfClosing(): void {
  const { game_name = '', topicId = 0 }: GameRouteParams = useRoute().params ?? {};
  const report = useEffectEvent(() => {
    // The report has no bearing on the child's way.
    CourseService.wasClosed('game', game_name, topicId).catch(() => {});
  });
  useEffect(() => () => report(), []);
}

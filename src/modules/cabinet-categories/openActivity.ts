import { CourseService } from '#/core/launchers/CourseService';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RecordOf } from '#/core/navigation/routeParams';
import { getStoreUser } from '#/core/store/selectors';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { captureException } from '#/platform/crashReports';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import type { ActivityRecord } from '#contract/course';
import type { CategoryActivityItem } from './useCategoryActivities';

/** Whether the game's figures are opened one by one, as in "game:trace:digits". The spelling game opens as a whole. */
const isTraceGame = (id: number | string): boolean => /^game:trace:(?!spellWords)/.test(String(id));

/** Opens a tile's problem, letter, picture, game or film where it belongs. */
export function openActivity({ id, type, ...item }: CategoryActivityItem, categoryId: number): void {
  if (stopAtDailyLimit({ theme_id: categoryId })) return;
  const { threadProblemData, gameData } = item;
  const record = item.fullInfo as ActivityRecord;

  if (type === 'video') {
    CourseService.runVideo(record, categoryId);
  } else if (threadProblemData) {
    NavigationService.navigate('Training', {
      problemId: threadProblemData.id,
      threadId: Number(id),
      topicId: categoryId,
      tenant: type === 'course' ? SIDE_COURSES : undefined,
    });
  } else if (gameData?.id && gameData.draw) {
    CourseService.runArtGame({ id: gameData.id, draw: gameData.draw }).catch(captureException);
  } else if (gameData && isTraceGame(id)) {
    NavigationService.navigate('Trace', {
      trace: gameData as RecordOf<'TraceItem'>,
      type: String(id).split(':')[2],
      topicId: categoryId,
      gameId: String(id),
      goBackOnComplete: true,
      locale: GAMES_CONFIG[id]?.(getStoreUser()).screenParams?.locale,
    });
  } else if (type === 'game') {
    CourseService.runCourseGame(record, categoryId).catch(captureException);
  }
}

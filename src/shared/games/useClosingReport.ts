import { useRoute } from '@react-navigation/native';
import { CourseService } from '#/core/launchers/CourseService';

/** What the routes of the games call their game. */
interface GameParams {
  game_name?: string;
  gameName?: string;
  gameId?: string;
  topicId?: number;
}

/** Gives a function that reports the closing of the route's game, with what `getDetails` adds to it. */
export function useClosingReport(getDetails?: () => object): () => void {
  const { game_name, gameName, gameId, topicId = 0 }: GameParams = useRoute().params ?? {};
  return () => {
    const id = game_name ?? gameName ?? gameId ?? '';
    // The report has no bearing on the child's way.
    CourseService.wasClosed('game', id, topicId, getDetails?.()).catch(() => {});
  };
}

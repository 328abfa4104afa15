import { useRoute } from '@react-navigation/native';
import { CourseService } from '#/core/launchers/CourseService';

/** The parameters in which the games' routes name their game. */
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
    // For the child it makes no difference if the report is lost.
    CourseService.wasClosed('game', id, topicId, getDetails?.()).catch(() => {});
  };
}

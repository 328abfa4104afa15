import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { CourseService } from '#/core/launchers/CourseService';

/** What the routes of the games call their game. */
interface GameParams {
  game_name?: string;
  gameName?: string;
  gameId?: string;
  topicId?: number;
}

/** The press of a game's close button: reports the closing, with what `getDetails` adds to it, and goes back. */
export function useCloseGame(getDetails?: () => object): () => void {
  const navigation = useNavigation();
  const { game_name, gameName, gameId, topicId = 0 }: GameParams = useRoute().params ?? {};
  const isClosed = useRef(false);

  return () => {
    // A second press would close the screen below as well.
    if (isClosed.current) return;
    isClosed.current = true;
    const id = game_name ?? gameName ?? gameId ?? '';
    // The report has no bearing on the child's way.
    CourseService.wasClosed('game', id, topicId, getDetails?.()).catch(() => {});
    navigation.goBack();
  };
}

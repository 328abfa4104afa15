import { registerAppParts } from '#/core/appParts';
import { preloadTopics } from '#/modules/cabinet-dashboard';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import { LOCAL_ANIMATIONS } from '#/shared/localAnimations';

/** What core uses of the upper storeys only once a child is signed in: it comes with the child's navigator. */
export function handOverChildParts(): void {
  registerAppParts({
    games: GAMES_CONFIG,
    rewardClips: LOCAL_ANIMATIONS,
  });
  // The games are known now, and the first screen needs the topics.
  preloadTopics();
}

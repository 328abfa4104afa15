import { registerAppParts } from '#/core/appParts';
import { preloadTopics } from '#/modules/cabinet-dashboard/useTopicList';
import { LOCAL_ANIMATIONS } from '#/modules/cabinet-traces/localAnimations';
import { SCENE_IDS, SCENE_VARIANTS } from '#/modules/cabinet-training-v2/sceneVariants';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import { lazyScreen } from './lazyScreen';

const ProblemScene = lazyScreen(() => import('./training').then(m => m.ProblemScene));

/** Hands over to core what it needs only once a child is signed in. This file loads with `MainAppNavigator`. */
export function handOverChildParts(): void {
  registerAppParts({
    games: GAMES_CONFIG,
    rewardClips: LOCAL_ANIMATIONS,
    // The letters and figures load when somebody looks for them.
    loadTraces: async (type, locale) => (await import('#/modules/cabinet-traces/game')).getTraces(type, locale),
    sceneVariants: SCENE_VARIANTS,
    problemScenes: Object.fromEntries(SCENE_IDS.map(id => [id, ProblemScene])),
  });
  // The topics refer to the games above, and the first screen shows them.
  preloadTopics();
}

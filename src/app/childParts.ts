import { registerAppParts } from '#/core/appParts';
import { preloadTopics } from '#/modules/cabinet-dashboard/useTopicList';
import { LOCAL_ANIMATIONS } from '#/modules/cabinet-traces/localAnimations';
import { SCENE_IDS, SCENE_VARIANTS } from '#/modules/cabinet-training-v2/sceneVariants';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import { lazyScreen } from './lazyScreen';

const ProblemScene = lazyScreen(() => import('./training').then(m => m.ProblemScene));

/** What core uses of the upper storeys only once a child is signed in: it comes with the child's navigator. */
export function handOverChildParts(): void {
  registerAppParts({
    games: GAMES_CONFIG,
    rewardClips: LOCAL_ANIMATIONS,
    // A line for each game. What loads is imported within the call, so that it comes when its game is opened.
    loadTraces: async (type, locale) => (await import('#/modules/cabinet-traces/game')).getTraces(type, locale),
    loadFirstWord: async type =>
      type === 'spellWords' ? (await import('#/modules/cabinet-traces/game')).SPELL_WORDS[0] : undefined,
    loadOneLineLevels: async () => (await import('#/modules/cabinet-one-line/game')).OneLineService.list(),
    sceneVariants: SCENE_VARIANTS,
    problemScenes: Object.fromEntries(SCENE_IDS.map(id => [id, ProblemScene])),
  });
  // The games are known now, and the first screen needs the topics.
  preloadTopics();
}

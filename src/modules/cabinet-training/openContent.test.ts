/*
 * Checks where a route without a problem leads, with the loaders of `BlockService` replaced and
 * the real store in use. `serve` prepares the user, the thread and the answers of the loaders,
 * then `openContent` runs on the route. The table holds the cases in which nothing may be reported
 * as finished, and the last test holds the one in which the card and its block are.
 */
import { User } from '#/core/account/User';
import type { Problem } from '#/core/content/Problem';
import { SideProblem } from '#/core/content/SideProblem';
import { Thread } from '#/core/content/Thread';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { setThread } from '#/core/store/trainingActions';
import { ExerciseService } from '#/core/training/ExerciseService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { BlockService } from './BlockService';
import { openContent } from './openContent';

/**
 * Both a thread and a tenant are needed for the course path; it is tried before quests, cards and
 * blocks.
 */
const COURSE = { threadId: 7, tenant: SIDE_COURSES };
const CARD = { exerciseBlockNumber: 3, complexity: 1 };

interface Content {
  /**
   * Id of the next problem that the loaders offer; without it they offer none, so the content
   * counts as played through.
   */
  open?: number;
  isQuiz?: boolean;
  inOneGo?: boolean;
}

/**
 * Sets both the user and the thread on each call, because the store is shared and would otherwise
 * keep the values of the test before. The returned spies stand in this order: ending the card,
 * then ending the block.
 */
function serve({ open, isQuiz = false, inOneGo = false }: Content) {
  appStore.dispatch(setUser(new User({ userId: 1, experiments: { kOnePuzzleInBlock: inOneGo, mobile: {} } })));
  appStore.dispatch(setThread(Object.assign(new Thread(), { isQuiz })));
  jest.spyOn(BlockService, 'configureThreadCourse').mockResolvedValue(open ? new SideProblem({ id: open }) : null);
  jest.spyOn(BlockService, 'loadEventData').mockResolvedValue(open ?? 0);
  jest.spyOn(BlockService, 'loadExerciseData').mockResolvedValue();
  jest.spyOn(BlockService, 'loadBlockData').mockResolvedValue();
  const next = open ? ({ id: open } as Problem) : null;
  jest.spyOn(BlockService, 'getRecommendedBlockProblem').mockResolvedValue(next);
  return [
    jest.spyOn(ExerciseService, 'forceComplete').mockResolvedValue(undefined as never),
    jest.spyOn(BlockService, 'onBlockComplete').mockResolvedValue(),
  ];
}

// Rows name only the part of the opening that matters, as `toMatchObject` ignores the rest, such
// as the thread of a quiz result.
test.each<[string, TrainingRouteParams, Content, object]>([
  ['a link that names nothing', { topicId: 1 }, {}, { to: 'exit' }],
  ['a course', COURSE, { open: 5 }, { to: 'problem', params: { problemId: 5, threadId: 7 } }],
  ['an answered quiz', COURSE, { isQuiz: true }, { to: 'quizResult' }],
  ['a finished course', COURSE, {}, { to: 'restart' }],
  ['a quest', { eventId: 2, tenant: SIDE_COURSES }, { open: 5 }, { to: 'problem', params: { problemId: 5 } }],
  ['a card', CARD, { open: 5 }, { to: 'problem', params: { problemId: 5 } }],
  ['a solved card of a track that is played in one go', CARD, { inOneGo: true }, { to: 'nowhere' }],
])('%s', async (_, route, content, opening) => {
  const endings = serve(content);
  expect(await openContent(route)).toMatchObject(opening);
  for (const end of endings) expect(end).not.toHaveBeenCalled();
});

// The call takes the level from the store, then complexity 1 and card number 3 from `CARD`. The
// one-go setting is off here; with it on, the same card leads nowhere and neither call is made.
test('a card without open problems that the server still lists as open is finished', async () => {
  const [endCard, endBlock] = serve({});
  expect(await openContent(CARD)).toEqual({ to: 'exit' });
  expect(endCard).toHaveBeenCalledWith(1, 1, 3);
  expect(endBlock).toHaveBeenCalled();
});

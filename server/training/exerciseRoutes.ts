import type { FastifyRequest } from 'fastify';
import { Type } from 'typebox';
import type {
  CourseBlockRecord,
  ExercisePredictRecord,
  ExerciseRecord,
  OpenedBoxRecord,
} from '../../contract/exercise';
import type { ProblemRecord } from '../../contract/problem';
import type { Service } from '../Backend';
import { DAY } from '../dates';
import { HttpError, notFound } from '../http/HttpError';
import { localeOf, say } from '../texts/say';
import { toClipRecord } from './Clips';
import { type Card, findBlock, getCards, getLastLesson, type Lesson } from './logicCourse';
import { LESSON_STARS } from './Progress';
import { findProblem, toChild } from './problems';
import { getHints } from './Training';

const OfLevel = Type.Object({
  targetLesson: Type.Unsafe<Lesson['targetLesson']>(Type.Integer({ minimum: 1, maximum: 5 })),
  complexity: Type.Unsafe<Lesson['complexity']>(Type.Integer({ minimum: 1, maximum: 3 })),
});
const OfCard = Type.Object({ ...OfLevel.properties, card: Type.Integer() });
const OfBlock = Type.Object({ blockId: Type.Integer() });

/** The track of the logic course: lessons of cards, opened one by one. */
export const exerciseRoutes: Service = (app, { training, clock }) => {
  const { clips, progress } = training;
  const path = '/service/training/api/cabinet/exercise/:targetLesson/:complexity';

  const toExercise = (request: FastifyRequest, lesson: Lesson): ExerciseRecord => {
    const { userId, sessionId } = request;
    const finished = progress.getFinishedCards(userId, lesson);
    return {
      complexity: lesson.complexity,
      seqNumber: lesson.number,
      expireAt: new Date(clock.now() + DAY).toISOString(),
      solvedHere: progress.getSolvedHere(userId, sessionId),
      exercise: getCards(lesson, training.getBanned(userId)).map(card => ({
        complexity: lesson.complexity,
        isCompleted: finished.has(card.number),
        items: card.problemIds.map(problemId => ({ problemId, threadId: card.threadId })),
        name: say(localeOf(request), card.name),
        preview: card.preview,
        previewId: card.problemIds[0],
        threadId: card.threadId,
        blockId: card.blockId,
      })),
    };
  };

  const getProblems = (lesson: Lesson, card: Card, request: FastifyRequest): ProblemRecord[] => {
    const last = training.getOpenProblems(request.userId, lesson, card).at(-1);
    return card.problemIds.map(id => {
      const problem = toChild(findProblem(id, localeOf(request))!, null);
      const clip = id === last && training.findReward(request.userId, card);
      return clip ? { ...problem, resultMedia: toClipRecord(clip) } : problem;
    });
  };

  const getCard = (userId: number, lesson: Lesson, number: number): Card => {
    const card = getCards(lesson, training.getBanned(userId))[number - 1];
    if (!card) throw notFound('card');
    return card;
  };

  const checkSolved = (userId: number, card: Card) => {
    if (!progress.isCardSolved(userId, card)) throw new HttpError(409, 'Some problems are not solved yet');
  };

  app.get(
    path,
    { schema: { params: OfLevel, querystring: Type.Object({ regenerate: Type.Optional(Type.Boolean()) }) } },
    request => {
      const { targetLesson, complexity } = request.params;
      const lesson = training.getLesson(request.userId, targetLesson, complexity);
      const exercise = toExercise(request, lesson);
      const isFinished = exercise.exercise.length > 0 && exercise.exercise.every(box => box.isCompleted);
      if (!request.query.regenerate || !isFinished) return exercise;
      progress.startNextLesson(request.userId, lesson);
      return toExercise(request, { ...lesson, number: lesson.number + 1 });
    },
  );

  app.get(
    `${path}/predict`,
    {
      schema: {
        params: OfLevel,
        querystring: Type.Object({
          limit: Type.Integer({ minimum: 1, maximum: 10, default: 1 }),
          offset: Type.Integer({ minimum: 0, maximum: 10_000, default: 0 }),
        }),
      },
    },
    (request): ExercisePredictRecord => {
      const { targetLesson, complexity } = request.params;
      const lesson = training.getLesson(request.userId, targetLesson, complexity);
      const first = lesson.number + 1 + request.query.offset;
      const last = getLastLesson(lesson);
      const count = Math.max(0, Math.min(request.query.limit, last + 1 - first));
      const exercises = Array.from({ length: count }, (_, index) =>
        toExercise(request, { ...lesson, number: first + index }),
      );
      const lastSeqNumber = first + count - 1;
      return { exercises, isLast: lastSeqNumber >= last, lastSeqNumber, total: count };
    },
  );

  app.post(`${path}/:card/buy`, { schema: { params: OfCard } }, (request): OpenedBoxRecord => {
    const { targetLesson, complexity, card: number } = request.params;
    const lesson = training.getLesson(request.userId, targetLesson, complexity);
    const card = getCard(request.userId, lesson, number);
    const problems = getProblems(lesson, card, request);
    return {
      problems,
      progress: training.getCardProgress(request.userId, lesson, card),
      preloadHints: getHints(problems),
    };
  });

  app.put(`${path}/:card/force-complete`, { schema: { params: OfCard } }, request => {
    const { targetLesson, complexity, card: number } = request.params;
    const lesson = training.getLesson(request.userId, targetLesson, complexity);
    // The device may still show an earlier lesson, whose cards have the same numbers. So the card must be solved here.
    const card = getCard(request.userId, lesson, number);
    checkSolved(request.userId, card);
    progress.finishCard(request.userId, lesson, card, request.sessionId);
  });

  app.get(
    '/service/training/api/cabinet/block/:blockId',
    { schema: { params: OfBlock } },
    (request): CourseBlockRecord => {
      const { blockId } = request.params;
      const found = findBlock(blockId, training.getBanned(request.userId));
      if (!found) throw notFound('block');
      const problems = getProblems(found.lesson, found.card, request);
      const attempts = Object.values(training.getCardProgress(request.userId, found.lesson, found.card).problems).map(
        ({ problemId, amountOfMistakes, isFinal, stars }) => [
          problemId,
          { solved: isFinal, attempts: amountOfMistakes + Number(isFinal), stars },
        ],
      );
      return {
        block: { id: blockId, items: problems.map(item => ({ itemType: 'problem', item })) },
        blockProgress: { id: blockId, problemAttempts: Object.fromEntries(attempts) },
        preloadHints: getHints(problems),
      };
    },
  );

  // The stars of a block are booked with the answer that finishes it. This only tells how many they were.
  app.post(
    '/service/training/api/cabinet/block/:blockId/:progressId/complete',
    { schema: { params: OfBlock } },
    request => {
      const found = findBlock(request.params.blockId, training.getBanned(request.userId));
      if (!found) throw notFound('block');
      checkSolved(request.userId, found.card);
      return { stars: LESSON_STARS };
    },
  );

  app.get('/service/training/api/user/animation', request => ({
    data: clips.getWon(request.userId).map(id => ({ id })),
  }));

  app.post(
    '/service/training/api/user/animation',
    { schema: { body: Type.Object({ id: Type.String({ pattern: '^\\w{16}$' }) }) } },
    request => {
      clips.win(request.userId, request.body.id);
      return { data: { id: request.body.id } };
    },
  );
};

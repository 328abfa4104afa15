import { Type } from 'typebox';
import type { GraphicState } from '../../contract/graphic';
import type { PassingRecord, TheoryRecord } from '../../contract/problem';
import type { ComplexityId, TargetLessonId } from '../../contract/targetLessons';
import { celebrate } from '../awards/celebrate';
import type { Service } from '../Backend';
import { notFound } from '../http/HttpError';
import { madeAt } from '../http/madeAt';
import { getTheory, readProblemId } from '../puzzles';
import { localeOf } from '../texts/say';
import { toClipRecord } from './Clips';
import { findThread, getQuestThread } from './courses';
import { forTenants } from './forTenants';
import { logicThreadId } from './logicCourse';
import { findProblem, toChild } from './problems';

const OfProblem = Type.Object({ problemId: Type.Integer() });
const Flag = Type.Optional(Type.Boolean());

const NodeState = Type.Object({
  droppable: Type.Optional(Type.Object({ items: Type.Array(Type.String(), { maxItems: 500 }) })),
  draggable: Type.Optional(Type.Object({ target: Type.String() })),
  replaceable: Type.Optional(Type.Object({ index: Type.Integer() })),
  inputable: Type.Optional(Type.Object({ text: Type.String({ maxLength: 200 }) })),
});

const Answer = Type.Object({
  voicoverEnd: Flag,
  rightAnswerRequested: Flag,
  isDirty: Flag,
  isFilled: Flag,
  solution: Type.Object({
    content: Type.Object({
      selectedVariants: Type.Array(Type.Integer(), { maxItems: 100, default: [] }),
      graphicState: Type.Unsafe<GraphicState>(
        Type.Record(Type.String(), NodeState, { maxProperties: 500, default: {} }),
      ),
      autoValidateString: Type.String({ maxLength: 200, default: '' }),
    }),
  }),
});

/** Routes that give single problems and their hints, and judge the answers. */
export const problemRoutes: Service = (app, backend) => {
  const { accounts, clock, training } = backend;
  const { progress } = training;

  forTenants(['', 'side-courses', 'events'], (path, tenant) => {
    app.get(
      `${path}/problem/:problemId`,
      { schema: { params: OfProblem, querystring: Type.Object({ threadId: Type.Optional(Type.Integer()) }) } },
      request => {
        const { problemId } = request.params;
        const found = findProblem(problemId, localeOf(request));
        if (!found) throw notFound('problem');
        const problem = toChild(found, findThread(tenant, request.query.threadId ?? 0));
        const plan = tenant === '' && readProblemId(problemId);
        const lesson = plan && training.getLesson(request.userId, plan.targetLesson, plan.complexity);
        const card = lesson && training.findCardToFinish(request.userId, lesson, problemId);
        const clip = card && training.findReward(request.userId, card);
        return { data: clip ? { ...problem, resultMedia: toClipRecord(clip) } : problem };
      },
    );

    // Every problem is free here; the app asks before it opens one.
    app.post(`${path}/problem/:problemId/buy`, { schema: { params: OfProblem } }, () => ({}));

    app.get(
      `${path}/theory`,
      { schema: { querystring: Type.Object({ id: Type.String({ pattern: '^\\d+(,\\d+)*$' }) }) } },
      (request): { data: TheoryRecord[] } => ({
        data: request.query.id.split(',').flatMap(id => getTheory(Number(id), localeOf(request)) ?? []),
      }),
    );

    app.post(
      `${path}/problem/:problemId/passing`,
      {
        schema: {
          params: OfProblem,
          querystring: Type.Object({
            threadId: Type.Optional(Type.Integer()),
            complexity: Type.Optional(Type.Integer({ minimum: 1, maximum: 3 })),
            targetLesson: Type.Optional(Type.Integer({ minimum: 1, maximum: 5 })),
          }),
          body: Answer,
        },
      },
      (request): { data: PassingRecord; attemptNumber: number } => {
        const { userId, sessionId, body, query } = request;
        const { problemId } = request.params;
        const found = findProblem(problemId, localeOf(request));
        if (!found) throw notFound('problem');
        // Only answers to side courses name their thread. That of other answers follows from the problem or its card.
        const plan = readProblemId(problemId);
        const targetLesson = (plan?.targetLesson ?? query.targetLesson ?? 1) as TargetLessonId;
        const complexity = (plan?.complexity ?? query.complexity ?? 1) as ComplexityId;
        const lesson = training.getLesson(userId, targetLesson, complexity);
        const card = tenant === '' ? training.findCard(userId, lesson, problemId) : undefined;
        const threadId = {
          '': plan ? logicThreadId(targetLesson, plan.kind) : card?.threadId,
          'side-courses': query.threadId,
          events: getQuestThread(targetLesson).id,
        }[tenant];
        const thread = findThread(tenant, threadId ?? 0);
        const isGivenUp = body.rightAnswerRequested === true;
        const content = isGivenUp ? found.solution : body.solution.content;
        const isCorrect = isGivenUp || found.judge(content);
        const isQuiz = thread?.isQuiz ?? false;
        const attempt = { tenant, threadId: thread?.id ?? 0, problemId, isCorrect, isGivenUp, isQuiz };
        const cardToFinish = card && training.findCardToFinish(userId, lesson, problemId);
        const reward = cardToFinish && isCorrect && !isGivenUp && training.findReward(userId, cardToFinish);
        if (reward) training.clips.win(userId, reward.encodeId);
        // An answer that waited for a network belongs to the day on which it was given.
        const judged = progress.add(userId, attempt, madeAt(request, clock));
        const isFinished = cardToFinish && judged.isFinal;
        const finishedCard = isFinished ? progress.finishCard(userId, lesson, cardToFinish, sessionId) : null;
        if (judged.isNewlySolved) celebrate(backend, userId);
        return {
          attemptNumber: judged.attemptNumber,
          data: {
            id: judged.id,
            problemId,
            userId,
            isCorrect,
            isFinal: judged.isFinal,
            amountOfMistakes: judged.mistakes,
            attemptNumber: judged.attemptNumber,
            stars: judged.stars,
            correctCount: Number(isCorrect),
            voicoverEnd: body.voicoverEnd ?? false,
            rightAnswerRequested: isGivenUp,
            isDirty: body.isDirty ?? false,
            isFilled: body.isFilled ?? false,
            // The explanation would give the answer away while the child is still trying.
            problem: judged.isFinal
              ? { explanationImage: found.problem.explanationImage, solutionComment: found.solutionComment }
              : { explanationImage: null, solutionComment: '' },
            solution: { content },
            solvedHere: progress.getSolvedHere(userId, sessionId),
            finishedCard,
            starsInAll: accounts.getUser(userId).stars,
          },
        };
      },
    );
  });
};

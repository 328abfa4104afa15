import type { FastifyRequest } from 'fastify';
import { Type } from 'typebox';
import type { CourseProgressRecord, EventRecord, ThreadProgress, ThreadRecord } from '../../contract/course';
import type { CategoryRecord, DayPassingRecord, PassingStatsRecord } from '../../contract/problem';
import type { TargetLessonId } from '../../contract/targetLessons';
import type { Service } from '../Backend';
import { aroundDays, DayOrMoment, dayIn, dayOf, momentOf } from '../dates';
import { getWorksheetLink } from '../documents/worksheets';
import { notFound } from '../http/HttpError';
import { localeOf, say, tell } from '../texts/say';
import {
  type CourseThread,
  findThread,
  getQuestThread,
  LOGIC_CATEGORIES,
  LOGIC_PARENT_CATEGORIES,
  QUEST_ID,
  THREADS,
} from './courses';
import { forTenants } from './forTenants';
import type { FinalPassing, Tenant } from './Progress';
import { getProblemCard } from './problems';
import { toThreadProblems, toThreadRecord } from './toThreadRecord';

const OfThread = Type.Object({ threadId: Type.Integer() });
const OfEvent = Type.Object({ eventId: Type.Integer() });
const ThreadFilter = Type.Object({ withBanned: Type.Optional(Type.Boolean()) });
const Range = Type.Object({ from: DayOrMoment, to: DayOrMoment });

/** Courses with the child's progress in them. */
export const threadRoutes: Service = (app, { accounts, training }) => {
  const { progress } = training;

  const count = ({ id, problemCount }: CourseThread, finals: Map<number, number>): ThreadProgress => ({
    completed: Math.min(finals.get(id) ?? 0, problemCount),
    total: problemCount,
  });

  const countAll = (userId: number, tenant: Tenant): Map<CourseThread, ThreadProgress> => {
    const finals = progress.countFinals(userId, tenant);
    const ever = progress.countFinals(userId, tenant, 'ever');
    return new Map(
      THREADS[tenant].map(thread => [
        thread,
        { ...count(thread, finals), everCompleted: count(thread, ever).completed },
      ]),
    );
  };

  const getThread = (tenant: Tenant, threadId: number): CourseThread => {
    const thread = findThread(tenant, threadId);
    if (!thread) throw notFound('course');
    return thread;
  };

  const describe = (userId: number, thread: CourseThread): ThreadRecord => {
    const reached = progress.getReached(userId, thread.targetLesson);
    const finals = progress.countFinals(userId, thread.tenant);
    const record = toThreadRecord(thread, count(thread, finals));
    return { ...record, problems: toThreadProblems(thread, thread.getProblems(reached)) };
  };

  forTenants(['', 'side-courses'], (path, tenant) => {
    app.get(`${path}/thread`, { schema: { querystring: ThreadFilter } }, request => {
      const banned = request.query.withBanned ? null : training.getBanned(request.userId, tenant);
      return {
        data: [...countAll(request.userId, tenant)]
          .filter(([{ id }]) => !banned?.has(id))
          .map(([thread, counts]) => tell(request, toThreadRecord(thread, counts))),
      };
    });

    app.get(`${path}/thread/:threadId`, { schema: { params: OfThread } }, request => ({
      data: tell(request, describe(request.userId, getThread(tenant, request.params.threadId))),
    }));

    app.get(`${path}/thread/:threadId/progress`, { schema: { params: OfThread } }, request => ({
      data: { progress: { problems: progress.countAnswers(request.userId, tenant, request.params.threadId) } },
    }));

    app.get(
      `${path}/cabinet/course/logic/progress`,
      (request): CourseProgressRecord => ({
        progressOfThreads: Object.fromEntries(
          [...countAll(request.userId, tenant)].map(([thread, counts]) => [thread.id, counts]),
        ),
      }),
    );

    app.post(
      `${path}/cabinet/course/reset-progress`,
      { schema: { body: Type.Object({ threadId: Type.Integer() }) } },
      request => progress.beginAnew(request.userId, tenant, request.body.threadId),
    );

    app.get(
      `${path}/passing/stats`,
      {
        schema: { querystring: Type.Union([Type.Object({ thread: Type.Integer() }), Range]) },
      },
      (request): { data: PassingStatsRecord[] } => {
        const { query, userId } = request;
        const finals =
          'thread' in query
            ? progress.getFinalsOfThread(userId, tenant, query.thread)
            : getFinalsOfDays(userId, tenant, query.from, query.to);
        return {
          data: finals.map(({ problemId, threadId, mistakes, retriesAvailable, finishedAt }) => ({
            problemId,
            threadId,
            amountOfMistakes: mistakes,
            retriesAvailable,
            finishedAt: new Date(finishedAt).toISOString(),
          })),
        };
      },
    );
  });

  const getFinalsOfDays = (userId: number, tenant: Tenant, from: string, to: string): FinalPassing[] => {
    const { timezone } = accounts.getUser(userId).profile;
    const [first, last] = [dayOf(from, timezone), dayOf(to, timezone)];
    return progress.getFinalsBetween(userId, tenant, ...aroundDays(first, last)).filter(({ finishedAt }) => {
      const day = dayIn(timezone, finishedAt);
      return first <= day && day <= last;
    });
  };

  // The app asks for the problems of a day under "logic" for the logic course, which has no name in other addresses.
  for (const [name, tenant] of [
    ['logic', ''],
    ['side-courses', 'side-courses'],
  ] as const) {
    app.get(
      `/service/training/${name}/api/cabinet/passing`,
      { schema: { querystring: Range } },
      (request): { data: DayPassingRecord[] } => {
        const { from, to } = request.query;
        const finals = progress.getFinalsBetween(request.userId, tenant, momentOf(from), momentOf(to) + 999);
        return {
          data: finals.map(({ id, problemId, threadId, mistakes, finishedAt }) => {
            const thread = findThread(tenant, threadId);
            return {
              id,
              amountOfMistakes: mistakes,
              finishedAt: new Date(finishedAt).toISOString(),
              problem: {
                ...getProblemCard(problemId, localeOf(request)),
                threads: thread
                  ? [{ id: thread.id, name: say(localeOf(request), thread.name), topicId: thread.topicId }]
                  : [],
              },
            };
          }),
        };
      },
    );
  }

  app.get('/service/training/api/category', (request): { data: CategoryRecord[] } => {
    const counts = countAll(request.userId, '');
    return {
      data: tell(request, LOGIC_PARENT_CATEGORIES).map(parent => {
        const children = LOGIC_CATEGORIES.filter(({ parentId }) => parentId === parent.id);
        const progresses = [...counts]
          .filter(([thread]) => thread.category && children.includes(thread.category))
          .map(([, count]) => count);
        const totalCompleted = progresses.reduce((sum, { completed }) => sum + completed, 0);
        const totalProblems = progresses.reduce((sum, { total }) => sum + total, 0);
        return {
          ...parent,
          color: '#7446EE',
          icon: parent.id,
          isEnabled: true,
          isNew: false,
          isMixedCourse: false,
          isComingSoon: false,
          progress: totalProblems ? Math.floor((totalCompleted / totalProblems) * 100) : 0,
          totalCompleted,
          totalMistakes: 0,
          totalGiveUp: 0,
          totalProblems,
        };
      }),
    };
  });

  const getEvent = (request: FastifyRequest): EventRecord => {
    const { userId } = request;
    const level = accounts.getUser(userId).profile.targetLessons as TargetLessonId;
    const thread = getQuestThread(level);
    const finals = progress.getFinalsOfThread(userId, 'events', thread.id);
    return {
      id: QUEST_ID,
      name: thread.name,
      description: thread.description,
      resultText: 'You found the treasure! All five riddles are solved.',
      topbarText: thread.name,
      rewardLink: getWorksheetLink(2, localeOf(request)),
      enabled: true,
      test: { id: thread.id, from: '', to: '', grades: [], thread: describe(userId, thread) },
      result: {
        id: userId,
        requestedAt: finals.length ? new Date(finals[0].finishedAt).toISOString() : '',
        passings: Object.fromEntries(
          finals.map(({ problemId, mistakes }) => [problemId, { amountOfMistakes: mistakes }]),
        ),
      },
      view: { dashboardImage: { id: 0, url: `${thread.picture}.svg` } },
    };
  };

  app.get('/service/training/events/api/event/active', request => ({ data: tell(request, getEvent(request)) }));

  app.get('/service/training/events/api/event/:eventId', { schema: { params: OfEvent } }, request => {
    if (request.params.eventId !== QUEST_ID) throw notFound('quest');
    return { data: tell(request, getEvent(request)) };
  });

  app.post('/service/training/events/api/event/:eventId/result', { schema: { params: OfEvent } }, request => ({
    result: getEvent(request).result,
  }));
};

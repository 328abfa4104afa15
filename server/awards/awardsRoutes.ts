import { Type } from 'typebox';
import type { Service } from '../Backend';
import { DayOrMoment, dayOf, noonOf } from '../dates';
import { celebrate } from './celebrate';

const WELCOME_STARS = 20;
/** Seconds of play that reach a day's goal. */
const DAILY_GOAL = 10 * 60;

/** The stars that welcome a new child, and the goal of each day. */
export const awardsRoutes: Service = (app, backend) => {
  const { accounts, activeTime, clock, database } = backend;
  const isGiven = (userId: number) =>
    database.prepare('SELECT 1 FROM welcome_awards WHERE user_id = ?').get(userId) !== undefined;

  app.get('/service/awards/api/user/welcome-award', request => ({
    data: [{ isAvailableToAccrue: !isGiven(request.userId) }],
  }));

  app.put('/service/awards/api/user/welcome-award/:userId', request => {
    if (isGiven(request.userId)) return {};
    database.prepare('INSERT INTO welcome_awards VALUES (?, ?)').run(request.userId, clock.now());
    accounts.add(request.userId, { stars: WELCOME_STARS, starsOnBalance: WELCOME_STARS });
    celebrate(backend, request.userId);
    return { stars: WELCOME_STARS, starsInAll: accounts.getUser(request.userId).stars };
  });

  app.get(
    '/service/awards/api/user/daily-goal-state',
    { schema: { querystring: Type.Object({ from: DayOrMoment, to: DayOrMoment }) } },
    request => {
      const { timezone } = accounts.getUser(request.userId).profile;
      const days = activeTime.getDays(
        request.userId,
        dayOf(request.query.from, timezone),
        dayOf(request.query.to, timezone),
      );
      return {
        data: days.map(day => ({
          id: Number(day.date.replaceAll('-', '')),
          userId: request.userId,
          dailyGoalId: 1,
          date: noonOf(day.date, timezone),
          isAchieved: day.duration >= DAILY_GOAL,
          userBox: null,
        })),
      };
    },
  );
};

import { Type } from 'typebox';
import type { Service } from '../Backend';
import { DAY, DayOrMoment, dayOf, noonOf } from '../dates';
import { madeAt } from '../http/madeAt';

const Duration = Type.Number({ minimum: 0, maximum: DAY });
const Allowance = Type.Integer({ minimum: 0, maximum: DAY });
const OfUser = Type.Object({ userId: Type.Integer() });

/**
 * Active time with the parent's daily limit. Analytics events are accepted but not stored, as nothing here reads them.
 */
export const analyticsRoutes: Service = (app, { accounts, activeTime, clock, notifications }) => {
  const checkOwn = (userId: number, asked: number) => {
    accounts.checkOwn(userId, asked);
    return asked;
  };

  app.post('/service/analytics/api/event', { config: { access: 'anyone' } }, () => ({}));

  app.post('/user/analytics/add-device', () => ({ devices: [] }));

  app.post(
    '/service/analytics/api/activity',
    {
      schema: {
        body: Type.Object({
          id: Type.Union([Type.Integer(), Type.Null()]),
          duration: Duration,
          durationsByType: Type.Record(Type.String({ maxLength: 200 }), Duration, { maxProperties: 100 }),
        }),
      },
    },
    request => {
      const id = activeTime.add(request.userId, request.body.id, request.body.durationsByType, madeAt(request, clock));
      return { id, state: activeTime.getState(request.userId) };
    },
  );

  app.get('/service/analytics/api/preferences/:userId', { schema: { params: OfUser } }, request => ({
    data: { maxActiveTime: activeTime.getMaxActiveTime(checkOwn(request.userId, request.params.userId)) },
  }));

  app.put(
    '/service/analytics/api/preferences/:userId',
    { schema: { params: OfUser, body: Type.Object({ maxActiveTime: Allowance }) } },
    request => {
      const userId = checkOwn(request.userId, request.params.userId);
      const isLatest = accounts.choose(userId, 'maxActiveTime', madeAt(request, clock));
      if (isLatest) activeTime.setMaxActiveTime(userId, request.body.maxActiveTime);
      notifications.tellOthers(request, userId);
      return { data: { maxActiveTime: activeTime.getMaxActiveTime(userId) } };
    },
  );

  app.get('/service/analytics/api/user/total-time/:userId', { schema: { params: OfUser } }, request => ({
    data: { durationStats: activeTime.getTotals(checkOwn(request.userId, request.params.userId)) },
  }));

  app.post(
    '/service/analytics/api/time-limit/extra',
    { schema: { body: Type.Object({ extraTime: Allowance }) } },
    request => {
      activeTime.addExtraTime(request.userId, request.body.extraTime, madeAt(request, clock));
      notifications.tellOthers(request, request.userId);
      return { state: activeTime.getState(request.userId) };
    },
  );

  app.get(
    '/service/analytics/api/user/activity/daily',
    { schema: { querystring: Type.Object({ from: DayOrMoment, to: DayOrMoment }) } },
    request => {
      const { timezone } = accounts.getUser(request.userId).profile;
      const days = activeTime.getDays(
        request.userId,
        dayOf(request.query.from, timezone),
        dayOf(request.query.to, timezone),
      );
      return { data: days.map(record => ({ ...record, date: noonOf(record.date, timezone) })) };
    },
  );
};

import { Type } from 'typebox';
import type { MaterialRecord } from '../../contract/course';
import { toSwitchedId } from '../../contract/ids';
import type { TargetLessonId } from '../../contract/targetLessons';
import type { Service } from '../Backend';
import { sendPdf } from '../documents/sendPdf';
import { getWorksheetLink, WORKSHEETS } from '../documents/worksheets';
import { notFound } from '../http/HttpError';
import { madeAt } from '../http/madeAt';
import { localeOf, say, tell } from '../texts/say';
import { forTenants } from '../training/forTenants';
import { getLogicActivities, getSideActivities, nameWithAge } from './activities';
import { GOALS, TOPICS } from './topics';

const OfWorksheet = Type.Object({ id: Type.Integer() });
const Texts = Type.Optional(Type.Array(Type.String()));
const Ids = Type.Array(Type.Union([Type.String({ maxLength: 100 }), Type.Number()]), { maxItems: 500 });

/** What there is to do: topics, their cards, worksheets and goals. */
export const catalogueRoutes: Service = (app, { accounts, clock, notifications, training }) => {
  const side = '/service/training/side-courses/api';

  app.get(`${side}/topic`, request => ({ data: tell(request, TOPICS) }));
  app.get(`${side}/goal`, request => ({ data: tell(request, GOALS) }));

  const Filter = Type.Object({
    type: Type.Optional(Type.String()),
    types: Texts,
    targetLesson: Type.Optional(Type.Integer({ minimum: 1, maximum: 5 })),
    withBanned: Type.Optional(Type.Boolean()),
  });

  forTenants(['', 'side-courses'], (path, tenant) => {
    app.get(`${path}/activity`, { schema: { querystring: Filter } }, request => {
      const { type, types = [], targetLesson, withBanned } = request.query;
      const level = targetLesson ?? accounts.getUser(request.userId).profile.targetLessons;
      const activities =
        tenant === ''
          ? getLogicActivities(level as TargetLessonId)
          : getSideActivities(type ? [type] : types, localeOf(request));
      const banned = training.bans.get(request.userId, tenant);
      // Only the parents' list shows what is banned, too.
      if (withBanned) return { data: tell(request, activities).map(one => nameWithAge(one, localeOf(request))) };
      return {
        data: tell(
          request,
          activities.filter(({ id }) => !banned.has(toSwitchedId(String(id)))),
        ),
      };
    });

    app.get(`${path}/user/banned-activity`, request => ({
      data: [...training.bans.get(request.userId, tenant)].map(activityId => ({ activityId })),
    }));

    app.post(
      `${path}/user/banned-activity`,
      { schema: { body: Type.Object({ banned: Ids, unbanned: Ids }) } },
      request => {
        const { banned, unbanned } = request.body;
        const chosenAt = madeAt(request, clock);
        const findChosen = (ids: typeof banned) =>
          ids.map(String).filter(id => accounts.choose(request.userId, `ban:${tenant}:${id}`, chosenAt));
        training.bans.change(request.userId, tenant, findChosen(banned), findChosen(unbanned));
        notifications.tellOthers(request, request.userId);
      },
    );
  });

  app.get(`${side}/material`, (request): { data: MaterialRecord[] } => ({
    data: tell(request, WORKSHEETS).map(({ id, topicId, name, description }) => ({
      id,
      topicId,
      grades: [],
      name,
      description,
      preview: { id, url: `/media/worksheets/${id}.svg` },
    })),
  }));

  app.get(`${side}/material/:id/download`, { schema: { params: OfWorksheet } }, request => ({
    link: getWorksheetLink(request.params.id, localeOf(request)),
  }));

  app.get(
    '/media/worksheets/:id.pdf',
    {
      config: { access: 'anyone' },
      schema: { params: OfWorksheet },
    },
    async (request, reply) => {
      const worksheet = WORKSHEETS.find(({ id }) => id === request.params.id);
      if (!worksheet) throw notFound('worksheet');
      const title = say(localeOf(request), worksheet.name);
      return sendPdf(reply, title, worksheet.draw(title));
    },
  );
};

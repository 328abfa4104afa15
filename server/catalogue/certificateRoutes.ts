import { randomBytes } from 'node:crypto';
import type { FastifyReply } from 'fastify';
import { Type } from 'typebox';
import type { CertificateManagerRecord, CertificateRecord, UserCertificateRecord } from '../../contract/certificate';
import {
  CHILDREN_LESSON_IDS,
  COMPLEXITY_IDS,
  type ComplexityId,
  GRADES_BY_TARGET_LESSON,
  type TargetLessonId,
} from '../../contract/targetLessons';
import type { Service } from '../Backend';
import { drawCertificate } from '../documents/certificate';
import { toPdf } from '../documents/toPdf';
import { forbidden, HttpError, notFound } from '../http/HttpError';
import { localeOf, say, tell } from '../texts/say';
import { typedText } from '../texts/typedText';
import { SIDE_THREADS } from '../training/courses';
import { addAge } from './activities';

const READY = 4;
const ELECTRONIC = 1;
/** Cards of the logic track that earn a certificate: ten lessons. */
const CARDS = 90;

/** One for each age and complexity of the logic course; the kind is the complexity. */
const LOGIC_CERTIFICATES = CHILDREN_LESSON_IDS.flatMap(targetLesson =>
  COMPLEXITY_IDS.map(complexity => ({
    id: targetLesson * 10 + complexity,
    targetLesson,
    complexity,
    kind: ['easy', 'hard', 'expert'][complexity - 1],
    title: ['Logic starter', 'Logic explorer', 'Logic master'][complexity - 1],
  })),
);

/** Certificates to print, for courses that a child has finished. */
export const certificateRoutes: Service = (app, { accounts, clock, database, tokens, training }) => {
  const { progress } = training;

  accounts.onProgressReset.push(userId => {
    for (const table of ['certificate_requests', 'side_certificates']) {
      database.prepare(`DELETE FROM ${table} WHERE user_id = ?`).run(userId);
    }
  });

  const getPercent = (userId: number, targetLesson: TargetLessonId, complexity: ComplexityId): number => {
    const count = progress.countFinishedCards(userId, targetLesson, complexity);
    return Math.min(100, Math.floor((count / CARDS) * 100));
  };

  const getManager = (userId: number, locale = 'en'): CertificateManagerRecord => {
    const requests = database
      .prepare<[number], { id: number; certificateId: number; name: string }>(
        'SELECT id, certificate_id AS certificateId, name FROM certificate_requests WHERE user_id = ?',
      )
      .all(userId);
    const progressByTl: CertificateManagerRecord['progressByTl'] = { 1: {}, 2: {}, 3: {}, 4: {}, 5: {} };
    const certificates = LOGIC_CERTIFICATES.map(({ id, targetLesson, complexity, kind, title }): CertificateRecord => {
      const percent = getPercent(userId, targetLesson, complexity);
      progressByTl[targetLesson][kind] = percent;
      const requested = requests.some(({ certificateId }) => certificateId === id);
      return {
        id,
        kind,
        targetLesson,
        title: addAge(say(locale, title), targetLesson, locale),
        shortTitle: say(locale, title),
        description: say(locale, 'Ten lessons of the logic track'),
        chaptersCount: CARDS,
        problemsCount: CARDS * 2,
        canDoRequest: percent === 100 && !requested,
        requested,
        threadId: 0,
        preview: { id, url: `/media/achievements/trophy-${complexity}.svg` },
      };
    });
    const all = certificates.map(({ targetLesson, kind }) => progressByTl[targetLesson][kind]);
    return {
      progress: Math.max(...all),
      certificates,
      requests: requests.map(request => ({ ...request, status: READY, type: ELECTRONIC })),
      progressByTl,
    };
  };

  const print = async (reply: FastifyReply, userId: number, name: string, course: string) => {
    const { locale } = accounts.getUser(userId).profile;
    return reply.type('application/pdf').send(await toPdf(drawCertificate(name, course, clock.now(), locale)));
  };

  app.get('/user/certificate/list.json', request => ({ manager: getManager(request.userId, localeOf(request)) }));

  app.post(
    '/user/certificate/save-request.json',
    { schema: { body: Type.Object({ certificateId: Type.Integer(), name: typedText(100) }) } },
    request => {
      const { certificateId, name } = request.body;
      const certificate = getManager(request.userId).certificates.find(({ id }) => id === certificateId);
      if (!certificate || !(certificate.canDoRequest || certificate.requested) || !name.trim())
        return { status: 'error' };
      database
        .prepare(
          `INSERT INTO certificate_requests (user_id, certificate_id, name) VALUES (?, ?, ?)
           ON CONFLICT (user_id, certificate_id) DO UPDATE SET name = excluded.name`,
        )
        .run(request.userId, certificateId, name.trim());
      return { status: 'ok' };
    },
  );

  // Opened in a browser, which holds no access token: the address carries a link token.
  app.get(
    '/user/certificate/download/:id',
    {
      config: { access: 'anyone' },
      schema: { params: Type.Object({ id: Type.Integer() }), querystring: Type.Object({ 'a-token': Type.String() }) },
    },
    async (request, reply) => {
      const userId = tokens.findLinkUser(request.query['a-token']);
      if (!userId) throw forbidden();
      const wanted = getManager(userId).requests.find(({ id }) => id === request.params.id);
      const certificate = LOGIC_CERTIFICATES.find(({ id }) => id === wanted?.certificateId);
      if (!wanted || !certificate) throw notFound('certificate');
      return print(reply, userId, wanted.name, certificate.title);
    },
  );

  const side = '/service/training/side-courses/api';

  app.get(`${side}/certificate`, (request): { data: CertificateRecord[] } => ({
    data: tell(
      request,
      SIDE_THREADS.filter(({ isQuiz }) => !isQuiz).map(thread => ({
        id: thread.id,
        kind: 'course',
        targetLesson: thread.targetLesson,
        title: addAge(say(localeOf(request), thread.name), thread.targetLesson, localeOf(request)),
        shortTitle: thread.name,
        description: thread.description,
        chaptersCount: 1,
        problemsCount: thread.countProblems({ 1: 1, 2: 1, 3: 1 }),
        canDoRequest: false,
        requested: false,
        threadId: thread.id,
        preview: { id: thread.id, url: `${thread.picture}.svg` },
        type: 0,
        thread: { id: thread.id, grades: [...GRADES_BY_TARGET_LESSON[thread.targetLesson]] },
      })),
    ),
  }));

  const getIssued = (userId: number, origin: string): UserCertificateRecord[] =>
    database
      .prepare<[number], { certificateId: number; key: string; downloadedAt: number | null }>(
        `SELECT certificate_id AS certificateId, key, downloaded_at AS downloadedAt
         FROM side_certificates WHERE user_id = ? ORDER BY certificate_id`,
      )
      .all(userId)
      .map(({ certificateId, key, downloadedAt }) => ({
        certificateId,
        url: `${origin}/certificate/${key}.pdf`,
        ...(downloadedAt && { downloadedAt: new Date(downloadedAt).toISOString() }),
      }));

  app.get(`${side}/user/certificate`, request => ({
    data: getIssued(request.userId, `${request.protocol}://${request.host}`),
  }));

  app.post(
    `${side}/user/certificate`,
    { schema: { body: Type.Object({ certificateId: Type.Integer() }) } },
    request => {
      const { userId, body } = request;
      const thread = SIDE_THREADS.find(({ id }) => id === body.certificateId);
      if (!thread) throw notFound('certificate');
      const solved = progress.countFinals(userId, 'side-courses').get(thread.id) ?? 0;
      const issued = () =>
        getIssued(userId, `${request.protocol}://${request.host}`).find(
          ({ certificateId }) => certificateId === thread.id,
        );
      if (!issued()) {
        if (solved < thread.countProblems({ 1: 1, 2: 1, 3: 1 })) throw new HttpError(400, 'The course is not finished');
        const key = randomBytes(24).toString('hex');
        database
          .prepare('INSERT INTO side_certificates (key, user_id, certificate_id) VALUES (?, ?, ?)')
          .run(key, userId, thread.id);
      }
      return { data: issued(), shareLink: issued()?.url };
    },
  );

  app.get(
    '/certificate/:key.pdf',
    { config: { access: 'anyone' }, schema: { params: Type.Object({ key: Type.String() }) } },
    async (request, reply) => {
      const issued = database
        .prepare<[string], { userId: number; certificateId: number }>(
          'SELECT user_id AS userId, certificate_id AS certificateId FROM side_certificates WHERE key = ?',
        )
        .get(request.params.key);
      const thread = SIDE_THREADS.find(({ id }) => id === issued?.certificateId);
      if (!issued || !thread) throw notFound('certificate');
      database
        .prepare('UPDATE side_certificates SET downloaded_at = ? WHERE key = ?')
        .run(clock.now(), request.params.key);
      return print(reply, issued.userId, accounts.getProfile(issued.userId).name, thread.name);
    },
  );
};

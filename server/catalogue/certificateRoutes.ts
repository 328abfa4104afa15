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
import { type Certificate, drawCertificate } from '../documents/certificate';
import { sendPdf } from '../documents/sendPdf';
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

/** Whoever knows a certificate's key can open it, also outside the app. */
const makeKey = () => randomBytes(24).toString('hex');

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

  const print = async (reply: FastifyReply, userId: number, certificate: Certificate) => {
    const { profile } = accounts.getUser(userId);
    const name = `${say(profile.locale, 'Certificate')} ${certificate.child}`;
    return sendPdf(reply, name, await drawCertificate(certificate, profile));
  };

  app.get('/user/certificate/list.json', request => ({ manager: getManager(request.userId, localeOf(request)) }));

  app.post(
    '/user/certificate/save-request.json',
    { schema: { body: Type.Object({ certificateId: Type.Integer(), name: typedText(100) }) } },
    request => {
      const { userId, body } = request;
      const { certificateId, name } = body;
      const { targetLesson, complexity } = LOGIC_CERTIFICATES.find(({ id }) => id === certificateId) ?? {};
      if (!targetLesson || !complexity || !name.trim()) return { status: 'error' };
      if (getPercent(userId, targetLesson, complexity) < 100) return { status: 'error' };
      const finishedAt = progress.findCardMoment(userId, targetLesson, complexity, CARDS);
      database
        .prepare(
          `INSERT INTO certificate_requests (user_id, certificate_id, name, key, finished_at) VALUES (?, ?, ?, ?, ?)
           ON CONFLICT (user_id, certificate_id) DO UPDATE SET name = excluded.name`,
        )
        .run(userId, certificateId, name.trim(), makeKey(), finishedAt || clock.now());
      return { status: 'ok' };
    },
  );

  // Opened in a browser, which holds no access token: the address carries a link token. That signs in to the account, so
  // the browser is sent on to an address that opens this certificate and nothing else: parents share what they see there.
  app.get(
    '/user/certificate/download/:id',
    {
      config: { access: 'anyone' },
      schema: { params: Type.Object({ id: Type.Integer() }), querystring: Type.Object({ 'a-token': Type.String() }) },
    },
    (request, reply) => {
      const userId = tokens.findLinkUser(request.query['a-token']);
      if (!userId) throw forbidden();
      const key = database
        .prepare<[number, number], string>('SELECT key FROM certificate_requests WHERE user_id = ? AND id = ?')
        .pluck()
        .get(userId, request.params.id);
      if (!key) throw notFound('certificate');
      return reply.redirect(`/certificate/${key}.pdf`);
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
        problemsCount: thread.problemCount,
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
      const solved = progress.countFinals(userId, 'side-courses', 'ever').get(thread.id) ?? 0;
      const issued = () =>
        getIssued(userId, `${request.protocol}://${request.host}`).find(
          ({ certificateId }) => certificateId === thread.id,
        );
      if (!issued()) {
        if (solved < thread.problemCount) throw new HttpError(400, 'The course is not finished');
        database
          .prepare('INSERT INTO side_certificates (key, user_id, certificate_id) VALUES (?, ?, ?)')
          .run(makeKey(), userId, thread.id);
      }
      return { data: issued(), shareLink: issued()?.url };
    },
  );

  const findLogicCertificate = (key: string): (Certificate & { userId: number }) | undefined => {
    const request = database
      .prepare<[string], { userId: number; certificateId: number; child: string; finishedAt: number }>(
        `SELECT user_id AS userId, certificate_id AS certificateId, name AS child, finished_at AS finishedAt
         FROM certificate_requests WHERE key = ?`,
      )
      .get(key);
    const certificate = LOGIC_CERTIFICATES.find(({ id }) => id === request?.certificateId);
    return request && certificate && { ...request, course: certificate.title };
  };

  const openSideCertificate = (key: string): (Certificate & { userId: number }) | undefined => {
    const issued = database
      .prepare<[number, string], { userId: number; threadId: number }>(
        `UPDATE side_certificates SET downloaded_at = ? WHERE key = ?
         RETURNING user_id AS userId, certificate_id AS threadId`,
      )
      .get(clock.now(), key);
    const thread = SIDE_THREADS.find(({ id }) => id === issued?.threadId);
    if (!issued || !thread) return undefined;
    const { userId, threadId } = issued;
    const finishedAt = progress.findThreadMoment(userId, 'side-courses', threadId);
    return { userId, child: accounts.getProfile(userId).name, course: thread.name, finishedAt };
  };

  app.get(
    '/certificate/:key.pdf',
    { config: { access: 'anyone' }, schema: { params: Type.Object({ key: Type.String({ minLength: 1 }) }) } },
    async (request, reply) => {
      const { key } = request.params;
      const certificate = findLogicCertificate(key) ?? openSideCertificate(key);
      if (!certificate) throw notFound('certificate');
      return print(reply, certificate.userId, certificate);
    },
  );
};

import { Type } from 'typebox';
import type { APP_EXPERIMENTS } from '../../contract/experiments';
import type { ServerEvents } from '../../contract/socketEvents';
import { COMPLEXITY_IDS } from '../../contract/targetLessons';
import type { StoredProfile } from '../accounts/Accounts';
import { hashPassword } from '../accounts/passwords';
import type { App, Backend } from '../Backend';
import { toExperiments } from '../configuration/toExperiments';
import { HttpError } from '../http/HttpError';
import { isFromForeignPage } from '../http/isFromForeignPage';
import { LOOPBACK } from '../http/origins';
import { emptyDatabase } from '../storage/openDatabase';
import type { TestDoors } from './TestDoors';

const Anything = Type.Record(Type.String(), Type.Unknown());

/**
 * Routes for tests, which bring about rare states. They answer this machine only, and no foreign page that it shows.
 */
export function controlRoutes(app: App, backend: Backend, doors: TestDoors): void {
  const { accounts, appConfig, clock, database, notifications, tokens } = backend;

  app.addHook('onRequest', async request => {
    // The host is checked, too: a foreign site can have its name lead to this machine, and is then no foreign page
    // here.
    const isLocal = LOOPBACK.test(request.ip) && LOOPBACK.test(request.hostname);
    if (!isLocal || isFromForeignPage(request)) throw new HttpError(403, 'Only from the same machine');
  });

  app.post('/__control/reset', () => {
    emptyDatabase(database);
    appConfig.clear();
    doors.clear();
    clock.offset = 0;
    return {};
  });

  app.post('/__control/user', { schema: { body: Anything } }, async request => {
    const { password, solved, email, stars, starsOnBalance, availableUsers, socialNetworks, ...profile } = request.body;
    const hash = password ? await hashPassword(String(password)) : null;
    return database.transaction(() => {
      const userId = accounts.addFamily(toStored(profile));
      const { accountId } = accounts.getUser(userId);
      for (const pupil of (availableUsers ?? []) as Record<string, unknown>[]) {
        accounts.addChild(accountId, toStored(pupil));
      }
      if (email) accounts.setEmail(accountId, String(email));
      if (hash) accounts.setPassword(accountId, hash);
      for (const { name } of (socialNetworks ?? []) as { name: string }[]) {
        database.prepare('INSERT INTO sign_ins VALUES (?, ?, ?)').run(name, `test of ${accountId}`, accountId);
      }
      // `solved` is a number of cards of the easiest complexity, or a list with a number for each complexity.
      const counts = [solved ?? []].flat().map(Number);
      COMPLEXITY_IDS.forEach((complexity, at) => {
        if (counts[at]) backend.training.solveCards(userId, counts[at], complexity);
      });
      const counters = accounts.getUser(userId);
      accounts.add(userId, {
        stars: stars === undefined ? 0 : Number(stars) - counters.stars,
        starsOnBalance: Number(starsOnBalance ?? stars ?? counters.starsOnBalance) - counters.starsOnBalance,
        completedProblems: Number(profile.completedProblems ?? 0),
        completedChapters: Number(profile.completedChapters ?? 0),
      });
      return { userId, refreshToken: tokens.createSession(userId) };
    })();
  });

  app.post('/__control/app-config', { schema: { body: Anything } }, request => {
    const { experiments, ...rest } = request.body;
    appConfig.add({ ...rest, experiments: toExperiments((experiments ?? {}) as typeof APP_EXPERIMENTS) });
    return {};
  });

  app.post(
    '/__control/fault',
    {
      schema: {
        body: Type.Object({
          path: Type.String(),
          method: Type.Optional(Type.String()),
          status: Type.Optional(Type.Integer({ minimum: 400, maximum: 599 })),
          delayMs: Type.Optional(Type.Number()),
          drop: Type.Optional(Type.Boolean()),
          times: Type.Integer({ minimum: 1, default: 1 }),
        }),
      },
    },
    request => {
      doors.addFault(request.body);
      return {};
    },
  );

  app.post(
    '/__control/push',
    { schema: { body: Type.Object({ userId: Type.Integer(), name: Type.String(), arguments: Type.Unknown() }) } },
    request => {
      const { userId, name, arguments: args } = request.body;
      notifications.push(userId, name as keyof ServerEvents, (args ?? {}) as never);
      return {};
    },
  );

  app.post('/__control/clock', { schema: { body: Type.Object({ offsetMs: Type.Number() }) } }, request => {
    clock.offset = request.body.offsetMs;
    return {};
  });

  app.get(
    '/__control/requests',
    { schema: { querystring: Type.Object({ path: Type.String({ default: '/' }) }) } },
    // Sent as a text, so that the keys of the noted bodies aren't changed to snake_case.
    (request, reply) =>
      reply.type('application/json').send(JSON.stringify({ requests: doors.getRequests(request.query.path) })),
  );
}

/** Tests give a profile in the form that the app gets, with a single `name`. It is stored as `names`. */
function toStored({ name, ...profile }: Record<string, unknown>): Partial<StoredProfile> {
  const [first = '', ...rest] = String(name ?? '').split(' ');
  const names = { first, last: rest.join(' '), middle: '', ...(profile.names as object | undefined) };
  return { ...profile, names } as Partial<StoredProfile>;
}

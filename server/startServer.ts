import { networkInterfaces } from 'node:os';
import { resolve } from 'node:path';
import websocket from '@fastify/websocket';
import { Accounts } from './accounts/Accounts';
import { keptSessionRoutes } from './accounts/keptSessionRoutes';
import { accountsMigrations } from './accounts/migrations';
import { profileRoutes } from './accounts/profileRoutes';
import { recoveryRoutes } from './accounts/recoveryRoutes';
import { settingsRoutes } from './accounts/settingsRoutes';
import { socialRoutes } from './accounts/socialRoutes';
import { Tokens } from './accounts/Tokens';
import { tokenRoutes } from './accounts/tokenRoutes';
import { ActiveTime } from './analytics/ActiveTime';
import { analyticsRoutes } from './analytics/analyticsRoutes';
import { analyticsMigrations } from './analytics/migrations';
import { awardsRoutes } from './awards/awardsRoutes';
import { celebrate } from './awards/celebrate';
import { awardsMigrations } from './awards/migrations';
import type { Backend, Service } from './Backend';
import { Clock } from './Clock';
import { catalogueRoutes } from './catalogue/catalogueRoutes';
import { certificateRoutes } from './catalogue/certificateRoutes';
import { filmRoutes } from './catalogue/films';
import { catalogueMigrations } from './catalogue/migrations';
import { Achievements } from './collections/Achievements';
import { collectionRoutes } from './collections/collectionRoutes';
import { collectionsMigrations } from './collections/migrations';
import { Stickers } from './collections/Stickers';
import { AppConfigOverlay } from './configuration/AppConfigOverlay';
import { configurationRoutes } from './configuration/configurationRoutes';
import { controlRoutes } from './control/controlRoutes';
import { TestDoors } from './control/TestDoors';
import { AnswerOnce, answersMigrations } from './http/AnswerOnce';
import { addAccess } from './http/addAccess';
import { compressAnswers } from './http/compressAnswers';
import { allowOtherOrigins, changeOnce, createApp, speakCamelCase } from './http/createApp';
import { protectPages } from './http/protectPages';
import { serveWeb } from './http/serveWeb';
import { Mail } from './mail/Mail';
import { mediaRoutes } from './media/mediaRoutes';
import { Notifications } from './notifications/Notifications';
import { socketRoute } from './notifications/socketRoute';
import { webPages } from './pages/webPages';
import { profilesRoutes } from './profiles/profilesRoutes';
import { keepSafe } from './storage/copies';
import { openDatabase } from './storage/openDatabase';
import { exerciseRoutes } from './training/exerciseRoutes';
import { trainingMigrations } from './training/migrations';
import { problemRoutes } from './training/problemRoutes';
import { Training } from './training/Training';
import { threadRoutes } from './training/threadRoutes';

export interface ServerOptions {
  /** 0 takes a free port. */
  port: number;
  dataFolder: string;
  webFolder: string;
  /** The address under which phones reach the backend, if that isn't one of this machine. */
  publicUrl?: string;
  /** The SMTP address of an account that sends letters. */
  mailUrl?: string;
  /** Adds the routes for tests (`controlRoutes`). */
  control?: boolean;
}

export interface RunningServer {
  port: number;
  close(): Promise<void>;
}

const SERVICES: Service[] = [
  tokenRoutes,
  keptSessionRoutes,
  profileRoutes,
  recoveryRoutes,
  settingsRoutes,
  configurationRoutes,
  analyticsRoutes,
  exerciseRoutes,
  problemRoutes,
  threadRoutes,
  mediaRoutes,
  socialRoutes,
  catalogueRoutes,
  filmRoutes,
  certificateRoutes,
  collectionRoutes,
  profilesRoutes,
  awardsRoutes,
  webPages,
];

const MIGRATIONS = [
  answersMigrations,
  accountsMigrations,
  analyticsMigrations,
  trainingMigrations,
  collectionsMigrations,
  catalogueMigrations,
  awardsMigrations,
];

export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const mail = options.mailUrl ? new Mail(options.mailUrl) : null;
  const dataFolder = resolve(options.dataFolder);
  const database = openDatabase(dataFolder, MIGRATIONS);
  const clock = new Clock();
  const accounts = new Accounts(database, clock);
  const notifications = new Notifications();
  const stickers = new Stickers(database, clock, accounts);
  const backend: Backend = {
    dataFolder,
    database,
    clock,
    accounts,
    tokens: new Tokens(database, clock),
    activeTime: new ActiveTime(database, clock, accounts),
    training: new Training(database, clock, accounts),
    notifications,
    stickers,
    achievements: new Achievements(database, accounts, stickers, notifications),
    appConfig: new AppConfigOverlay(),
    publicUrl: options.publicUrl,
    mail,
  };
  const doors = options.control ? new TestDoors() : null;

  const app = createApp();
  await app.register(websocket, {
    options: { maxPayload: 64 * 1024 },
    // Ends the connections without waiting for an answer, which a sleeping tablet wouldn't give.
    preClose(done) {
      for (const socket of this.websocketServer.clients) socket.terminate();
      this.websocketServer.close(done);
    },
  });
  await protectPages(app);
  await serveWeb(app, resolve(options.webFolder));
  await app.register(async services => {
    if (doors) watch(services, doors, clock);
    allowOtherOrigins(services);
    addAccess(services, backend);
    speakCamelCase(services);
    compressAnswers(services);
    changeOnce(services, new AnswerOnce(database, clock));
    for (const service of SERVICES) service(services, backend);
    socketRoute(services, backend, {
      getNewAchievements: userId => celebrate(backend, userId),
      updateCounts: userId => backend.notifications.push(userId, 'updateCounts', { messagesApp: 0 }),
    });
  });
  if (doors) {
    await app.register(async control => {
      speakCamelCase(control);
      controlRoutes(control, backend, doors);
    });
  }

  const endCare = keepSafe(database);
  app.addHook('onClose', async () => {
    await endCare();
    database.close();
  });
  try {
    // Listens on all addresses, so that tablets in the same network reach the backend. "::" includes those of IPv4.
    const hasIpv6 = Object.values(networkInterfaces()).some(list => list?.some(({ family }) => family === 'IPv6'));
    await app.listen({ port: options.port, host: hasIpv6 ? '::' : '0.0.0.0' });
  } catch (error) {
    await app.close();
    throw error;
  }
  const address = app.server.address();
  return { port: typeof address === 'object' && address ? address.port : options.port, close: () => app.close() };
}

/** Lets tests see the requests and make them fail, before anything else handles them. */
function watch(app: Parameters<Service>[0], doors: TestDoors, clock: Clock): void {
  app.decorateReply('isDropped', false);
  app.addHook('onRequest', async (request, reply) => {
    doors.see(request);
    await doors.fail(request, reply);
  });
  app.addHook('preValidation', async request => doors.seeBody(request));
  app.addHook('onSend', async (request, reply) => {
    reply.header('date', new Date(clock.now()).toUTCString());
    if (reply.isDropped) request.raw.socket.destroy();
  });
}

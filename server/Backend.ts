import type { IncomingMessage, ServerResponse } from 'node:http';
import type { FastifyBaseLogger, FastifyInstance, RawServerDefault } from 'fastify';
import type { Static, TSchema } from 'typebox';
import type { Accounts } from './accounts/Accounts';
import type { Tokens } from './accounts/Tokens';
import type { ActiveTime } from './analytics/ActiveTime';
import type { Clock } from './Clock';
import type { Achievements } from './collections/Achievements';
import type { Stickers } from './collections/Stickers';
import type { AppConfigOverlay } from './configuration/AppConfigOverlay';
import type { Mail } from './mail/Mail';
import type { Notifications } from './notifications/Notifications';
import type { Database } from './storage/openDatabase';
import type { Training } from './training/Training';

/** What the services share. */
export interface Backend {
  dataFolder: string;
  database: Database;
  clock: Clock;
  tokens: Tokens;
  accounts: Accounts;
  activeTime: ActiveTime;
  training: Training;
  stickers: Stickers;
  achievements: Achievements;
  notifications: Notifications;
  appConfig: AppConfigOverlay;
  /** The address under which phones reach the backend, if that isn't one of this machine. */
  publicUrl?: string;
  /** Null if no mail account is set (`MAIL_URL`). */
  mail: Mail | null;
}

/** Gives a route's handler the types of its schemas. */
interface SchemaTypes {
  readonly schema: unknown;
  readonly validator: this['schema'] extends TSchema ? Static<this['schema']> : unknown;
  readonly serializer: unknown;
}

export type App = FastifyInstance<RawServerDefault, IncomingMessage, ServerResponse, FastifyBaseLogger, SchemaTypes>;

/** Adds a service's routes. */
export type Service = (app: App, backend: Backend) => void;

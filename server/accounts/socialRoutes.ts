import { createHash } from 'node:crypto';
import { Type } from 'typebox';
import type { App, Backend, Service } from '../Backend';
import { HttpError, notFound } from '../http/HttpError';
import { ShortLived } from '../ShortLived';
import { localeOf, say } from '../texts/say';
import { drawSignInPage } from './signInPage';

/**
 * The companies whose sign-in has a page here. Phones use it for Google and Apple only if the app isn't registered
 * there.
 */
const NETWORKS: Record<string, string> = {
  google: 'Google',
  apple: 'Apple',
  yandex: 'Yandex',
  vkontakte: 'VK',
  orvin: 'Orvin',
};
const TICKET_LIFE = 10 * 60_000;
/** Whoever knows it gets into the account, so it must be too long to be guessed. */
const Secret = Type.String({ minLength: 16, maxLength: 4000 });
const Network = Type.Object({ network: Type.String() });

/**
 * Signing in with an account of another company. This backend doesn't ask those companies: an identity is a secret that
 * the device keeps, and whoever sends the same secret again gets into the same account.
 */
export const socialRoutes: Service = (app, backend) => {
  app.post(
    '/auth/social-network-app/:network',
    {
      config: { access: 'anyone' },
      schema: {
        params: Type.Object({ network: Type.Union([Type.Literal('google'), Type.Literal('apple')]) }),
        body: Type.Object({ idToken: Type.Optional(Secret), code: Type.Optional(Secret) }),
      },
    },
    request => {
      const secret = request.body.idToken ?? request.body.code;
      if (!secret) throw new HttpError(400, 'There is no identity in this request');
      const { refreshToken, accessToken, alreadyRegistered } = signIn(
        backend,
        request.params.network,
        secret,
        request.userId,
        localeOf(request),
      );
      return { authorization: refreshToken, accessToken, alreadyRegistered };
    },
  );
  signInPages(app, backend);
};

function signInPages(app: App, backend: Backend): void {
  /** Each page gets a ticket, by which its buttons find the account for which the app has opened it. */
  const tickets = new ShortLived<{ userId: number; network: string }>(backend.clock, TICKET_LIFE);

  app.get(
    '/auth/social-network/:network',
    { config: { access: 'anyone' }, schema: { params: Network } },
    (request, reply) => {
      const { network } = request.params;
      if (!Object.hasOwn(NETWORKS, network)) throw notFound('sign-in');
      const ticket = tickets.add({ userId: request.userId, network });
      return reply
        .header('cache-control', 'no-store')
        .type('text/html; charset=utf-8')
        .send(drawSignInPage(NETWORKS[network], network, ticket, localeOf(request)));
    },
  );

  app.post(
    '/auth/social-network/:network/finish',
    {
      config: { access: 'anyone' },
      schema: {
        params: Network,
        body: Type.Object({ ticket: Type.String(), identity: Secret, wantsKnown: Type.Boolean({ default: false }) }),
      },
    },
    request => {
      const ticket = tickets.find(request.body.ticket);
      if (ticket?.network !== request.params.network) {
        throw new HttpError(403, say(localeOf(request), 'This page is too old: open it again'));
      }
      const { identity, wantsKnown } = request.body;
      const locale = localeOf(request);
      if (wantsKnown) addSample(backend, ticket.network, identity, locale);
      return signIn(backend, ticket.network, identity, ticket.userId, locale);
    },
  );
}

const hash = (secret: string) => createHash('sha256').update(secret).digest('hex');

/** Gives an identity without an account a sample one with some progress, as if it came from another device. */
function addSample(backend: Backend, network: string, secret: string, locale: string): void {
  const { accounts, database, training } = backend;
  const identity = hash(secret);
  if (database.prepare('SELECT 1 FROM sign_ins WHERE network = ? AND identity = ?').get(network, identity)) return;
  const userId = accounts.addFamily({ locale, names: { first: 'Alex', last: '', middle: '' } });
  tieSignIn(backend, network, identity, userId);
  training.solveCards(userId, 5);
}

function tieSignIn({ accounts, database }: Backend, network: string, identity: string, userId: number): void {
  const { accountId } = accounts.getUser(userId);
  database.prepare('INSERT INTO sign_ins VALUES (?, ?, ?)').run(network, identity, accountId);
}

/** A known identity opens its account. A new one is tied to the account that asks, or to a new one if there is none. */
function signIn(backend: Backend, network: string, secret: string, currentUserId: number, locale: string) {
  const { accounts, database, tokens } = backend;
  const identity = hash(secret);
  const known = database
    .prepare<[string, string], { userId: number }>(
      `SELECT min(users.id) AS userId FROM sign_ins JOIN users ON users.account_id = sign_ins.account_id
       WHERE network = ? AND identity = ? GROUP BY sign_ins.account_id`,
    )
    .get(network, identity);
  const userId = known?.userId ?? (currentUserId || accounts.addFamily({ locale }));
  if (!known) tieSignIn(backend, network, identity, userId);
  return { ...tokens.signIn(userId), alreadyRegistered: known !== undefined };
}

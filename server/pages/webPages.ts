import { Type } from 'typebox';
import type { Service } from '../Backend';
import { CONTENT_CONFIG, getLevel } from '../configuration/contentConfig';
import { forbidden, notFound } from '../http/HttpError';
import { findOrigin } from '../http/origins';
import { ShortLived } from '../ShortLived';
import { say } from '../texts/say';
import { drawDocument, drawPage } from './drawPage';

const anyone = { access: 'anyone' as const };
const LINK_LIFE = 24 * 3600_000;
/** Pages of the app, to which alone short links lead. */
const APP_PATH = /^\/(app|cabinet|2\.0\/cabinet)(\/|$)/;
const WithToken = Type.Object({ 'a-token': Type.Optional(Type.String()) });

const PRIVACY = [
  'This app talks to a server in your own home.',
  'It keeps what your child solves, earns and chooses,',
  'and the e-mail address if you give one.',
  'All of it lies in one folder on this machine.',
  'Nothing is sent to anybody else.',
  'Deleting the account deletes everything about it.',
];
const TERMS = [
  'You may use this server for your family.',
  'It comes as it is and without any charge.',
  'Its data folder is yours: copy it to keep it safe.',
];

/** Pages that browsers open outside the app, and short links into the app. */
export const webPages: Service = (app, { accounts, clock, publicUrl, tokens }) => {
  /** The links are kept in memory only, as they may contain tokens. */
  const links = new ShortLived<string>(clock, LINK_LIFE);

  app.post(
    '/api/createShortLink',
    { config: anyone, schema: { body: Type.Object({ link: Type.String({ maxLength: 4000 }) }) } },
    request => {
      const { link } = request.body;
      const origin = findOrigin(request, publicUrl);
      const target = URL.canParse(link) ? new URL(link) : null;
      // A link of this server must not lead to other sites: people would trust it.
      if (!target || ![origin, `${request.protocol}://${request.host}`].includes(target.origin)) return { link };
      // Only the path is taken over, as the caller may have made up the host.
      const path = target.pathname + target.search + target.hash;
      return { link: origin + (APP_PATH.test(target.pathname) ? `/s/${links.add(path)}` : path) };
    },
  );

  app.get(
    '/s/:code',
    { config: anyone, schema: { params: Type.Object({ code: Type.String() }) } },
    (request, reply) => {
      const link = links.find(request.params.code);
      if (!link) throw notFound('link');
      return reply.redirect(link);
    },
  );

  app.get('/api/getInitialLink', { config: anyone }, () => ({}));
  app.post(
    '/api/resolveLink',
    { config: anyone, schema: { body: Type.Object({ requestedLink: Type.String() }) } },
    request => ({ resolvedLink: request.body.requestedLink }),
  );
  app.post('/quiz/ajax/question/send-error', { config: anyone }, () => ({}));

  // The web cabinet is the app itself, which signs in with the token of its address.
  for (const path of ['/cabinet', '/2.0/cabinet']) {
    app.get(path, { config: anyone, schema: { querystring: WithToken } }, (request, reply) =>
      reply.redirect(`/app/?a-token=${encodeURIComponent(request.query['a-token'] ?? '')}`),
    );
  }

  app.get('/2.0/webview/rating', { config: anyone, schema: { querystring: WithToken } }, (request, reply) => {
    const userId = tokens.findLinkUser(request.query['a-token'] ?? '');
    if (!userId) throw forbidden();
    const { stars, profile } = accounts.getUser(userId);
    const tell = (phrase: string, amount?: number) => `<p>${say(profile.locale, phrase, amount)}</p>`;
    const { namedLevels, starsPerLevel } = CONTENT_CONFIG.levels;
    const level = getLevel(stars);
    const league = namedLevels.filter(named => named.level <= level).at(-1)!;
    const next = namedLevels.find(named => named.level > level);
    return reply.type('text/html; charset=utf-8').send(
      drawPage(
        say(profile.locale, league.name),
        [
          `<img src="${league.icon}" alt="">`,
          tell('Earned stars: {amount}', stars),
          tell('Level: {amount}', level),
          next
            ? tell('Stars to the next league: {amount}', (next.level - 1) * starsPerLevel - stars)
            : tell('This is the highest league!'),
          `<script>
          const text = JSON.stringify({ type: 'webview-load' });
          if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
          else window.parent.postMessage(text, window.origin);
        </script>`,
        ],
        profile.locale,
      ),
    );
  });

  for (const [name, title, lines] of [
    ['privacy', 'Privacy', PRIVACY],
    ['public', 'Terms of use', TERMS],
  ] as const) {
    app.get(`/docs/${name}.pdf`, { config: anyone }, async (_request, reply) =>
      reply.type('application/pdf').send(await drawDocument(title, lines)),
    );
    for (const path of [`/en/docs/${name}`, `/en/docs/${name}-app`]) {
      app.get(path, { config: anyone }, (_request, reply) =>
        reply.type('text/html; charset=utf-8').send(
          drawPage(
            title,
            lines.map(line => `<p>${line}</p>`),
          ),
        ),
      );
    }
  }
};

import { Type } from 'typebox';
import type { AppConfigRecord } from '../../contract/appConfig';
import type { RatingSettingsRecord } from '../../contract/contentConfig';
import { APP_EXPERIMENTS } from '../../contract/experiments';
import type { Service } from '../Backend';
import { getSeasonCup, getWonCups } from '../collections/cups';
import { dayIn } from '../dates';
import { tell } from '../texts/say';
import { CONTENT_CONFIG, LANGUAGES } from './contentConfig';
import { toExperiments } from './toExperiments';

/** What the app needs to know before any content: languages, time, its own and the content's configuration. */
export const configurationRoutes: Service = (app, { accounts, appConfig, clock, database }) => {
  app.get('/languages', { config: { access: 'anyone' } }, () => ({ languagesData: LANGUAGES }));

  app.get('/server-time.php', { config: { access: 'anyone' } }, () => ({ serverTime: clock.now() }));

  app.get('/config.json', { config: { access: 'anyone' } }, request => ({ data: tell(request, CONTENT_CONFIG) }));

  app.get('/service/rating/api/settings', (request): RatingSettingsRecord => {
    const { timezone } = accounts.getUser(request.userId).profile;
    const month = dayIn(timezone, clock.now()).slice(0, 7);
    const id = getSeasonCup(month, getWonCups(database, request.userId, month));
    return { seasons: { current: { rewards: id ? [{ type: 'cup', params: { id } }] : [] } } };
  });

  // A device without a user asks too: it needs to know whether its version may still run.
  app.get('/service/app/didaru/config', { config: { access: 'anyone' } }, request =>
    appConfig.apply({
      messages: [],
      experiments: toExperiments(APP_EXPERIMENTS),
      versions: {},
      userProperties: request.userId ? accounts.getProperties(request.userId, 'app') : {},
      countryTier: 1,
    } satisfies AppConfigRecord),
  );

  app.put(
    '/service/app/user-property',
    { schema: { body: Type.Object({ name: Type.String({ maxLength: 100 }), value: Type.Unknown() }) } },
    request => accounts.setProperty(request.userId, 'app', request.body.name, request.body.value),
  );
};

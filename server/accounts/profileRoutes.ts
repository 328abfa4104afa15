import { Type } from 'typebox';
import type { MultiSettingsRecord } from '../../contract/profile';
import type { Service } from '../Backend';
import { findOrigin } from '../http/origins';
import { localeOf } from '../texts/say';
import { checkEmail } from './checkEmail';

const SIGN_INS = ['google', 'apple', 'yandex', 'vkontakte', 'orvin'];

/** The signed-in child's profile, the account's addresses and its end. */
export const profileRoutes: Service = (app, { accounts, notifications, publicUrl }) => {
  app.get('/user/common-profile.json', request => ({ commonProfile: accounts.getProfile(request.userId) }));

  app.get('/user/multi-settings.json', (request): { multiSettings: MultiSettingsRecord } => {
    const user = accounts.getUser(request.userId);
    const attached = accounts.getSignIns(user.accountId);
    return {
      multiSettings: {
        socials: SIGN_INS.map(name => ({ name, isAttached: attached.includes(name) })),
        users: [user, ...accounts.getSiblings(user)].map(({ id }) => ({ userId: id, isAllowedToResetProgress: true })),
      },
    };
  });

  app.post('/api/check-email', { schema: { body: Type.Object({ email: Type.String() }) } }, request => {
    const refusal = checkEmail(
      accounts,
      accounts.getUser(request.userId).accountId,
      request.body.email,
      localeOf(request),
    );
    return { errorMessages: refusal ? { email: refusal } : {} };
  });

  app.get('/user/referral.json', request => ({
    info: { refLink: `${findOrigin(request, publicUrl)}/?ref=${request.userId.toString(36)}` },
  }));

  app.post('/user/remove-current-user.json', request => {
    // Comes first: without the child, its other devices can't be found.
    notifications.tellOthers(request, request.userId);
    accounts.removeUser(request.userId);
  });

  app.post(
    '/user/reset-user-progress.json',
    { schema: { body: Type.Object({ cardId: Type.Integer(), force: Type.Optional(Type.Boolean()) }) } },
    request => {
      accounts.checkOwn(request.userId, request.body.cardId);
      accounts.resetProgress(request.body.cardId);
      notifications.tellOthers(request, request.body.cardId);
    },
  );

  app.post(
    '/user/onesignal/setId',
    { schema: { body: Type.Object({ userId: Type.String({ maxLength: 100 }) }) } },
    request => {
      const { devices } = accounts.getUser(request.userId).profile;
      if (!devices.includes(request.body.userId)) {
        accounts.updateProfile(request.userId, { devices: [...devices, request.body.userId] });
      }
    },
  );

  app.post('/one-signal/webhook', { config: { access: 'anyone' } }, () => ({}));

  app.get('/service/user/properties', { schema: { querystring: Type.Object({ name: Type.String() }) } }, request => {
    const { name } = request.query;
    const value = accounts.getProperties(request.userId, 'user')[name];
    return { properties: value === undefined ? {} : { [name]: value } };
  });

  app.put(
    '/service/user/properties',
    { schema: { body: Type.Object({ properties: Type.Record(Type.String({ maxLength: 100 }), Type.Unknown()) }) } },
    request => {
      for (const [name, value] of Object.entries(request.body.properties)) {
        accounts.setProperty(request.userId, 'user', name, value);
      }
    },
  );
};

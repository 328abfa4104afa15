/*
 * Serves the avatars and borders a child can pick, saves the choice, and searches the town list.
 * The avatar and border lists are built once on loading and shared by all requests, while the
 * chosen ids are read from and written to the user's profile through the accounts. Saving goes in
 * a fixed order: ownership, then the border's level, then the update, then the notification.
 */
import { Type } from 'typebox';
import type { AvatarBorderRecord, AvatarRecord, AvatarsRecord } from '../../contract/profile';
import { avatarBorderUrl, avatarUrl } from '../accounts/Accounts';
import { findChosen } from '../accounts/findChosen';
import type { Service } from '../Backend';
import { getLevel } from '../configuration/contentConfig';
import { HttpError } from '../http/HttpError';
import { AVATAR_COUNT, BORDER_COUNT } from '../media/drawings';
import { CITIES } from './cities';

const AVATARS: AvatarRecord[] = Array.from({ length: AVATAR_COUNT }, (_, index) => ({
  id: index + 1,
  ownerId: 0,
  status: 1,
  url: avatarUrl(index + 1),
}));

/** The first two can be worn from the start, the others from level 3, 6, 9 ... on. */
export const BORDERS: AvatarBorderRecord[] = Array.from({ length: BORDER_COUNT }, (_, index) => ({
  id: index + 1,
  level: Math.max(1, (index - 1) * 3),
  url: avatarBorderUrl(index + 1),
}));

/** A child's avatar and its border, and the towns to choose from. */
export const profilesRoutes: Service = (app, backend) => {
  const { accounts, notifications } = backend;
  app.get(
    '/service/profiles/api/avatars',
    { schema: { querystring: Type.Object({ userIds: Type.Array(Type.Integer(), { maxItems: 50 }) }) } },
    (request): AvatarsRecord => {
      // Ids outside the requester's account are dropped without an error, and before any profile
      // is looked up.
      const own = request.query.userIds.filter(id => accounts.isOfSameAccount(request.userId, id));
      const entries = own.map(id => {
        const { avatarId, avatarBorderId } = accounts.getUser(id).profile;
        return [
          id,
          { availableAvatars: AVATARS, selectedAvatarId: avatarId, selectedAvatarBorderId: avatarBorderId },
        ] as const;
      });
      return {
        userIdsAvailableAvatars: Object.fromEntries(entries),
        defaultAvatars: AVATARS,
        defaultAvatarBorders: BORDERS,
      };
    },
  );

  // All fields of a multipart form are texts: "null" takes the border off.
  app.post(
    '/service/profiles/api/avatars',
    {
      schema: {
        body: Type.Object({
          userId: Type.Integer(),
          avatarId: Type.Optional(Type.Integer()),
          avatarBorderId: Type.Optional(Type.String()),
        }),
      },
    },
    request => {
      const { userId, avatarId, avatarBorderId } = request.body;
      accounts.checkOwn(request.userId, userId);
      // Compared as text because the form sends text. A missing field, "null" and an unknown id
      // all leave this undefined, so the level check below is skipped for them.
      const border = BORDERS.find(({ id }) => String(id) === avatarBorderId);
      if (border && border.level > getLevel(accounts.getUser(userId).stars)) {
        throw new HttpError(400, 'This border wants a higher level');
      }
      // An unknown avatar id becomes undefined, just like a missing one. The border has three
      // outcomes: undefined if the field is absent, its id if it was found, and null for other
      // text. So "3" gives 3, a border that needs level 3.
      const pair = {
        avatarId: AVATARS.find(({ id }) => id === avatarId)?.id,
        avatarBorderId: avatarBorderId === undefined ? undefined : (border?.id ?? null),
      };
      accounts.updateProfile(userId, findChosen(request, backend, userId, pair, accounts.getUser(userId).profile));
      // Comes last, so an error thrown above means that nothing is announced.
      notifications.tellOthers(request, userId);
    },
  );

  app.post(
    '/geo/search/:regionId',
    { schema: { querystring: Type.Object({ query: Type.String({ maxLength: 100, default: '' }) }) } },
    request => {
      // A blank query trims down to nothing, which every name starts with, so the first 50 towns
      // come back. Only the start of the whole name counts: "new" finds New York, "york" doesn't.
      const start = request.query.query.trim().toLowerCase();
      return { list: CITIES.filter(({ name }) => name.toLowerCase().startsWith(start)).slice(0, 50) };
    },
  );

  // Things placed in the glades live on the device; the server never kept any for these children.
  app.get('/service/training/api/user/glade/item', () => ({ data: [] }));
  app.post('/service/training/api/glade/:gladeId/clear', () => ({}));
};

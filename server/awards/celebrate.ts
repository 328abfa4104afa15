import type { Backend } from '../Backend';
import { getLevel } from '../configuration/contentConfig';
import { BORDERS } from '../profiles/profilesRoutes';

/** Tells a child's devices what the stars just earned have brought. */
export function celebrate(
  { accounts, achievements, notifications }: Backend,
  userId: number,
  starsBefore: number,
): void {
  const [before, now] = [getLevel(starsBefore), getLevel(accounts.getUser(userId).stars)];
  for (const { id, level } of BORDERS) {
    if (level > before && level <= now) {
      notifications.push(userId, 'zendry-profiles.newAvatarBorderIsAvailable', { avatar_border_id: id });
    }
  }
  achievements.announce(userId);
}

import type { Backend } from '../Backend';
import { getLevel } from '../configuration/contentConfig';
import { BORDERS } from '../profiles/profilesRoutes';

/**
 * Tells a child's devices about new avatar borders and achievements. It runs when stars are earned, and again when a
 * device connects, as none may have been connected before.
 */
export function celebrate({ accounts, achievements, database, notifications }: Backend, userId: number): void {
  const level = getLevel(accounts.getUser(userId).stars);
  // The first time there is nothing to tell: the level that the child has then isn't new.
  const { told } = database
    .prepare<[number], { told: number }>('SELECT level AS told FROM told_levels WHERE user_id = ?')
    .get(userId) ?? { told: level };
  const reached = BORDERS.filter(border => border.level > told && border.level <= level);
  const heard = reached.map(({ id }) =>
    notifications.push(userId, 'zendry-profiles.newAvatarBorderIsAvailable', { avatar_border_id: id }),
  );
  if (!heard.includes(false)) database.prepare('INSERT OR REPLACE INTO told_levels VALUES (?, ?)').run(userId, level);
  achievements.announce(userId);
}

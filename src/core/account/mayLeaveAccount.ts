import { getStoreUser } from '#/core/store/selectors';
import { showAlert } from '#/platform/alert';
import { i18n } from '../language/i18n';
import { getFirstName } from './User';

/**
 * Asked before the signed-in account is left, for another one or for none. One that was never saved lives on this
 * device alone: the parent hears what would be lost, and may stay.
 */
export async function mayLeaveAccount(): Promise<boolean> {
  const user = getStoreUser();
  if (!user || user.isAccountSaved()) return true;
  const children = [user, ...user.availableUsers]
    .map(child => `${getFirstName(child)} ★\u00a0${child.stars}`)
    .join(', ');
  return new Promise(resolve => {
    showAlert(i18n.t('start:UnsavedAccount.title'), i18n.t('start:UnsavedAccount.text', { children }), [
      { text: i18n.t('shared:cancel'), onPress: () => resolve(false) },
      { text: i18n.t('shared:continue'), onPress: () => resolve(true) },
    ]);
  });
}

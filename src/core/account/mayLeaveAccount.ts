import { getStoreUser } from '#/core/store/selectors';
import { showAlert } from '#/platform/alert';
import { i18n } from '../language/i18n';

/**
 * Asked before the signed-in account is left, for another one or for none. One that was never saved lives on this device
 * alone: the parent hears what would be lost, and may stay.
 */
export async function mayLeaveAccount(): Promise<boolean> {
  const user = getStoreUser();
  if (!user || user.isAccountSaved()) return true;
  return new Promise(resolve => {
    showAlert(
      i18n.t('start:UnsavedAccount.title'),
      i18n.t('start:UnsavedAccount.text', { name: user.getFirstName(), stars: user.stars }),
      [
        { text: i18n.t('shared:cancel'), onPress: () => resolve(false) },
        { text: i18n.t('shared:continue'), onPress: () => resolve(true) },
      ],
    );
  });
}

import { getStoreUser } from '#/core/store/selectors';
import { showAlert } from '#/platform/alert';
import { ApiClient } from '../http/ApiClient';
import { keptRequests } from '../http/keptRequests';
import { i18n } from '../language/i18n';
import { waitAtMost } from '../utilities/waitAtMost';
import { Choices } from './Choices';
import { getFirstName } from './User';

/** How long the parent waits at most while unsent changes go out. */
const SENDING_PATIENCE_MS = 3000;

/**
 * To be called before the signed-in account is left, for another one or for none. Warns the parent, who may then stay,
 * if something would be lost: an account that was never saved, or changes that the server hasn't got yet.
 */
export async function mayLeaveAccount(): Promise<boolean> {
  const user = getStoreUser();
  if (!user) return true;
  const family = [user, ...user.availableUsers];
  if (!user.isAccountSaved()) {
    const children = family.map(child => `${getFirstName(child)} ★\u00a0${child.stars}`).join(', ');
    return ask(i18n.t('start:UnsavedAccount.title'), i18n.t('start:UnsavedAccount.text', { children }));
  }
  await waitAtMost(SENDING_PATIENCE_MS, Promise.allSettled([Choices.send(), ApiClient.sendLeft()]));
  const isAllSent = Object.keys(Choices.waiting).length === 0 && !(await keptRequests.hasAnyOf(family));
  return isAllSent || ask(i18n.t('start:UnsentChanges.title'), i18n.t('start:UnsentChanges.text'));
}

function ask(title: string, text: string): Promise<boolean> {
  return new Promise(resolve => {
    showAlert(title, text, [
      { text: i18n.t('shared:cancel'), onPress: () => resolve(false) },
      { text: i18n.t('shared:continue'), onPress: () => resolve(true) },
    ]);
  });
}

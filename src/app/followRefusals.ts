import { UserApi } from '#/core/account/UserApi';
import { UserService } from '#/core/account/UserService';
import { deviceEvents } from '#/core/deviceEvents';
import { ApiClient } from '#/core/http/ApiClient';
import { i18n } from '#/core/language/i18n';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';

async function isAccountGone(): Promise<boolean> {
  const status = await UserApi.loadUser().then(
    answer => answer.status,
    error => (error as { response?: { status?: number } }).response?.status,
  );
  return status === 403;
}

/**
 * When the server no longer knows the account, because another device has deleted it, tells so and starts the app again
 * at the welcome. Otherwise no press would do anything any more. The session is only laid aside: a backend that runs on
 * another data folder doesn't know the account either, so later starts ask for it again.
 */
export function followRefusals(): () => void {
  let isAsking = false;

  const ask = async () => {
    // The server refuses single requests, too: only the profile tells whether the account is gone.
    if (!(await isAccountGone()) || UserService.isLeaving) return;
    await UserService.layAside();
    showAlert(i18n.t('shared:accountGone'), undefined, [{ text: i18n.t('shared:gotIt') }]);
    deviceEvents.emit('app:reset', undefined);
  };

  return ApiClient.subscribe('refused', () => {
    if (isAsking || UserService.isLeaving) return;
    isAsking = true;
    ask()
      .catch(captureException)
      .finally(() => {
        isAsking = false;
      });
  });
}

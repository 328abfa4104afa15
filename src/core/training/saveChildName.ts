import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { ApiClient } from '#/core/http/ApiClient';
import type { AppThunk } from '#/core/store/appStore';
import { updateUser } from '#/core/store/updateUser';
import { DashboardService } from './DashboardService';

export class RefusedNameError extends Error {}

/**
 * Saves the name that certificates are made out to. Fails with `RefusedNameError` when the server refuses it. Elsewhere
 * a name is saved by `Choices`, which may send it later. Here the server has to know it before it draws the certificate.
 */
export function saveChildName(name: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { user } = getState().auth;
    if (!user || name === user.name) return;
    const { userId, names } = user;
    const refusal = await SettingsService.submitForm({ settingType: SETTING_TYPE.SETTINGS, userId, name });
    if (refusal) throw new RefusedNameError(refusal);
    // The token holds the name, and the certificate is drawn with it.
    ApiClient.resetAccessToken();
    await DashboardService.loadCertificates();
    const [first, ...rest] = name.trim().split(/\s+/);
    dispatch(updateUser({ name, names: { ...names, first, last: rest.join(' ') } }));
  };
}

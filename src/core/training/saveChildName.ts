import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { ApiClient } from '#/core/http/ApiClient';
import type { AppThunk } from '#/core/store/appStore';
import { updateUser } from '#/core/store/updateUser';
import { DashboardService } from './DashboardService';

/** Saves the name that certificates are made out to. Fails when the server refuses it. */
export function saveChildName(name: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { user } = getState().auth;
    if (!user || name === user.name) return;
    const { userId, names } = user;
    const { errorMessages } = await SettingsService.saveSettings({ settingType: SETTING_TYPE.SETTINGS, userId, name });
    if (errorMessages) throw new Error('The server refused the name');
    // The token holds the name, and the certificate is drawn with it.
    ApiClient.resetAccessToken();
    await DashboardService.loadCertificates();
    const [first, ...rest] = name.trim().split(/\s+/);
    dispatch(updateUser({ name, names: { ...names, first, last: rest.join(' ') } }));
  };
}

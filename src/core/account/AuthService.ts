import { ApiClient } from '#/core/http/ApiClient';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { Analytics } from '../analytics/Analytics';
import { AuthApi } from './AuthApi';
import { mayLeaveAccount } from './mayLeaveAccount';

const RECOVERY_BY_LOGIN = 2;

export const AuthService = new (class AuthService {
  /**
   * Gives an answer without `refreshToken` if login or password are wrong, and `undefined` if the parent decides to
   * stay in the present account.
   */
  async loginViaEmail(body: { login: string; password: string }) {
    const answer = await AuthApi.loginUser(body);
    if (answer.refreshToken && !(await mayLeaveAccount())) return undefined;
    ApiClient.setToken(answer.refreshToken);
    if (answer.token) ApiClient.setAccessToken(answer.token);
    return answer;
  }

  recover(identifier: string) {
    return AuthApi.recover({ identifier, recoveryType: RECOVERY_BY_LOGIN });
  }

  /**
   * Signs in with a token from a link. Where this gives true, the caller starts the app again, which reads the new
   * refresh token from the device.
   */
  async authUserByToken(token: string, kind: string): Promise<boolean> {
    const { refreshToken } = await AuthApi.getAccessToken({ type: 'jwt', [kind]: token });
    Analytics.reportEvent('audience_transfered', { source: kind.replace(/-/g, '_') });
    if (!refreshToken || !(await mayLeaveAccount())) return false;
    await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, refreshToken);
    return true;
  }
})();

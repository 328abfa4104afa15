import { ApiClient } from '#/core/http/ApiClient';
import { type RequestOptions, WATCHED } from '#/core/http/requestOptions';
import type { ErrorMessages } from '#contract/profile';

const WITHOUT_TOKEN: RequestOptions = { disableTokenInjecting: true, saveCase: true };

export interface SocialSignIn {
  authorization?: string;
  accessToken?: string;
  alreadyRegistered?: boolean;
}

export const AuthApi = {
  async register(body: object): Promise<{ authorization?: string }> {
    const { data } = await ApiClient.post<{ authorization?: string }>('/user/registration', body, WITHOUT_TOKEN);
    return data;
  },

  async logout(): Promise<void> {
    const options = { withRefreshToken: true, retries: 1, timeout: 5000, failOnNetworkError: true };
    await ApiClient.get('/auth/logout', options);
  },

  async loginUser(body: { login: string; password: string }): Promise<{ refreshToken?: string; token?: string }> {
    const { data } = await ApiClient.post<{ refreshToken?: string; token?: string }>(
      '/auth/authenticate.json',
      body,
      // The parent looks at a spinner, and can try again.
      { ...WITHOUT_TOKEN, retries: WATCHED.retries },
    );
    return data;
  },

  async checkEmail(email: string): Promise<{ errorMessages?: ErrorMessages }> {
    const { data } = await ApiClient.post<{ errorMessages?: ErrorMessages }>(
      '/api/check-email',
      { email },
      { ...WATCHED, saveCase: true },
    );
    return data;
  },

  async recover(body: {
    identifier: string;
    recoveryType: number;
  }): Promise<{ incorrectIdentifier?: string; recovery?: { secureIdentifier: string } }> {
    const { data } = await ApiClient.post<{ incorrectIdentifier?: string; recovery?: { secureIdentifier: string } }>(
      '/user/recovery/create-recovery.json',
      body,
      WITHOUT_TOKEN,
    );
    return data;
  },

  async registerFromSocialNetwork(network: string, body: object): Promise<SocialSignIn> {
    const { data } = await ApiClient.post<SocialSignIn>(`/auth/social-network-app/${network}`, body, {
      withRefreshToken: true,
      saveCase: true,
    });
    return data;
  },

  async getUserToken(): Promise<{ token: string }> {
    const { data } = await ApiClient.get<{ token: string }>('/user/user-token.json', WATCHED);
    return data;
  },

  async switchUser(userId: number): Promise<void> {
    await ApiClient.post('/auth/switch-user.json', { userId }, { ...WATCHED, withRefreshToken: true, saveCase: true });
  },

  /** Exchanges the token of a link for a refresh token. */
  async getAccessToken(params: Record<string, string>): Promise<{ refreshToken?: string }> {
    const { data } = await ApiClient.get<{ refreshToken?: string }>('/api/user/gettoken', {
      ...WITHOUT_TOKEN,
      params,
      ignoreRepeat: true,
    });
    return data;
  },
};

import { ApiClient } from '#/core/http/ApiClient';
import { ANSWER_PATIENCE_MS, type Answer, WATCHED } from '#/core/http/requestOptions';
import { deviceInfo } from '#/platform/deviceInfo';
import type { ProfileRecord } from '#contract/profile';

const AS_WRITTEN = { saveCase: true };

export const UserApi = {
  loadUser(): Promise<Answer<{ commonProfile: ProfileRecord }>> {
    return ApiClient.get('/user/common-profile.json', {
      offlineKey: '@req:UserApiLoadUser',
      answerKey: 'common_profile',
      retries: 2,
      patience: ANSWER_PATIENCE_MS,
    });
  },

  async removeCurrentUser(): Promise<void> {
    await ApiClient.post('/user/remove-current-user.json', {}, { ...WATCHED, ...AS_WRITTEN });
  },

  async resetUserProgress(body: { cardId: number | null; force?: true }): Promise<void> {
    await ApiClient.post('/user/reset-user-progress.json', body, { ...WATCHED, ...AS_WRITTEN });
  },

  async setOneSignalId(pushId: string): Promise<void> {
    const platform = `${deviceInfo.platform}-didaru`;
    await ApiClient.post('/user/onesignal/setId', { userId: pushId, platform }, AS_WRITTEN);
  },

  async getReferralLink(): Promise<{ info: { refLink: string } }> {
    const { data } = await ApiClient.get<{ info: { refLink: string } }>('/user/referral.json', {
      ...WATCHED,
      ...AS_WRITTEN,
    });
    return data;
  },

  async updateUserProperties(body: { properties: Record<string, unknown> }): Promise<void> {
    await ApiClient.put('/service/user/properties', body, AS_WRITTEN);
  },

  async getUserProperty(name: string): Promise<{ properties: Record<string, unknown> }> {
    const { data } = await ApiClient.get<{ properties: Record<string, unknown> }>('/service/user/properties', {
      ...AS_WRITTEN,
      params: { name },
      canWait: true,
    });
    return data;
  },
};

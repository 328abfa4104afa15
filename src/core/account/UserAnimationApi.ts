import { ApiClient } from '#/core/http/ApiClient';
import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';

const ADDRESS = '/service/training/api/user/animation';

export const UserAnimationApi = {
  async list(params?: object): Promise<{ id: string }[]> {
    const { data } = await ApiClient.get<{ data: { id: string }[] }>(ADDRESS, {
      params,
      offlineKey: '@req:UserAnimations',
      patience: ANSWER_PATIENCE_MS,
    });
    return data.data;
  },

  /** Sent once: what fails stays in the queue of `UserAnimationService`. */
  async store(id: string): Promise<unknown> {
    const { data } = await ApiClient.post<{ data: unknown }>(ADDRESS, { id }, { retries: 0 });
    return data.data;
  },
};

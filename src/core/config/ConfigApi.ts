import { ApiClient } from '#/core/http/ApiClient';
import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import type { ContentConfigRecord } from '#contract/contentConfig';

export const ConfigApi = {
  async config(): Promise<Partial<ContentConfigRecord>> {
    const { data } = await ApiClient.get<{ data: Partial<ContentConfigRecord> }>('/config.json?without-store=true', {
      offlineKey: '@req:GlobalApiConfig',
      patience: ANSWER_PATIENCE_MS,
      outlivesChild: true,
    });
    return data.data;
  },
};

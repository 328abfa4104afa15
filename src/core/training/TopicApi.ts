import { ApiClient } from '#/core/http/ApiClient';
import type { TopicRecord } from '#contract/course';
import { trainingPath } from './trainingPath';

export class TopicApi {
  static async list(params: object = {}, tenant = '', offlineKey?: string): Promise<TopicRecord[]> {
    const { data } = await ApiClient.get<{ data: TopicRecord[] }>(trainingPath(tenant, '/api/topic'), {
      params,
      offlineKey,
    });
    return data.data;
  }
}

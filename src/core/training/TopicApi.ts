import { ApiClient } from '#/core/http/ApiClient';
import type { Source } from '#/core/http/bringOrKept';
import type { TopicRecord } from '#contract/course';
import { trainingPath } from './trainingPath';

export class TopicApi {
  static async list(
    params: object = {},
    tenant = '',
    offlineKey?: string,
    source: Source = ApiClient,
  ): Promise<TopicRecord[]> {
    const { data } = await source.get<{ data: TopicRecord[] }>(trainingPath(tenant, '/api/topic'), {
      params,
      offlineKey,
    });
    return data.data;
  }
}

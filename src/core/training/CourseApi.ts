import { ApiClient } from '#/core/http/ApiClient';
import type { Source } from '#/core/http/bringOrKept';
import type { CourseProgressRecord } from '#contract/course';
import { trainingPath } from './trainingPath';

export class CourseApi {
  static async progress(
    params: object = {},
    tenant = '',
    offlineKey?: string,
    source: Source = ApiClient,
  ): Promise<CourseProgressRecord> {
    const address = trainingPath(tenant, '/api/cabinet/course/logic/progress');
    return (await source.get<CourseProgressRecord>(address, { params, offlineKey })).data;
  }

  static async resetProgress(body: { threadId: number }, tenant = ''): Promise<unknown> {
    return (await ApiClient.post(trainingPath(tenant, '/api/cabinet/course/reset-progress'), body)).data;
  }
}

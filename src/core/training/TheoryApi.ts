import { ApiClient } from '#/core/http/ApiClient';
import type { TheoryRecord } from '#contract/problem';
import { trainingPath } from './trainingPath';

export class TheoryApi {
  static async list(params: object, tenant = ''): Promise<{ data: TheoryRecord[] }> {
    const address = trainingPath(tenant, '/api/theory');
    return (await ApiClient.get<{ data: TheoryRecord[] }>(address, { params, endsWithScreen: true })).data;
  }
}

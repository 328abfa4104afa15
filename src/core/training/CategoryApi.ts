import { ApiClient } from '#/core/http/ApiClient';
import type { CategoryRecord } from '#contract/problem';
import { trainingPath } from './trainingPath';

export class CategoryApi {
  static async list(params: object = {}, tenant = ''): Promise<{ data: CategoryRecord[] }> {
    const address = trainingPath(tenant, '/api/category');
    return (await ApiClient.get<{ data: CategoryRecord[] }>(address, { params })).data;
  }
}

import type { ProblemInput } from '#/core/content/Problem';
import { ApiClient } from '#/core/http/ApiClient';
import { LOST_AFTER_MS } from '#/core/http/requestOptions';
import { trainingPath } from './trainingPath';

export class ProblemApi {
  static async show(problemId: number, params: object = {}, tenant = ''): Promise<ProblemInput> {
    const address = trainingPath(tenant, `/api/problem/${problemId}`);
    return (await ApiClient.get<{ data: ProblemInput }>(address, { params, endsWithScreen: true })).data.data;
  }

  /** Opens a problem of the main course for the child, before it is read. */
  static async buy(
    { problemId, blockId, threadId }: { problemId: number; blockId?: number; threadId?: number },
    tenant = '',
  ): Promise<unknown> {
    const address = trainingPath(tenant, `/api/problem/${problemId}/buy`);
    const options = { params: { blockId, threadId }, timeout: LOST_AFTER_MS, endsWithScreen: true };
    return (await ApiClient.post(address, undefined, options)).data;
  }
}

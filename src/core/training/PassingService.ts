import { Passing } from '#/core/content/Passing';
import { Statistics } from '#/core/content/Statistics';
import { PassingApi, type PassingParams } from './PassingApi';

export const PassingService = new (class PassingService {
  async stats(params: object, tenant = ''): Promise<Statistics> {
    const { data } = await PassingApi.stats(params, tenant);
    return new Statistics(data);
  }

  /** Sends an answer and gives it back as the server judged it. */
  async store(params: PassingParams, passing: Passing, tenant = ''): Promise<Passing> {
    const { data, attemptNumber } = await PassingApi.store(params, passing, tenant);
    return new Passing(params.problemId, { ...data, attemptNumber });
  }
})();

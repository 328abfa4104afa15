import type { Passing } from '#/core/content/Passing';
import { ApiClient } from '#/core/http/ApiClient';
import type { DayPassingRecord, PassingRecord, PassingStatsRecord } from '#contract/problem';
import { trainingPath } from './trainingPath';

/** Where the child met the problem. */
export interface PassingParams {
  problemId: number;
  blockId?: number;
  threadId?: number;
  complexity?: number;
  exerciseBlockNumber?: number;
  eventId?: number;
  blockProgressId?: number;
  targetLesson?: number;
}

export interface JudgedPassing {
  data: Partial<PassingRecord>;
  attemptNumber: number;
}

export class PassingApi {
  static async store(params: PassingParams, passing: Passing, tenant = ''): Promise<JudgedPassing> {
    const address = trainingPath(tenant, `/api/problem/${params.problemId}/passing`);
    return (await ApiClient.post<JudgedPassing>(address, passing, { params, isKept: true })).data;
  }

  static async stats(params: object, tenant = ''): Promise<{ data: PassingStatsRecord[] }> {
    const address = trainingPath(tenant, '/api/passing/stats');
    return (await ApiClient.get<{ data: PassingStatsRecord[] }>(address, { params })).data;
  }

  /** Problems finished between two moments in UTC. */
  static async getStatsByDate(tenant: string, params: object): Promise<DayPassingRecord[]> {
    const address = trainingPath(tenant, '/api/cabinet/passing');
    return (await ApiClient.get<{ data: DayPassingRecord[] }>(address, { params, saveCase: true })).data.data;
  }
}

import { ApiClient } from '#/core/http/ApiClient';
import type { ThreadRecord } from '#contract/course';
import { trainingPath } from './trainingPath';

interface AnswerCounts {
  count: number;
  correctCount: number;
}

/** How often the child answered each problem of a course. */
export interface ThreadAnswers {
  progress: { problems: Record<string, AnswerCounts> };
}

/** A problem counts as solved when one of its answers was right, in a quiz, too. */
export const isSolved = ({ correctCount }: AnswerCounts): boolean => correctCount > 0;

export class ThreadApi {
  /** Gives one course. If it belongs to a category, the answer is a list of all courses of that category. */
  static async show<Answer = ThreadRecord>(
    threadId: number,
    params: object = {},
    tenant = '',
    offlineKey?: string,
  ): Promise<Answer> {
    const { data } = await ApiClient.get<{ data: Answer }>(trainingPath(tenant, `/api/thread/${threadId}`), {
      params,
      // Each course has a copy of its own.
      offlineKey: offlineKey && `${offlineKey}:${threadId}`,
    });
    return data.data;
  }

  static async list(params: object = {}, tenant = '', offlineKey?: string): Promise<ThreadRecord[] | undefined> {
    const { data } = await ApiClient.get<{ data?: ThreadRecord[] }>(trainingPath(tenant, '/api/thread'), {
      params,
      offlineKey,
    });
    return data.data;
  }

  static async progress(threadId: number, params: object = {}, tenant = ''): Promise<ThreadAnswers> {
    const address = trainingPath(tenant, `/api/thread/${threadId}/progress`);
    const { data } = await ApiClient.get<{ data: ThreadAnswers }>(address, { params });
    return data.data;
  }
}

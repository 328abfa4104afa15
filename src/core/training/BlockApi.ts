import { ApiClient } from '#/core/http/ApiClient';
import type { CourseBlockRecord } from '#contract/exercise';
import { trainingPath } from './trainingPath';

export class BlockApi {
  static async show(blockId: number): Promise<CourseBlockRecord> {
    return (await ApiClient.get<CourseBlockRecord>(trainingPath('', `/api/cabinet/block/${blockId}`))).data;
  }

  /** Ends a block; the answer tells the stars it earned. */
  static async store(blockId: number, blockProgressId: number): Promise<{ stars: number }> {
    const address = trainingPath('', `/api/cabinet/block/${blockId}/${blockProgressId}/complete`);
    return (await ApiClient.post<{ stars: number }>(address, undefined, { outlivesScreen: true, isKept: true })).data;
  }
}

import { ApiClient } from '#/core/http/ApiClient';
import { LOST_AFTER_MS } from '#/core/http/requestOptions';
import type { CourseBlockRecord } from '#contract/exercise';
import { trainingPath } from './trainingPath';

export class BlockApi {
  static async show(blockId: number): Promise<CourseBlockRecord> {
    const address = trainingPath('', `/api/cabinet/block/${blockId}`);
    return (await ApiClient.get<CourseBlockRecord>(address, { endsWithScreen: true })).data;
  }

  /** Tells the stars that a finished block has earned. */
  static async store(blockId: number, blockProgressId: number): Promise<{ stars: number }> {
    const address = trainingPath('', `/api/cabinet/block/${blockId}/${blockProgressId}/complete`);
    return (await ApiClient.post<{ stars: number }>(address, undefined, { timeout: LOST_AFTER_MS })).data;
  }
}

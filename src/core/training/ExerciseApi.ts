import { ApiClient } from '#/core/http/ApiClient';
import { LOST_AFTER_MS } from '#/core/http/requestOptions';
import type { ExercisePredictRecord, ExerciseRecord, OpenedBoxRecord } from '#contract/exercise';
import { trainingPath } from './trainingPath';

const exercisePath = (tl: number, complexity: number, rest = '') =>
  trainingPath('', `/api/cabinet/exercise/${tl}/${complexity}${rest}`);

/** The logic track of one age level and complexity; its blocks count from 1. */
export class ExerciseApi {
  static async show(tl: number, complexity: number, params: object = {}): Promise<ExerciseRecord> {
    return (await ApiClient.get<ExerciseRecord>(exercisePath(tl, complexity), { params, answerKey: 'exercise' })).data;
  }

  static async coursePredict(tl: number, complexity: number, params: object = {}): Promise<ExercisePredictRecord> {
    return (
      await ApiClient.get<ExercisePredictRecord>(exercisePath(tl, complexity, '/predict'), { params, canWait: true })
    ).data;
  }

  static async forceComplete(tl: number, complexity: number, blockNumber: number): Promise<unknown> {
    return (await ApiClient.put(exercisePath(tl, complexity, `/${blockNumber}/force-complete`))).data;
  }

  /** Opens a block for the child. */
  static async buy(tl: number, complexity: number, blockNumber: number, params: object = {}): Promise<OpenedBoxRecord> {
    const address = exercisePath(tl, complexity, `/${blockNumber}/buy`);
    const options = { params, timeout: LOST_AFTER_MS, endsWithScreen: true };
    return (await ApiClient.post<OpenedBoxRecord>(address, {}, options)).data;
  }
}

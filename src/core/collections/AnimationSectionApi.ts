import { ApiClient } from '#/core/http/ApiClient';
import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import { trainingPath } from '#/core/training/trainingPath';
import type { AnimationSectionRecord } from '#contract/collection';

export class AnimationSectionApi {
  static async list(params: object = {}): Promise<AnimationSectionRecord[]> {
    const address = trainingPath('', '/api/animation-section');
    const { data } = await ApiClient.get<{ data: AnimationSectionRecord[] }>(address, {
      params,
      offlineKey: '@req:AnimationsSections',
      patience: ANSWER_PATIENCE_MS,
      canWait: true,
    });
    return data.data;
  }
}

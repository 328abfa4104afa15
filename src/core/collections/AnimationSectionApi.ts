import { ApiClient } from '#/core/http/ApiClient';
import { trainingPath } from '#/core/training/trainingPath';
import type { AnimationSectionRecord } from '#contract/collection';

export class AnimationSectionApi {
  static async list(params: object = {}): Promise<AnimationSectionRecord[]> {
    const address = trainingPath('', '/api/animation-section');
    const { data } = await ApiClient.get<{ data: AnimationSectionRecord[] }>(address, {
      params,
      offlineKey: '@req:AnimationsSections',
    });
    return data.data;
  }
}

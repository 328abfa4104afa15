import { ApiClient } from '#/core/http/ApiClient';
import type { AnimationSectionRecord } from '#contract/collection';

export class AnimationSectionApi {
  static async list(params: object = {}): Promise<AnimationSectionRecord[]> {
    const { data } = await ApiClient.get<{ data: AnimationSectionRecord[] }>(
      '/service/training/api/animation-section',
      { params, offlineKey: '@req:AnimationsSections' },
    );
    return data.data;
  }
}

import { ApiClient } from '#/core/http/ApiClient';
import { ANSWER_PATIENCE_MS } from '#/core/http/requestOptions';
import type { AchievementRecord } from '#contract/collection';

/** The number under which the server lists achievements. Other kinds of awards have other numbers. */
const ACHIEVEMENTS_TYPE = 2;

export class AchievementApi {
  static async look(id: number): Promise<unknown> {
    return (await ApiClient.post(`/user/achievement/look/${id}.json`)).data;
  }

  static async getAchievements(): Promise<AchievementRecord[]> {
    const { data } = await ApiClient.get<{ group?: { achievements?: AchievementRecord[] } }>(
      '/user/achievements.json',
      {
        params: { type: ACHIEVEMENTS_TYPE },
        saveCase: true,
        offlineKey: '@req:UserAchievements',
        patience: ANSWER_PATIENCE_MS,
      },
    );
    return data.group?.achievements ?? [];
  }
}

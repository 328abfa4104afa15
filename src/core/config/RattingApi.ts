import { ApiClient } from '#/core/http/ApiClient';
import type { RatingSettingsRecord } from '#contract/contentConfig';

/** Settings of the monthly seasons: which cup a child can win in the present one. */
export const RattingApi = {
  async getSettings(): Promise<RatingSettingsRecord> {
    const { data } = await ApiClient.get<RatingSettingsRecord>('/service/rating/api/settings', {
      answerKey: 'seasons',
    });
    return data;
  },
};

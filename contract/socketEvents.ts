import type { AchievementRecord } from './collection';

/** Events of the notification socket with their arguments. A frame reads `json:{"name": ..., "arguments": ...}`. */
export interface ServerEvents {
  updateCounts: { messagesApp?: number };
  updateAchievements: { newAchievements: AchievementRecord[] };
  'zendry-training.forceOpenProblem': {
    locale: string;
    problemId: number;
    threadId?: number;
    tenant?: string;
    eventId?: number;
    [parameter: string]: unknown;
  };
  'zendry-profiles.newAvatarBorderIsAvailable': { avatar_border_id: number };
  'zendry_by.profileUpdated': Record<string, never>;
}

export interface ClientEvents {
  auth: { token: string };
  getNewAchievements: Record<string, never>;
  updateCounts: Record<string, never>;
}

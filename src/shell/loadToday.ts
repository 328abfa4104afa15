import { DailyActivityApi } from '#/core/training/DailyActivityApi';
import { TimeZoneService } from './TimeZoneService';

/** What the child has done today so far, in seconds by kind of activity; nothing when that is nothing yet. */
export async function loadToday(): Promise<Record<string, number> | null> {
  const today = TimeZoneService.getToday();
  const [day] = await DailyActivityApi.list({ from: today, to: today });
  return day?.durationStats ?? null;
}

import { DailyActivityApi } from '#/core/training/DailyActivityApi';
import { TimeZoneService } from './TimeZoneService';

/** The seconds that the child has spent today, by kind of activity; null when there are none yet. */
export async function loadToday(): Promise<Record<string, number> | null> {
  const today = TimeZoneService.getToday();
  const [day] = await DailyActivityApi.list({ from: today, to: today });
  return day?.durationStats ?? null;
}

import { Analytics } from '#/core/analytics/Analytics';
import { useScreenTime } from './useScreenTime';

export function reportPageShown(page_name: string, page_index?: number): void {
  Analytics.reportEvent('onb_page_showed', page_index === undefined ? { page_name } : { page_name, page_index });
}

export function reportPageTime(page_name: string, seconds: number): void {
  Analytics.reportEvent('onb_page_time', { seconds, page_name });
}

/** For pages that are screens of their own; the questions are reported by the screen that holds them. */
export function usePageAnalytics(name: string, index?: number): void {
  useScreenTime(
    () => reportPageShown(name, index),
    seconds => reportPageTime(name, seconds),
  );
}

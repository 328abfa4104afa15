import { useEffect, useEffectEvent } from 'react';
import { Analytics } from '#/core/analytics/Analytics';

interface VisitReport {
  details?: () => object;
  /** While this is false, nothing is reported, as the page has nothing to show yet. */
  isShown?: boolean;
  /** The page that leaving is reported for, if it isn't `page`. */
  closedPage?: string;
}

/** Reports that a page of the collections is shown, and for how long. */
export function useVisitReport(page: string, { details, isShown = true, closedPage = page }: VisitReport = {}): void {
  const show = useEffectEvent(() => {
    Analytics.reportEvent('collections_screen_showed', { ...details?.(), page_name: page }, ['appsFlyer']);
  });
  useEffect(() => {
    if (!isShown) return;
    const start = Date.now();
    show();
    return () => {
      const time = (Date.now() - start) / 1000;
      Analytics.reportEvent('collections_closed', { time, page_name: closedPage }, ['appsFlyer']);
    };
  }, [isShown, closedPage]);
}

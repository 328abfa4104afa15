import { useEffect, useEffectEvent } from 'react';
import { Analytics } from '#/shell/Analytics';

/** Reports that a page of the collections is shown, and for how long. `isShown` holds it back until there is something. */
export function useVisitReport(page: string, details: () => object = () => ({}), isShown = true): void {
  const show = useEffectEvent(() => {
    Analytics.reportEvent('collections_screen_showed', { ...details(), page_name: page }, ['appsFlyer']);
  });
  useEffect(() => {
    if (!isShown) return;
    const start = Date.now();
    show();
    return () => {
      const time = (Date.now() - start) / 1000;
      Analytics.reportEvent('collections_closed', { time, page_name: page }, ['appsFlyer']);
    };
  }, [isShown, page]);
}

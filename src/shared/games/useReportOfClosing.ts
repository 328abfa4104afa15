import { useEffect, useEffectEvent } from 'react';
import { useClosingReport } from './useClosingReport';

/** Reports that the game was closed, whatever led out of it: the tablet's own back button counts as well. */
export function useReportOfClosing(getDetails?: () => object): void {
  const report = useEffectEvent(useClosingReport(getDetails));
  useEffect(() => () => report(), []);
}

import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { DashboardService } from '#/core/training/DashboardService';
import { loadNewerApp } from '#/platform/newerApp';
import { LoadFailedView } from './LoadFailedView';

/**
 * In place of a screen, a dialog or a local page whose code didn't come. As soon as the server answers, the code is
 * asked for again. Where an update has taken it away, the newer app opens, at the topic that the child came from.
 */
export function LostCodeView({ onRetry, onClose }: ComponentProps<typeof LoadFailedView>) {
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    let isShown = true;
    const ask = async () => {
      const { activeTopicId } = DashboardService;
      try {
        await loadNewerApp(activeTopicId ? `topic/${activeTopicId}` : '', () => isShown);
        if (isShown) retry();
      } catch {
        askLater();
      }
    };
    const askLater = () => {
      if (isShown) NetInfoWatcher.addPendingRequest(() => {}, ask);
    };
    askLater();
    return () => {
      isShown = false;
    };
  }, []);
  return <LoadFailedView onRetry={onRetry} onClose={onClose} />;
}

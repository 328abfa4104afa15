import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { DashboardService } from '#/core/training/DashboardService';
import { loadNewerApp } from '#/platform/newerApp';
import { LoadFailedView } from './LoadFailedView';

/**
 * Shown in place of a screen, a dialog or a local page whose code couldn't be loaded. As soon as the server answers,
 * the code is requested again. If an update has removed it from the server, the newer app opens instead, at the topic
 * from which the child came.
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

import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentProps, use, useEffect, useEffectEvent } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { NavigationService } from '#/core/navigation/NavigationService';
import { DashboardService } from '#/core/training/DashboardService';
import { loadNewerApp } from '#/platform/newerApp';
import { LoadFailedView } from './LoadFailedView';

/** The activities of a child that would be lost with the page. */
const PLAYED = /^(game|course|video):/;

/**
 * Shown in place of a screen, a dialog or a local page whose code couldn't be loaded. As soon as the server answers,
 * the code is requested again. If an update has removed it from the server, the newer app opens instead, at the topic
 * from which the child came. Neither happens while a child plays behind a dialog that is lost.
 */
export function LostCodeView({ onRetry, onClose }: ComponentProps<typeof LoadFailedView>) {
  const retry = useEffectEvent(onRetry);
  const screen = use(NavigationRouteContext);
  const isPlayedBehind = useEffectEvent(() => {
    const isBehind = screen?.key !== NavigationService.getCurrentRoute()?.key;
    return isBehind && PLAYED.test(NavigationService.getCurrentOptions()?.idleType ?? '');
  });
  useEffect(() => {
    let isShown = true;
    const ask = async () => {
      if (isPlayedBehind()) {
        askLater();
        return;
      }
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

import { useEffect } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { endAnnouncement } from './endAnnouncement';

/** For a game that needs no network: nothing speaks of a lost connection until the child has left it. */
export function useOfflineGame(): void {
  useEffect(() => {
    NetInfoWatcher.hideOfflineState();
    return () => {
      NetInfoWatcher.checkAvailability();
      endAnnouncement();
    };
  }, []);
}

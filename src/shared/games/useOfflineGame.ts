import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { endAnnouncement } from './endAnnouncement';

/** For a game that needs no network: nothing speaks of a lost connection while the child is in it. */
export function useOfflineGame(): void {
  // A game may lead on to puzzles, which do need one.
  useFocusEffect(useCallback(() => NetInfoWatcher.hideOfflineState(), []));
  useEffect(() => endAnnouncement, []);
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { endAnnouncement } from './endAnnouncement';

/** For a game that needs no network: the app isn't shown as offline while the child is in it. */
export function useOfflineGame(): void {
  // Only while the game's screen is the current one, as the game may open puzzles, which do need a network.
  useFocusEffect(useCallback(() => NetInfoWatcher.hideOfflineState(), []));
  useEffect(() => endAnnouncement, []);
}

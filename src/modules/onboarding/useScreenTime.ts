import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

interface Listeners {
  onShow?: () => void;
  /** Hears how many seconds the screen was shown. */
  onHide?: (seconds: number) => void;
}

/**
 * Calls `onShow` when the screen comes to the front and `onHide` when it leaves it. These are always the functions of
 * the first drawing.
 */
export function useScreenTime(onShow?: Listeners['onShow'], onHide?: Listeners['onHide']): void {
  const [listeners] = useState<Listeners>(() => ({ onShow, onHide }));
  useFocusEffect(
    useCallback(() => {
      const shownAt = Date.now();
      listeners.onShow?.();
      return () => listeners.onHide?.((Date.now() - shownAt) / 1000);
    }, [listeners]),
  );
}

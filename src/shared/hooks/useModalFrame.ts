import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { holdFocus } from '#/platform/holdFocus';

/** Props of a view that covers the screen: while it is there, keys and screen readers stay inside. */
export function useModalFrame() {
  const ref = useRef<View>(null);
  useLayoutEffect(() => holdFocus(ref.current), []);
  return { ref, role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const;
}

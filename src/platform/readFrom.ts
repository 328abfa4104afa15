import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Makes screen readers go on reading from this title of a new page. */
export function readFrom(title: HostInstance | null): void {
  if (title) AccessibilityInfo.sendAccessibilityEvent(title, 'focus');
}

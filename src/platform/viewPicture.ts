import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** What a view shows, as a PNG in base64. Where nothing is painted it stays transparent. */
export function takeViewPicture(view: View): Promise<string> {
  return captureRef(view, { format: 'png', quality: 0.9, result: 'base64' });
}

import * as Haptics from 'expo-haptics';

/** A light tap under the finger; phones without a motor stay silent. */
export function tapLightly(): void {
  Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(() => {});
}

import { LayoutAnimation } from 'react-native';

const FADE = { type: LayoutAnimation.Types.linear, property: LayoutAnimation.Properties.opacity };

/** Messages under a field come and go softly. */
export function fadeNextChange(): void {
  LayoutAnimation.configureNext({ duration: 250, create: FADE, update: FADE, delete: FADE });
}

import { LayoutAnimation } from 'react-native';

const FADE = { type: LayoutAnimation.Types.linear, property: LayoutAnimation.Properties.opacity };

/** Lets the next change of the layout fade in or out, such as a message under a field. */
export function fadeNextChange(): void {
  LayoutAnimation.configureNext({ duration: 250, create: FADE, update: FADE, delete: FADE });
}

import type { ComponentProps } from 'react';
import type Animated from 'react-native-reanimated';
import type { Animation } from '#/core/content/Animation';

interface ResultMediaProps {
  /** Animated: the clip comes as the problem goes. */
  style?: ComponentProps<typeof Animated.View>['style'];
  /** The clip earned with a block, when clips follow blocks and not problems. */
  media: Animation | null;
}

/** The short film after a right answer. */
export function ResultMedia(_props: ResultMediaProps) {
  return null;
}

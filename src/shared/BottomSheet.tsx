import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { TEXT } from './colors';

import { useSafeArea } from './hooks/useSafeArea';
import { Spinner } from './Spinner';
import { moderateScale, SPACING } from './scaling';

export interface BottomSheetProps {
  /** Leaves touches to the content, so that lists inside scroll; otherwise the panel swallows taps. */
  scrollableContent?: boolean;
  isLoading?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const SLIDE_IN = SlideInDown.duration(800);
const SLIDE_OUT = SlideOutDown.duration(700);

/** A white panel that slides up from the bottom edge. */
export function BottomSheet({ scrollableContent = false, isLoading = false, children, style }: BottomSheetProps) {
  const { bottom } = useSafeArea();
  return (
    <Animated.View
      entering={SLIDE_IN}
      exiting={SLIDE_OUT}
      onStartShouldSetResponder={() => !scrollableContent}
      style={[styles.panel, { paddingBottom: moderateScale(SPACING.small) + bottom }, style]}
    >
      {isLoading ? <Spinner size={18} color={TEXT} style={styles.spinner} /> : children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    zIndex: 10,
    width: '100%',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  spinner: { marginTop: moderateScale(100) },
});

import { useFocusEffect } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { adaptToReader } from '#/platform/readersPage';
import { moderateScale } from './scaling';

/** The smallest size that upright screens are laid out for. */
const LEAST = { width: moderateScale(380), height: moderateScale(660) };
/**
 * At this scale everything is as small as on a phone. It gets no smaller, as a parent who enlarges the page wants to
 * read it.
 */
const LEAST_SCALE = Math.min(1, 1 / moderateScale(1));

interface Props {
  /** The pages inside scroll by themselves, so that they may be lower than `LEAST` in a low window. */
  hasLists?: boolean;
  children: ReactNode;
}

/**
 * Shows an upright screen. Phones and tablets turn for it. A computer's window stays wide whatever the app asks: there
 * the screen stands in the middle, smaller if the window is low, and scrolls if that isn't enough.
 */
export function UprightView({ hasLists = false, children }: Props) {
  useFocusEffect(adaptToReader);
  const window = useWindowDimensions();
  const scale = Math.max(Math.min(1, window.height / LEAST.height), LEAST_SCALE);
  const height = window.height / scale;
  // Placed absolutely (`styles.page`). Otherwise a browser would scroll as far as the page reaches before it is made
  // smaller.
  const middle = {
    width: LEAST.width,
    height: hasLists ? height : Math.max(height, LEAST.height),
    left: (window.width - LEAST.width * scale) / 2,
    transformOrigin: 'top left',
    transform: [{ scale }],
  };
  const isLying = window.width > window.height;
  const scrolls = isLying && middle.height > height + 1;
  return (
    <View style={[styles.window, scrolls && styles.scrolled]}>
      <View style={[styles.page, isLying ? middle : styles.whole]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', backgroundColor: '#ECE7FD' },
  scrolled: { overflow: 'scroll' },
  page: { position: 'absolute', top: 0, backgroundColor: 'white' },
  whole: { inset: 0 },
});

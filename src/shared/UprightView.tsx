import { useFocusEffect } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { adaptToReader } from '#/platform/readersPage';
import { moderateScale } from './scaling';

/** What upright screens are laid out for. */
const LEAST = { width: moderateScale(380), height: moderateScale(660) };
/** As small as on a phone, and no smaller: who enlarges the page wants to read it. */
const LEAST_SCALE = Math.min(1, 1 / moderateScale(1));

interface Props {
  /** Its pages scroll by themselves, so that a low window may cut them short. */
  hasLists?: boolean;
  children: ReactNode;
}

/**
 * Room for upright screens. Phones and tablets turn for them; a computer's window lies on its side whatever the app
 * asks, so there they stand in its middle, as large as they fit whole. Low windows scroll.
 */
export function UprightView({ hasLists = false, children }: Props) {
  useFocusEffect(adaptToReader);
  const window = useWindowDimensions();
  const scale = Math.max(Math.min(1, window.height / LEAST.height), LEAST_SCALE);
  const height = window.height / scale;
  // Out of the flow: a browser would scroll to what only reaches over the edge before it is made smaller.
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

/*
 * Slides between pages when `place` changes. During a turn two pages are mounted, the leaving one
 * and the new one, each animating its own offset; when the leaving page has arrived outside, it
 * reports back and is dropped.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SLIDE_MS = 250;

interface Props {
  /** The page that shows: higher ones come from the right. */
  place: number;
  renderPage: (place: number) => ReactNode;
}

/** One page at a time; the next one pushes it aside. Fingers can't turn the pages. */
export function StepPager({ place, renderPage }: Props) {
  const [width, setWidth] = useState(0);
  const [shown, setShown] = useState(place);
  const [leaving, setLeaving] = useState<number | null>(null);

  // Setting state while rendering makes React render again before it shows anything, so the old
  // page becomes the leaving one without a frame in which it is missing.
  if (shown !== place) {
    setLeaving(shown);
    setShown(place);
  }
  // With a width of 400, going from 2 to 3 gives 400: the new page starts at 400 and the old one
  // moves to -400. From 3 to 2 both signs turn round.
  const side = leaving !== null && leaving > place ? -width : width;

  return (
    <View style={styles.row} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      {leaving !== null && leaving !== place && (
        <Page key={leaving} start={0} target={-side} onGone={setLeaving}>
          {renderPage(leaving)}
        </Page>
      )}
      <Page key={place} start={leaving === null ? 0 : side} target={0}>
        {renderPage(place)}
      </Page>
    </View>
  );
}

interface PageProps {
  start: number;
  target: number;
  /** Called with null when the page has left. */
  onGone?: (nothing: null) => void;
  children: ReactNode;
}

function Page({ start, target, onGone, children }: PageProps) {
  // `start` counts at mounting alone. A page keeps its key when it changes from shown to leaving
  // or back, so it keeps its state and slides on from where it is.
  const offset = useSharedValue(start);
  const isLeaving = onGone !== undefined;

  useEffect(() => {
    offset.set(
      withTiming(target, { duration: SLIDE_MS }, isFinished => {
        // `isFinished` is false if a newer animation replaced this one, as when a leaving page is
        // called back; it must not be dropped then. The callback runs on the UI thread, hence the
        // hop to the React Native thread.
        if (isFinished && onGone) scheduleOnRN(onGone, null);
      }),
    );
  }, [offset, onGone, target]);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <Animated.View style={[styles.page, isLeaving && styles.untouchable, slide]} aria-hidden={isLeaving}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, overflow: 'hidden' },
  page: { position: 'absolute', inset: 0 },
  untouchable: { pointerEvents: 'none' },
});

import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { BOX_STATE } from '#/core/content/boxState';
import type { Course } from '#/core/content/Course';
import { FileView } from '#/shared/FileView';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale } from '#/shared/scaling';
import { TrackList, type TrackListHandle } from '#/shared/TrackList';
import { Waiting } from '#/shared/Waiting';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { BouncingAnimatedView } from '../track/BouncingAnimatedView';
import { useStableCallback } from '../track/useStableCallback';
import { useTrackPointer } from '../track/useTrackPointer';
import { CourseCard } from './courses/CourseCard';
import { isProblem, type SideTrackItem } from './side-course/buildTrack';
import { CARD_SIZE, Card } from './side-course/Card';
import { OfflineTrack } from './side-course/OfflineTrack';
import { useSideCourseLogic } from './side-course/useSideCourseLogic';
import { useSolvedProblems } from './side-course/useSolvedProblems';

const CARD_WIDTH_WITH_MARGINS = CARD_SIZE.width + roomScale(18);
/** Free space before the first card and behind the last. */
const EDGE = roomScale(18);
/** Milliseconds until the list has drawn its new items and can scroll to them. */
const SCROLL_DELAY = 100;

const getType = (item: SideTrackItem) => (isProblem(item) ? 'thread-card' : 'separator');
const getWidth = () => CARD_WIDTH_WITH_MARGINS;

/** The track of a topic that holds one side course only. */
export function SingleCourse({ course }: { course: Course }) {
  const isOnline = useInternetReachable();
  const { left, right } = useSafeArea();
  const pointer = useTrackPointer();
  const scrollX = useSharedValue(0);
  const list = useRef<TrackListHandle>(null);
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const scrollToAvailableItem = useStableCallback((withHand?: boolean): void => {
    // The child may press a locked card before the track has scrolled by itself. Then that scroll is canceled.
    clearTimeout(scrollTimer.current);
    const index = (items ?? []).findIndex(item => isProblem(item) && item.boxState === BOX_STATE.AVAILABLE);
    // Without an open problem the track goes back to its start.
    list.current?.scrollToIndex(index);
    pointer.pointAt(index, withHand);
  });
  const { items, hasFailed, load, onCardPress } = useSideCourseLogic({ course, scrollToAvailableItem });
  useSolvedProblems(items, { onStart: () => pointer.pointAt(-1), onEnd: scrollToAvailableItem });

  const length = items?.length ?? 0;
  useEffect(() => {
    if (length === 0) return;
    scrollTimer.current = setTimeout(scrollToAvailableItem, SCROLL_DELAY);
    return () => clearTimeout(scrollTimer.current);
  }, [length, scrollToAvailableItem]);

  const renderItem = (item: SideTrackItem, index: number) =>
    isProblem(item) ? (
      <BouncingAnimatedView index={index} pointer={pointer}>
        <Card item={item} number={index + 1} onPress={onCardPress} />
      </BouncingAnimatedView>
    ) : (
      <View style={styles.separator}>
        <FileView file={item.image} />
      </View>
    );

  if (!items && (isOnline || hasFailed)) return <Waiting isOnDark hasFailed={hasFailed} onRetry={load} />;
  if (!items || !isOnline) return <OfflineTrack items={items} />;
  // When everything is solved, the topic shows the card of the finished course.
  if (items.length === 0) return <CourseCard thread={course} />;
  return (
    <TrackList
      ref={list}
      items={items}
      getType={getType}
      getWidth={getWidth}
      renderItem={renderItem}
      scrollX={scrollX}
      start={EDGE + left}
      end={EDGE + right}
    />
  );
}

const styles = StyleSheet.create({
  separator: { width: CARD_WIDTH_WITH_MARGINS, height: roomScale(120) },
});

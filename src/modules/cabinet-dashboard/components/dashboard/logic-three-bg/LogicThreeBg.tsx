/*
 * Joins the logic track with the landscape behind it. useLogicTrack supplies the items, the scroll
 * position and the actions; Bg and TrackList share the same scrollX, start and widths, which keeps
 * the land under its cards. In front of the land stands MissingTrack while there is no exercise,
 * LevelFinishBlock when the items are empty, and otherwise the list.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { LogicThreeBgService } from '#/core/training/trackBackgrounds';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale } from '#/shared/scaling';
import { TrackList } from '#/shared/TrackList';
import { LevelFinishBlock } from '../../../logic/LevelFinishBlock';
import { LogicCard } from '../../../logic/LogicCard';
import { MissingTrack } from '../../../logic/MissingTrack';
import { Separator } from '../../../logic/Separator';
import { ItemType, type TrackItem } from '../../../logic/trackItems';
import { type TopicBodyHandle, useFade } from '../../../logic/useFade';
import { useLogicTrack } from '../../../logic/useLogicTrack';
import { BouncingAnimatedView } from '../../../track/BouncingAnimatedView';
import { TRACK_EDGE } from '../../../track/trackSizes';
import { Bg, CARD_SLOT, SEPARATOR_WIDTH } from './Bg';
import { LockBlock } from './LockBlock';

const getType = ({ type }: TrackItem) => type;
/**
 * Has to agree with the widths in Bg, or cards and land drift apart. Two exercises, a separator
 * and one more exercise take 3 * CARD_SLOT + SEPARATOR_WIDTH in both.
 */
const getWidth = ({ type }: TrackItem) => (type === ItemType.Separator ? SEPARATOR_WIDTH : CARD_SLOT);
const reportEnd = () => {
  Analytics.reportDisposableUserEvent('on_end_reached');
};

/** The logic topic as a journey through three worlds. Only the next exercise shows, and then a lock. */
export function LogicThreeBg({ ref }: { ref?: Ref<TopicBodyHandle> }) {
  // Bg reads its first world from this same service, but just once per mount, so a finished
  // exercise does not change the land in view.
  const track = useLogicTrack((tl, complexity) => LogicThreeBgService.onExerciseComplete(tl, complexity));
  const { items, exercise, pointer, scrollX, list, tl, complexity } = track;
  const { left, right } = useSafeArea();
  // The fade style stays here for the list, while the rest of the result becomes the handle that
  // the parent gets through ref.
  const { fade, ...handle } = useFade();
  useImperativeHandle(ref, () => handle);

  const renderItem = (entry: TrackItem, index: number) => {
    if (entry.type === ItemType.Separator) return <Separator number={entry.item.seqNumber} />;
    // Draws nothing, yet the item still takes a card slot in getWidth and counts as a card in
    // layOutWorlds, so what follows stays aligned.
    if (entry.type === ItemType.Present) return null;
    return (
      <BouncingAnimatedView index={index} pointer={pointer}>
        <LogicCard item={entry.item} onPress={track.openItem} onLongPress={track.solveItem} />
      </BouncingAnimatedView>
    );
  };

  const start = TRACK_EDGE + left;
  // Decides on the footer and the end report together, so the end is not reported where no lock
  // stands. The footer is as wide as a separator because the land ends with a way into the next
  // world there.
  const isLocked = track.hasMore && !track.isFresh;
  // The key on Bg mounts it anew when tl or complexity changes, say from "5-1" to "5-2"; otherwise
  // it would keep the first world of the former track. Bg lies outside the faded view, so the fade
  // style does not apply to the land.
  return (
    <View style={styles.screen}>
      <Bg key={`${tl}-${complexity}`} items={items} scrollX={scrollX} offset={start} tl={tl} complexity={complexity} />
      {!exercise && <MissingTrack hasFailed={track.hasFailed} askAgain={track.askAgain} />}
      {exercise && items.length === 0 && <LevelFinishBlock />}
      {exercise && items.length > 0 && (
        <Animated.View style={[styles.screen, fade]}>
          <TrackList
            ref={list}
            items={items}
            getType={getType}
            getWidth={getWidth}
            renderItem={renderItem}
            scrollX={scrollX}
            start={start}
            end={TRACK_EDGE + right}
            footer={
              isLocked
                ? { width: SEPARATOR_WIDTH, content: <LockBlock onArrowPress={() => track.scrollToAvailableItem()} /> }
                : undefined
            }
            onEndReached={isLocked ? reportEnd : undefined}
            style={styles.list}
          />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The screen style serves the root and the faded layer alike, so that layer covers the same area
 * as the landscape.
 */
const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  list: { top: roomScale(18) },
});

import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { usePresent } from '#/core/collections/usePresent';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { LogicBgService } from '#/core/training/trackBackgrounds';
import { Background } from '#/shared/catalogue/Background';
import { TOPIC_VIEWS } from '#/shared/catalogue/topicViews';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, roomScale } from '#/shared/scaling';
import { TrackList } from '#/shared/TrackList';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { Bg } from '../components/dashboard/logic/Bg';
import { PresentProgress } from '../components/rewards/PresentProgress';
import { BouncingAnimatedView } from '../track/BouncingAnimatedView';
import { CardWidth, PresentWidth, TRACK_EDGE } from '../track/trackSizes';
import { LevelFinishBlock } from './LevelFinishBlock';
import { LogicCard } from './LogicCard';
import { MissingTrack } from './MissingTrack';
import { Present } from './Present';
import { Separator } from './Separator';
import { START_HEADER_WIDTH, StartHeader } from './StartHeader';
import { ItemType, type TrackItem } from './trackItems';
import { type TopicBodyHandle, useFade } from './useFade';
import { useLogicTrack } from './useLogicTrack';

/** Room for the column of `PresentProgress` at the start of the track, so that it doesn't cover the first card. */
const PROGRESS_WIDTH = moderateScale(36);

/** The column stands on a shelf, which hides the cards that scroll by behind it. */
const SHELF_WIDTH = moderateScale(18 + 36 + 9);
const SHELF_HEIGHT = roomScale(204);
/** How far the shelf lies below the middle, as the cards do. */
const SHELF_TOP = moderateScale(18);

const getType = ({ type }: TrackItem) => type;
const getWidth = ({ type }: TrackItem) => (type === ItemType.Present ? PresentWidth : CardWidth);
const getEqualWidth = () => CardWidth;

/** The logic topic: the child's way from card to card. */
export function Logic({ ref }: { ref?: Ref<TopicBodyHandle> }) {
  const track = useLogicTrack((tl, complexity) => {
    if (hasStripes) LogicBgService.onExerciseComplete(tl, complexity);
  });
  const { items, exercise, pointer, scrollX, list } = track;
  const { left, right } = useSafeArea();
  const { height } = useWindowDimensions();
  const hasStripes = useExperiment('KLogicTabBGColorChange');
  const playsAllAtOnce = useAppSelector(isOnePuzzleInBlock);
  const hasPresents = useExperiment('presentFunctionality');
  const hasPages = useExperiment('coloringAsReward');
  const { isOver } = usePresent();
  const hasProgressColumn = Boolean(hasPresents ? !isOver : hasPages) && !playsAllAtOnce;
  const hasHeader = playsAllAtOnce && exercise !== undefined && exercise.seqNumber <= 1;
  const { fade, ...handle } = useFade();
  useImperativeHandle(ref, () => handle);

  const getItemWidth = playsAllAtOnce ? getEqualWidth : getWidth;
  const start = TRACK_EDGE + left + (hasProgressColumn ? PROGRESS_WIDTH : 0);
  const renderItem = (entry: TrackItem, index: number) => {
    if (entry.type === ItemType.Separator) return <Separator number={entry.item.seqNumber} />;
    if (entry.type === ItemType.Present) {
      return <Present item={entry.item} onDisabledPresentPress={() => track.scrollToAvailableItem(true)} />;
    }
    return (
      <BouncingAnimatedView index={index} pointer={pointer}>
        <LogicCard item={entry.item} onPress={track.openItem} onLongPress={track.solveItem} />
      </BouncingAnimatedView>
    );
  };

  const ground = Boolean(hasStripes) && (
    <Bg
      key={`${track.tl}-${track.complexity}`}
      items={items}
      getWidth={getItemWidth}
      scrollX={scrollX}
      offset={start + (hasHeader ? START_HEADER_WIDTH : 0)}
      tl={track.tl}
      complexity={track.complexity}
    />
  );
  const background = (
    <>
      {ground}
      <Background activeTopicId="1-transparent" />
    </>
  );

  if (!exercise || items.length === 0) {
    return (
      <View style={styles.screen}>
        {background}
        {exercise ? <LevelFinishBlock /> : <MissingTrack hasFailed={track.hasFailed} askAgain={track.askAgain} />}
      </View>
    );
  }
  return (
    <Animated.View style={[styles.screen, fade]}>
      {background}
      <TrackList
        ref={list}
        items={items}
        getType={getType}
        getWidth={getItemWidth}
        renderItem={renderItem}
        scrollX={scrollX}
        start={start}
        end={TRACK_EDGE + right}
        header={hasHeader ? { width: START_HEADER_WIDTH, content: <StartHeader /> } : undefined}
        footer={track.hasMore ? { width: CardWidth, content: <Spinner size={moderateScale(28)} /> } : undefined}
        onEndReached={track.hasMore ? track.loadPredictExercise : undefined}
        style={styles.list}
      />
      {hasProgressColumn && (
        <>
          <View style={[styles.shelf, { width: left + SHELF_WIDTH }]}>
            <View style={[styles.groundBelow, { height, top: (SHELF_HEIGHT - SHELF_TOP - height) / 2 }]}>{ground}</View>
            <View style={styles.shade} />
          </View>
          <PresentProgress style={[styles.progress, { left: moderateScale(18) + left }]} />
        </>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  list: { top: moderateScale(36), bottom: moderateScale(18) },
  progress: { position: 'absolute' },
  shelf: {
    position: 'absolute',
    left: 0,
    height: SHELF_HEIGHT,
    marginTop: SHELF_TOP,
    borderTopRightRadius: moderateScale(24),
    borderBottomRightRadius: moderateScale(24),
    overflow: 'hidden',
    backgroundColor: TOPIC_VIEWS[LOGIC_TOPIC_ID].backgroundColor,
    pointerEvents: 'none',
  },
  groundBelow: { position: 'absolute', left: 0, right: 0 },
  shade: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.2)' },
});

import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { getWaitingPages, useColoringReward } from '#/core/collections/useColoringReward';
import { getUserPads } from '#/core/launchers/getUserPads';
import { captureException } from '#/platform/crashReports';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale } from '#/shared/scaling';
import { TrackList, type TrackListHandle } from '#/shared/TrackList';
import { TRACK_EDGE } from '../../../track/trackSizes';
import { ColoringCard, type Pad } from './ColoringCard';

type Column = Pad[];

const COLUMN_WIDTH = roomScale(126);
/** Milliseconds until the list has drawn the page that it has to scroll to. */
const SCROLL_DELAY = 400;

/** Puts two pages above each other in each column. The blank sheet, which is always open, comes first. */
function layOut(pads: Pad[]): Column[] {
  const inOrder = [...pads.slice(-1), ...pads.slice(0, -1)];
  return Array.from({ length: Math.ceil(inOrder.length / 2) }, (_, index) => inOrder.slice(2 * index, 2 * index + 2));
}

const getType = () => 'column';
const getWidth = () => COLUMN_WIDTH;
const renderColumn = (pads: Column) => (
  <View style={styles.column}>
    {pads.map(pad => (
      <ColoringCard key={pad.id} pad={pad} />
    ))}
  </View>
);

/** All colouring pages: those that the child has earned are open, and new ones are shown one after another. */
export function ColoringAsReward() {
  const { config, setNextActivePad } = useColoringReward();
  const [columns] = useState(() => layOut(getUserPads()));
  const list = useRef<TrackListHandle>(null);
  const scrollX = useSharedValue(0);
  const { left, right } = useSafeArea();

  const waiting = config ? getWaitingPages(config).length : 0;
  const isActive = ({ id }: Pad) => Number(id) === config?.activeEntityId;
  const activeColumn = columns.findIndex(pads => pads.some(isActive));

  useEffect(() => {
    if (waiting > 0) setNextActivePad().catch(captureException);
  }, [waiting, setNextActivePad]);
  useEffect(() => {
    if (activeColumn < 0) return;
    const timer = setTimeout(() => list.current?.scrollToIndex(activeColumn), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [activeColumn]);

  return (
    <TrackList
      ref={list}
      items={columns}
      getType={getType}
      getWidth={getWidth}
      getLayer={pads => (pads.some(isActive) ? 1 : 0)}
      renderItem={renderColumn}
      scrollX={scrollX}
      start={TRACK_EDGE + left}
      end={TRACK_EDGE + right}
      isLocked={waiting > 0}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { top: roomScale(18) },
  column: { alignItems: 'center' },
});

import { Fragment, type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale, SPACING } from '#/shared/scaling';
import { TrackList, type TrackListHandle } from '#/shared/TrackList';
import { TRACK_EDGE } from '../track/trackSizes';

interface Row {
  id: number | string;
  type?: string;
}

interface Props<Item> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactNode;
}

/** A card and the free space on either side of it. */
const ITEM_LENGTH = roomScale(234);

const getType = ({ type = '' }: Row) => type;
const getWidth = () => ITEM_LENGTH;

/** A row of cards of the same width. When the cards change, it goes back to the first one. */
export function DashboardCardList<Item extends Row>({ items, renderItem }: Props<Item>) {
  const { left, right } = useSafeArea();
  const list = useRef<TrackListHandle>(null);
  const scrollX = useSharedValue(0);
  const { width } = useWindowDimensions();
  // If there are only a few cards, they stand in the middle, below the topic's name.
  const room = (width - items.length * ITEM_LENGTH) / 2;

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the cards change
  useEffect(() => {
    list.current?.scrollToStart();
  }, [items]);

  return (
    <TrackList
      ref={list}
      items={items}
      getType={getType}
      getWidth={getWidth}
      renderItem={item => <Fragment key={`${item.type}-${item.id}`}>{renderItem(item)}</Fragment>}
      scrollX={scrollX}
      start={Math.max(TRACK_EDGE + left, room)}
      end={TRACK_EDGE + right}
      style={{ bottom: roomScale(-SPACING.small) }}
    />
  );
}

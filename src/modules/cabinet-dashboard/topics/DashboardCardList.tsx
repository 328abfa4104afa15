import { type ReactNode, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale, SPACING } from '#/shared/scaling';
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

const getItemLayout = (_: unknown, index: number) => ({ length: ITEM_LENGTH, offset: index * ITEM_LENGTH, index });

/** A row of cards of one width. New cards are shown from the first one on. */
export function DashboardCardList<Item extends Row>({ items, renderItem }: Props<Item>) {
  const { left, right } = useSafeArea();
  const list = useRef<FlatList<Item>>(null);
  const { width } = useWindowDimensions();
  const rowsOnScreen = Math.ceil(width / ITEM_LENGTH);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the cards change
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [items]);

  return (
    <FlatList
      ref={list}
      horizontal
      data={items as Item[]}
      renderItem={({ item }) => <>{renderItem(item)}</>}
      keyExtractor={({ type, id }, index) => `${type}-${id}-${index}`}
      getItemLayout={getItemLayout}
      initialNumToRender={rowsOnScreen}
      maxToRenderPerBatch={rowsOnScreen}
      windowSize={rowsOnScreen}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.row, { paddingLeft: TRACK_EDGE + left, paddingRight: TRACK_EDGE + right }]}
    />
  );
}

const styles = StyleSheet.create({
  list: { position: 'absolute', top: 0, bottom: roomScale(-SPACING.small), left: 0, right: 0 },
  // A few cards stand below the topic's name.
  row: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: roomScale(SPACING.regular) },
});

import {
  memo,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type AnimatedScrollViewProps,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { moderateScale } from './scaling';

export interface TrackListHandle {
  /**
   * Brings the item to the middle of the screen, or its beginning to the left edge. With `from`, the middle is that of
   * the row from there to the item. Where the screen has no room for it, the item stands as the track's first one does,
   * and no end of the others is seen.
   */
  scrollToIndex(index: number, options?: { from?: number; at?: 'middle' | 'start'; animated?: boolean }): void;
  scrollToStart(): void;
}

interface Props<Item> {
  ref?: Ref<TrackListHandle>;
  items: readonly Item[];
  /** Views are handed on between items of one type. */
  getType: (item: Item) => string | number;
  getWidth: (item: Item) => number;
  /** How far behind its beginning the next item begins, when that isn't its width. */
  getAdvance?: (item: Item) => number;
  /** Items of a higher layer lie over their neighbours. */
  getLayer?: (item: Item) => number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Follows the track without passing through the script. */
  scrollX: SharedValue<number>;
  /** Free space before and behind the items. */
  start: number;
  end: number;
  header?: { width: number; content: ReactNode };
  footer?: { width: number; content: ReactNode };
  /** Less than a screen is left; asked again after every card until there is more. */
  onEndReached?: () => void;
  /** The finger doesn't move it. */
  isLocked?: boolean;
  style?: AnimatedScrollViewProps['style'];
}

const ON_THE_GROUND = () => 0;

/** The track is drawn anew each time it has moved this far. */
const STEP = moderateScale(234);
/** The goal of a list that rests. */
const THERE = -1;
/** Steps ahead of a hurried finger, and as many behind it. */
const REACH = 3;

/**
 * A row of cards of any length. All widths are known before anything is drawn, so nothing is measured and no card ever
 * moves; only the cards near the screen have views, which they hand on to one another.
 */
export function TrackList<Item>({ ref, items, getType, getWidth, renderItem, scrollX, ...props }: Props<Item>) {
  const { start, end, header, footer, onEndReached, isLocked = false, style } = props;
  const { getAdvance = getWidth, getLayer = ON_THE_GROUND } = props;
  const { width: screenWidth } = useWindowDimensions();
  const scrollView = useRef<Animated.ScrollView>(null);
  const [step, setStep] = useState(0);
  const before = start + (header?.width ?? 0);
  const cells = useMemo(() => layOut(items, getType, getWidth, getAdvance), [items, getType, getWidth, getAdvance]);
  const itemsWidth = cells.reduce((widest, { x, width }) => Math.max(widest, x + width), 0);
  const contentWidth = before + itemsWidth + (footer?.width ?? 0) + end;

  /** Where it was asked to go, until it has got there or a finger takes it elsewhere. */
  const goal = useSharedValue(THERE);
  const asked = useRef<Parameters<TrackListHandle['scrollToIndex']>>(undefined);
  const handleScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset: { x } }) => {
      scrollX.set(x);
      if (Math.abs(x - goal.get()) < 1) goal.set(THERE);
    },
    onBeginDrag: () => goal.set(THERE),
  });
  useAnimatedReaction(
    () => Math.round(scrollX.get() / STEP),
    (now, last) => {
      if (now !== (last ?? 0)) scheduleOnRN(setStep, now);
    },
  );

  // What the screen shows stands first; the rest follows before a finger gets there.
  const reach = useDeferredValue(REACH, 1);
  const from = (step - reach) * STEP - before;
  const to = (step + reach) * STEP + screenWidth - before;
  const shown = cells.filter(({ x, width }) => x + width > from && x < to);
  const poolSize = Math.ceil((2 * REACH * STEP + screenWidth) / Math.min(...cells.map(({ width }) => width))) + 2;

  const reachEnd = useEffectEvent(() => {
    if (contentWidth - step * STEP < 2 * screenWidth) onEndReached?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again whenever one of them changes
  useEffect(() => reachEnd(), [step, items]);

  const jumpTo = (x: number) => scrollView.current?.scrollTo({ x, animated: false });
  const scrollToIndex: TrackListHandle['scrollToIndex'] = (index, options = {}) => {
    const { from = index, at = 'middle', animated = true } = options;
    const item = cells[index] ?? { x: 0, width: 0 };
    const edge = item.x + item.width;
    const first = cells[from] ?? item;
    const hasRoom = edge - first.x <= screenWidth;
    const { x } = hasRoom ? first : item;
    const middle = (screenWidth - (edge - x)) / 2;
    const room = at === 'start' ? 0 : hasRoom ? middle : Math.min(start, middle);
    const place = Math.max(0, Math.min(before + x - room, contentWidth - screenWidth));
    asked.current = [index, options];
    goal.set(Math.abs(place - scrollX.get()) < 1 ? THERE : place);
    scrollView.current?.scrollTo({ x: place, animated });
  };
  /** A list doesn't move while it lies hidden, below another screen or topic, and stops when its window changes. */
  const goOn = () => {
    if (goal.get() !== THERE && asked.current) scrollToIndex(...asked.current);
  };

  // A turned tablet or a resized window keeps in its middle what was there, or gets there.
  const lastWidth = useRef(screenWidth);
  const keepMiddle = useEffectEvent(() => {
    const shift = (lastWidth.current - screenWidth) / 2;
    lastWidth.current = screenWidth;
    if (goal.get() !== THERE) goOn();
    else if (shift !== 0) jumpTo(Math.max(0, scrollX.get() + shift));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever it changes
  useEffect(() => keepMiddle(), [screenWidth]);

  useImperativeHandle(ref, () => ({
    scrollToIndex,
    scrollToStart: () => {
      goal.set(THERE);
      jumpTo(0);
    },
  }));

  return (
    <Animated.ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      scrollEnabled={!isLocked}
      onScroll={handleScroll}
      onLayout={goOn}
      style={[styles.list, style]}
      contentContainerStyle={{ width: contentWidth }}
    >
      {header && <View style={[styles.cell, { left: start, width: header.width }]}>{header.content}</View>}
      {shown.map(({ item, index, type, turn, x, width }) => (
        <Cell
          key={`${type}-${turn % poolSize}`}
          item={item}
          index={index}
          left={before + x}
          width={width}
          layer={getLayer(item)}
          renderItem={renderItem as Props<unknown>['renderItem']}
        />
      ))}
      {footer && itemsWidth < to && (
        <View style={[styles.cell, { left: before + itemsWidth, width: footer.width }]}>{footer.content}</View>
      )}
    </Animated.ScrollView>
  );
}

function layOut<Item>(
  items: readonly Item[],
  getType: Props<Item>['getType'],
  getWidth: Props<Item>['getWidth'],
  getAdvance: Props<Item>['getWidth'],
) {
  let end = 0;
  const counts = new Map<string | number, number>();
  return items.map((item, index) => {
    const type = getType(item);
    const turn = counts.get(type) ?? 0;
    counts.set(type, turn + 1);
    const width = getWidth(item);
    const x = end;
    end += getAdvance(item);
    return { item, index, type, turn, x, width };
  });
}

interface CellProps extends Pick<Props<unknown>, 'renderItem'> {
  item: unknown;
  index: number;
  left: number;
  width: number;
  layer: number;
}

const Cell = memo(function Cell({ item, index, left, width, layer, renderItem }: CellProps) {
  return <View style={[styles.cell, { left, width, zIndex: layer }]}>{renderItem(item, index)}</View>;
});

const styles = StyleSheet.create({
  list: { position: 'absolute', inset: 0 },
  cell: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});

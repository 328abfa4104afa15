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
   * Scrolls the item to the middle of the screen, or with `at: 'start'` its beginning to the left edge. With `from`,
   * the whole row from that item to this one comes to the middle. If the screen is too narrow for the row, the item
   * stands as far from the left edge as the track's first one does at the start.
   */
  scrollToIndex(index: number, options?: { from?: number; at?: 'middle' | 'start'; animated?: boolean }): void;
  scrollToStart(): void;
}

interface Props<Item> {
  ref?: Ref<TrackListHandle>;
  items: readonly Item[];
  /** Items of the same type reuse one another's views. */
  getType: (item: Item) => string | number;
  getWidth: (item: Item) => number;
  /** The distance from the item's beginning to that of the next one, if it isn't the item's width. */
  getAdvance?: (item: Item) => number;
  /** Items of a higher layer lie over their neighbours. */
  getLayer?: (item: Item) => number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Set to the track's scroll position, on the thread that draws. */
  scrollX: SharedValue<number>;
  /** Free space before and behind the items. */
  start: number;
  end: number;
  header?: { width: number; content: ReactNode };
  footer?: { width: number; content: ReactNode };
  /** Called when less than a screen's width is left, and again with each `STEP` until there are more items. */
  onEndReached?: () => void;
  /** A finger can't move the track. */
  isLocked?: boolean;
  style?: AnimatedScrollViewProps['style'];
}

const ON_THE_GROUND = () => 0;

/** The track is drawn anew each time it has moved this far. */
const STEP = moderateScale(234);
/** The value of `goal` while the list isn't on its way anywhere. */
const NO_GOAL = -1;
/** How many steps to the left and right of the screen are drawn as well, for a finger that moves fast. */
const REACH = 3;

/**
 * A row of cards of any length. All widths are known before anything is drawn, so nothing is measured and no card ever
 * moves. Only the cards near the screen have views, which are reused while the track moves.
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

  /** The scroll position that `scrollToIndex` has asked for, until the list gets there or a finger moves it. */
  const goal = useSharedValue(NO_GOAL);
  const asked = useRef<Parameters<TrackListHandle['scrollToIndex']>>(undefined);
  const handleScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset: { x } }) => {
      scrollX.set(x);
      if (Math.abs(x - goal.get()) < 1) goal.set(NO_GOAL);
    },
    onBeginDrag: () => goal.set(NO_GOAL),
  });
  useAnimatedReaction(
    () => Math.round(scrollX.get() / STEP),
    (now, last) => {
      if (now !== (last ?? 0)) scheduleOnRN(setStep, now);
    },
  );

  // Cards within one step of the screen are drawn first, so that the child sees them sooner, then those within `REACH`.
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
    goal.set(Math.abs(place - scrollX.get()) < 1 ? NO_GOAL : place);
    scrollView.current?.scrollTo({ x: place, animated });
  };
  /**
   * Scrolls on to the goal. A list can't scroll while another screen or topic hides it, and stops when the window's
   * size changes.
   */
  const goOn = () => {
    if (goal.get() !== NO_GOAL && asked.current) scrollToIndex(...asked.current);
  };

  // When the tablet is turned or the window resized, the same cards stay in the middle, or a scroll that was under way
  // goes on. A track that stands at its beginning stays there: its first cards would leave a narrower screen.
  const lastWidth = useRef(screenWidth);
  const keepMiddle = useEffectEvent(() => {
    const shift = (lastWidth.current - screenWidth) / 2;
    lastWidth.current = screenWidth;
    if (goal.get() !== NO_GOAL) goOn();
    else if (shift !== 0 && scrollX.get() > 0) jumpTo(Math.max(0, scrollX.get() + shift));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever it changes
  useEffect(() => keepMiddle(), [screenWidth]);

  useImperativeHandle(ref, () => ({
    scrollToIndex,
    scrollToStart: () => {
      goal.set(NO_GOAL);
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

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ParentZoneHeader } from './ParentZoneHeader';

interface Props extends ScrollViewProps {
  wrapperStyles?: StyleProp<ViewStyle>;
  /** Replaces the usual space above and below the content. */
  scrollPaddings?: { paddingTop?: number; paddingBottom?: number };
  /** The space between header and content. */
  topIndent?: number;
}

const HIDE = { duration: 400, easing: Easing.linear };
const SHOW = { duration: 300, easing: Easing.linear };

/** The page of a tab. Its header slides away when the parent scrolls down, and comes back as soon as they scroll up. */
export function ScrollViewWrapper({ wrapperStyles, scrollPaddings, topIndent, children, ...props }: Props) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const header = useSharedValue(0);
  const isHidden = useSharedValue(false);
  const lastOffset = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    const hides = y > 0 && (y === lastOffset.get() ? isHidden.get() : y > lastOffset.get());
    lastOffset.set(y);
    if (hides === isHidden.get()) return;
    isHidden.set(hides);
    header.set(hides ? withTiming(1, HIDE) : withTiming(0, SHOW));
  });

  /** The keyboard can reach the header's button even when the header is hidden. It has to be seen then. */
  const showHeader = () => {
    isHidden.set(false);
    header.set(withTiming(0, SHOW));
  };

  const scrollUp = useCallback(() => scrollView.current?.scrollTo({ y: 0, animated: false }), [scrollView]);
  useFocusEffect(
    useCallback(() => {
      scrollUp();
      // In browsers this first call does nothing while the page is hidden. `onLayout` then scrolls as soon as the page
      // is shown, but it isn't called if the page was hidden for less than a frame. The second call is for that.
      let timer: ReturnType<typeof setTimeout>;
      const frame = requestAnimationFrame(() => {
        timer = setTimeout(scrollUp);
      });
      return () => {
        cancelAnimationFrame(frame);
        clearTimeout(timer);
      };
    }, [scrollUp]),
  );

  /**
   * The page's height, which is 0 while the page is hidden. Browsers can't scroll a hidden page, and a page gets the
   * focus a moment before it's shown: it's scrolled up when it gets a height.
   */
  const shownHeight = useRef(0);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!shownHeight.current) scrollUp();
    shownHeight.current = layout.height;
  };

  return (
    <View style={[styles.page, wrapperStyles]}>
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        {...props}
        ref={scrollView}
        onLayout={onLayout}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={[
          styles.content,
          props.contentContainerStyle,
          {
            paddingTop: scrollPaddings?.paddingTop ?? (topIndent || moderateScale(36)) + headerHeight,
            paddingBottom: scrollPaddings?.paddingBottom ?? moderateScale(SPACING.large),
          },
        ]}
      >
        {children}
      </Animated.ScrollView>
      <ParentZoneHeader
        headerAnimation={header}
        headerHeight={headerHeight}
        setHeaderHeight={setHeaderHeight}
        onFocus={showHeader}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1 },
});

import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { cancelAnimation, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { GREY } from './colors';

import { SoundTouchable } from './SoundTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';

export interface BasicTab<Id = string | number> {
  id: Id;
  /** Gives the label in the current language. */
  name: () => string;
}

export interface ZBasicTabsProps<Id> {
  tabs: readonly BasicTab<Id>[];
  activeTab: BasicTab<Id>;
  setActiveTab: (tab: BasicTab<Id>) => void;
  /** Look of the highlighted background. */
  activeTabStyle?: StyleProp<ViewStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  activeTextStyles?: StyleProp<TextStyle>;
}

const SPRING = { stiffness: 100, damping: 20, velocity: 10 };

/** A bar of tabs whose highlight springs to the chosen one. */
export function ZBasicTabs<Id extends string | number>({
  tabs,
  activeTab,
  setActiveTab,
  activeTabStyle,
  wrapperStyles,
  textStyles,
  activeTextStyles,
}: ZBasicTabsProps<Id>) {
  const [tabWidth, setTabWidth] = useState(0);
  const offset = useSharedValue(0);
  const width = useSharedValue(0);
  const activeIndex = tabs.findIndex(({ id }) => id === activeTab.id);

  useEffect(() => {
    width.set(withSpring(tabWidth));
  }, [tabWidth, width]);
  useEffect(() => {
    offset.set(withSpring(Math.max(activeIndex, 0) * tabWidth, SPRING));
  }, [activeIndex, tabWidth, offset]);
  useEffect(
    () => () => {
      cancelAnimation(offset);
      cancelAnimation(width);
    },
    [offset, width],
  );

  // The spring may swing between tabs, never beyond the bar.
  const end = (tabs.length - 1) * tabWidth;
  const highlight = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: Math.min(Math.max(offset.get(), 0), end) }],
  }));

  return (
    <View role="tablist" style={[styles.bar, wrapperStyles]}>
      <Animated.View style={[styles.highlight, activeTabStyle, highlight]} />
      {tabs.map(({ id, name }) => {
        const isActive = id === activeTab.id;
        return (
          <SoundTouchable
            key={id}
            role="tab"
            aria-selected={isActive}
            style={styles.tab}
            onLayout={event => setTabWidth(event.nativeEvent.layout.width)}
            onPress={() => {
              if (!isActive) setActiveTab({ id, name });
            }}
          >
            <Text style={[styles.label, isActive ? activeTextStyles : textStyles]}>{name()}</Text>
          </SoundTouchable>
        );
      })}
    </View>
  );
}

const EDGE = moderateScale(SPACING.xtiny);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    width: '100%',
    padding: EDGE,
    borderRadius: moderateScale(30),
    backgroundColor: '#DFEAFF',
  },
  highlight: { position: 'absolute', top: EDGE, bottom: EDGE, left: EDGE },
  tab: { flex: 1, padding: moderateScale(10) },
  label: { ...textObject('bold', 'small'), color: GREY, textAlign: 'center' },
});

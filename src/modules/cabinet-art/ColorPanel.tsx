import { useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ColorPen } from './ColorPen';
import { useCrayonNames } from './crayonNames';

/** From top to bottom; below them lies the eraser. */
const COLORS = [
  ...['#99633C', '#A6A6A6', '#000000', '#FFFFFF', '#FB9BD8', '#D10F8A', '#803995', '#473190', '#1A397E', '#0069B4'],
  ...['#008CD0', '#00AFA6', '#008843', '#64AF48', '#BCD532', '#F4BA19', '#F79824', '#EF5A27', '#EC161E'],
];
const PENS = [...COLORS, undefined];
const FIRST_PEN = COLORS.length - 1;

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Without a colour for the eraser. */
  setColor: (color?: string) => void;
}

/** The box of crayons at the screen's edge. */
export function ColorPanel({ style, setColor }: Props) {
  const { top, bottom } = useSafeArea();
  const names = useCrayonNames();
  const [active, setActive] = useState(FIRST_PEN);
  const list = useRef<ScrollView>(null);
  // The crayon in use lies near the end.
  useEffect(() => {
    const timer = setTimeout(() => list.current?.scrollToEnd(), 500);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ScrollView
      ref={list}
      style={style}
      contentContainerStyle={{ paddingTop: GAP + top, paddingBottom: GAP + bottom }}
      showsVerticalScrollIndicator={false}
    >
      {PENS.map((color, place) => (
        <AnimatedPen
          key={color ?? 'eraser'}
          color={color}
          name={names[place]}
          isActive={place === active}
          onPress={() => {
            setActive(place);
            setColor(color);
          }}
        />
      ))}
    </ScrollView>
  );
}

interface PenProps {
  color?: string;
  name: string;
  isActive: boolean;
  onPress: () => void;
}

/** The one in use sticks out towards the page. */
function AnimatedPen({ color, name, isActive, onPress }: PenProps) {
  const slide = useSharedValue(1);
  useEffect(() => {
    slide.set(withTiming(isActive ? 0 : 1, { duration: 250, easing: Easing.inOut(Easing.quad) }));
  }, [isActive, slide]);
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateX: slide.get() * SLIDE }] }));

  return (
    <SoundTouchable
      accessibilityLabel={name}
      accessibilityState={{ selected: isActive }}
      style={styles.place}
      onPress={onPress}
    >
      <Animated.View style={[styles.pen, slideStyle]}>
        <ColorPen color={color} />
      </Animated.View>
    </SoundTouchable>
  );
}

const GAP = moderateScale(SPACING.tiny);
const SLIDE = moderateScale(SPACING.regular);

const styles = StyleSheet.create({
  place: { minHeight: 44, paddingVertical: GAP, justifyContent: 'center' },
  pen: { width: moderateScale(120), height: moderateScale(30) },
});

import { useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { type ColorWord, useColorWords } from '#/shared/games/colorWords';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ColorPen } from './ColorPen';

/** From top to bottom. */
const PENS: { name: ColorWord; color?: string }[] = [
  { name: 'brown', color: '#99633C' },
  { name: 'grey', color: '#A6A6A6' },
  { name: 'black', color: '#000000' },
  { name: 'white', color: '#FFFFFF' },
  { name: 'lightPink', color: '#FB9BD8' },
  { name: 'pink', color: '#D10F8A' },
  { name: 'purple', color: '#803995' },
  { name: 'violet', color: '#473190' },
  { name: 'darkBlue', color: '#1A397E' },
  { name: 'blue', color: '#0069B4' },
  { name: 'lightBlue', color: '#008CD0' },
  { name: 'turquoise', color: '#00AFA6' },
  { name: 'darkGreen', color: '#008843' },
  { name: 'green', color: '#64AF48' },
  { name: 'limeGreen', color: '#BCD532' },
  { name: 'yellow', color: '#F4BA19' },
  { name: 'lightOrange', color: '#F79824' },
  { name: 'orange', color: '#EF5A27' },
  { name: 'red', color: '#EC161E' },
  { name: 'eraser' },
];
const FIRST_PEN = PENS.findIndex(({ name }) => name === 'red');

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Called without a colour when the child takes the eraser. */
  setColor: (color?: string) => void;
}

/** The box of crayons at the screen's edge. */
export function ColorPanel({ style, setColor }: Props) {
  const { top, bottom } = useSafeArea();
  const say = useColorWords();
  const [active, setActive] = useState(FIRST_PEN);
  const list = useRef<ScrollView>(null);
  // The red crayon, which is used first, lies near the end.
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
      {PENS.map(({ name, color }, place) => (
        <AnimatedPen
          key={name}
          color={color}
          name={say(name)}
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

/** A crayon or the eraser. The one in use sticks out towards the page. */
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

import { useEffect, useState } from 'react';
import { type ScaledSize, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { appStore } from '#/core/store/appStore';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';

const ITEM_WIDTH = moderateScale(SPACING.big);
const PLACES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
/** Points of a token's way; between them it goes straight. */
const SAMPLES = 100;
/** The last value of the animation. Tokens start one after the other, so the last one needs more time than 1. */
const END = 1.25;

/** Celebrates a right answer, with the problem's own pictures when it names any. */
export function Confetti({ style }: { style?: StyleProp<ViewStyle> }) {
  const [tokens] = useState(() => getTokens(appStore.getState().training.problem?.confettiPattern));
  const animation = useSharedValue(0);
  useEffect(() => {
    animation.set(withTiming(END, { duration: 2500, easing: Easing.linear }));
    return () => cancelAnimation(animation);
  }, [animation]);

  return (
    <View aria-hidden style={[styles.layer, style]}>
      {tokens.length === 0 ? (
        <ConfettiOverlay style={StyleSheet.absoluteFill} />
      ) : (
        PLACES.flatMap(index =>
          (['right', 'left'] as const).map(direction => (
            <ConfettiPart
              key={`${direction}${index}`}
              animation={animation}
              direction={direction}
              index={index}
              context={tokens[index % tokens.length]}
            />
          )),
        )
      )}
    </View>
  );
}

function getTokens(pattern = ''): string[] {
  return pattern ? pattern.split(',').map(token => token.trim()) : [];
}

interface ConfettiPartProps {
  animation: SharedValue<number>;
  /** The edge it starts from. */
  direction: 'left' | 'right';
  index: number;
  context: string;
}

function ConfettiPart({ animation, direction, index, context }: ConfettiPartProps) {
  const window = useWindowDimensions();
  const [{ times, heights, places }] = useState(() => makeFlight(direction, index, window));
  const flight = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(animation.get(), times, places, 'clamp') },
      { translateY: interpolate(animation.get(), times, heights, 'clamp') },
    ],
  }));
  return (
    <Animated.View style={[styles.part, flight]}>
      <Text style={styles.token}>{context}</Text>
    </Animated.View>
  );
}

const between = (from: number, to: number) => from + Math.random() * (to - from);

/** A token rises from below the middle for a third of its way, and then falls out of the screen. */
function makeFlight(direction: 'left' | 'right', index: number, { width, height }: ScaledSize) {
  const base = height * between(0.5, 0.75);
  const span = between(0.75, 1);
  const reach = width * between(0.5, 1.25);
  const lift = between(height - base, height / 2);
  const outside = ITEM_WIDTH * Math.SQRT2;

  const steps = Array.from({ length: SAMPLES }, (_, sample) => sample / (SAMPLES - 1));
  return {
    times: steps.map(step => index / 100 + span * step),
    heights: steps.map(step => base - lift * Math.sin(1.5 * Math.PI * step)),
    places: steps.map(step => (direction === 'left' ? reach * step - outside : width - reach * step + outside)),
  };
}

const styles = StyleSheet.create({
  layer: { zIndex: 20, overflow: 'hidden', pointerEvents: 'none' },
  part: { position: 'absolute', left: 0, top: 0 },
  token: { fontSize: ITEM_WIDTH },
});

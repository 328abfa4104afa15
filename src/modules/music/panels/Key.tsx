import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { Text } from '#/shared/Text';
import { FONTS } from '#/shared/typography';
import type { HeldKeys } from '../useKeys';
import { useUnit } from '../useUnit';
import { Rings, useEffectTime } from './Rings';

interface Props {
  held: HeldKeys;
  /** Its place in the instrument's table. */
  index: number;
  name: string;
  /** In units of the layout, as all sizes here. */
  width: number;
  height: number;
  radius: number;
  /** How much of the key's side is seen below its face. */
  lip?: number;
  /** How small it gets under a finger. */
  pressedScale?: number;
  /** The letter in its disc; drums have none. */
  label?: { text: string; size: number; rim: number; color: string };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A key that sinks under the finger and sends out rings. */
export function Key({
  held,
  index,
  name,
  width,
  height,
  radius,
  lip = 0,
  pressedScale = 0.9,
  label,
  style,
  children,
}: Props) {
  const unit = useUnit();
  const isHeld = useDerivedValue(() => Number(held.get().includes(index)));
  const time = useEffectTime(isHeld);
  const sinking = useAnimatedStyle(() => ({ transform: [{ scale: isHeld.get() ? pressedScale : 1 }] }));
  const darkening = useAnimatedStyle(() => ({ opacity: isHeld.get() ? 0.1 : 0 }));
  const size = { width: width * unit, height: height * unit };

  return (
    <View role="button" aria-label={name} style={[size, style]}>
      <Animated.View style={[size, styles.middle, { paddingBottom: lip * unit }, sinking]}>
        {children}
        {label && <Label {...label} />}
        <Animated.View style={[styles.veil, { borderRadius: radius * unit }, darkening]} />
      </Animated.View>
      <Rings time={time} radius={radius * unit} width={6 * unit} />
    </View>
  );
}

function Label({ text, size, rim, color }: NonNullable<Props['label']>) {
  const unit = useUnit();
  const disc = { width: size * unit, height: size * unit, borderRadius: (size / 2) * unit };
  return (
    <View style={[styles.middle, styles.disc, disc, { borderWidth: rim * unit, borderColor: color }]}>
      <Text style={[styles.letter, { fontFamily: FONTS().black, fontSize: 20 * unit }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: '#FFFFFF' },
  letter: { color: '#4A5A8C', userSelect: 'none' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#000000', pointerEvents: 'none' },
});

/*
 * Shows the bedroom lamp as a switch with a pulsing glow and, at the right moment, a pointing
 * hand. Whether the light is on belongs to the parent, which is told of a press; the lamp itself
 * reads the open pet's sleep to decide on the hand.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { FULL } from '../needs';
import { HelpHand, swing } from '../parts/HelpHand';
import { usePulse } from '../parts/usePulse';
import { PICTURES, SOUNDS } from '../petPack';
import { usePetWords } from '../petWords';
import { useOpenPet } from '../useOpenPet';

interface LampProps {
  isOn: boolean;
  onPress: () => void;
}

/**
 * From the largest to the smallest, so that the brighter circles are drawn over the fainter ones.
 * The opacity is from + by * pulse: the largest has 0.05 at pulse 0 and 0.25 at pulse 1.
 */
const GLOWS = [
  { size: 140, from: 0.05, by: 0.2 },
  { size: 116, from: 0.2, by: 0.3 },
  { size: 90, from: 0.6, by: 0.4 },
];
const LAMP_SOUNDS = { lamp: SOUNDS.lamp };
/**
 * groupName has to match the group under which Lamp registers its sounds.
 */
const CLICK = { groupName: 'tamagotchi:lamp', soundName: 'lamp' };
const TOWARDS_THE_LAMP = swing({ x: 0, y: 0 }, { x: moderateScale(20), y: moderateScale(20) });

/** The lamp that puts the pet to sleep and wakes it. A hand points at the lamp when it's time for either. */
export function Lamp({ isOn, onPress }: LampProps) {
  const say = usePetWords();
  const { bottom } = useSafeArea();
  const { registerSounds } = useComponentSound(LAMP_SOUNDS, { group: CLICK.groupName, volume: 0.8 });
  useEffect(registerSounds, [registerSounds]);
  const pulse = usePulse(1600, isOn);
  // Compared with isOn below: the hand appears when the light is on and the pet isn't rested, or
  // when it is off and the pet is. Without stats the pet counts as not rested.
  const isRested = useOpenPet().stats?.sleep === FULL;

  return (
    <View style={[styles.place, { bottom: bottom + moderateScale(36) }]}>
      {isOn && GLOWS.map(glow => <Glow key={glow.size} {...glow} pulse={pulse} />)}
      <SoundTouchable
        role="switch"
        aria-checked={isOn}
        accessibilityLabel={say('lamp')}
        sound={CLICK}
        onPress={onPress}
      >
        <ZImage source={isOn ? PICTURES['lamp-on'] : PICTURES['lamp-off']} style={styles.lamp} />
      </SoundTouchable>
      {isOn !== isRested && <HelpHand points="bottom-right" path={TOWARDS_THE_LAMP} wait={2000} style={styles.hand} />}
    </View>
  );
}

function Glow({ size, from, by, pulse }: (typeof GLOWS)[number] & { pulse: SharedValue<number> }) {
  const glowing = useAnimatedStyle(() => ({ opacity: from + by * pulse.get() }));
  // The circles share one centre, 29 below the lamp's top and in the middle of its width.
  // Unscaled, size 140 gives top -41 and left -32.
  const diameter = moderateScale(size);
  const place = {
    top: moderateScale(29) - diameter / 2,
    left: LAMP_WIDTH / 2 - diameter / 2,
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
  };
  return <Animated.View pointerEvents="none" style={[styles.glow, place, glowing]} />;
}

const LAMP_WIDTH = moderateScale(76);

const styles = StyleSheet.create({
  place: { position: 'absolute', left: '50%', marginLeft: -moderateScale(162) - LAMP_WIDTH / 2 },
  lamp: { width: LAMP_WIDTH, height: moderateScale(100) },
  glow: { position: 'absolute', backgroundColor: '#FFE86E' },
  hand: { top: -moderateScale(120), left: -moderateScale(120) },
});

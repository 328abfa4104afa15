/*
 * Plays one of four lullabies in a loop, with a note button that starts and stops it. The state
 * song drives it: setting it starts the loop, clearing it stops the loop, and the pulse and the
 * switch follow. The light going out can start a song, but turning it on doesn't stop one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { usePulse } from '../parts/usePulse';
import { PICTURES, SOUNDS } from '../petPack';
import { usePetWords } from '../petWords';

const LULLABIES = ['lullaby-1', 'lullaby-2', 'lullaby-3', 'lullaby-4'] as const;
const SONGS = Object.fromEntries(LULLABIES.map(song => [song, SOUNDS[song]]));
/**
 * The random number is below 1, so the index stays from 0 to 3: 0.74 * 4 = 2.96 picks index 2. The
 * same song can come twice in a row.
 */
const chooseLullaby = () => LULLABIES[Math.floor(Math.random() * LULLABIES.length)];

interface LullabyProps {
  isLightOn: boolean;
}

/** A song begins by itself when the light goes out, and plays until someone stops it. */
export function Lullaby({ isLightOn }: LullabyProps) {
  const say = usePetWords();
  const { right, bottom } = useSafeArea();
  const [song, setSong] = useState<(typeof LULLABIES)[number]>();
  const { registerSounds, loopSound, stopSound } = useComponentSound(SONGS, { volume: 0.8 });
  const pulse = usePulse(1600, song !== undefined);

  useEffect(registerSounds, [registerSounds]);
  useEffect(() => {
    // A song that already plays is kept. After a stop in the dark it stays quiet, as this effect
    // runs again when isLightOn changes, not when song does.
    if (!isLightOn) setSong(current => current ?? chooseLullaby());
  }, [isLightOn]);
  useEffect(() => {
    if (!song) return;
    loopSound(song);
    // Stops the song that this effect started, both when song changes and on unmount.
    return () => stopSound(song);
  }, [song, loopSound, stopSound]);

  const place = { right: right + moderateScale(SPACING.large), bottom: bottom + moderateScale(SPACING.large) };
  return (
    <SoundTouchable
      role="switch"
      aria-checked={song !== undefined}
      accessibilityLabel={say('lullaby')}
      style={[styles.place, place]}
      onPress={() => setSong(song ? undefined : chooseLullaby())}
    >
      {[34, 48, 62].map(size => (
        <Halo key={size} size={size} strength={isLightOn ? 0.2 : 0.1} pulse={pulse} />
      ))}
      <ZImage source={PICTURES[isLightOn ? 'lullaby-light' : 'lullaby-dark']} style={styles.note} />
    </SoundTouchable>
  );
}

function Halo({ size, strength, pulse }: { size: number; strength: number; pulse: SharedValue<number> }) {
  // The halo is strongest at pulse 0 and gone at 1: with the light on, pulse 0.5 gives 0.2 * 0.5 =
  // 0.1.
  const breathing = useAnimatedStyle(() => ({ opacity: strength * (1 - pulse.get()) }));
  const diameter = moderateScale(size);
  const place = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return <Animated.View pointerEvents="none" style={[styles.halo, place, breathing]} />;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  halo: { position: 'absolute', backgroundColor: 'white' },
  note: { width: moderateScale(38), height: moderateScale(38) },
});

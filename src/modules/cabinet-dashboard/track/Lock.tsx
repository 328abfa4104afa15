import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

/**
 * What is still to come looks pale, with a lock in the corner where the tick will be. A card that opens before the
 * child's eyes loses both gracefully.
 */
export function Lock({ isLocked }: { isLocked: boolean }) {
  const [wasLocked, setWasLocked] = useState(isLocked);
  if (isLocked && !wasLocked) setWasLocked(true);
  if (!isLocked && !wasLocked) return null;

  // Most cards never open while they are looked at: they are drawn as cheaply as can be.
  const Part = isLocked ? View : Animated.View;
  return (
    <>
      <Part style={[styles.veil, !isLocked && styles.fading]} />
      <Part style={[styles.corner, !isLocked && styles.shrinking]}>
        <ZImage source={require('../images/lock-54@opt.png')} style={styles.lock} />
      </Part>
    </>
  );
}

const UNLOCKING = { animationDuration: 200, animationFillMode: 'forwards' } as const;

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255, 255, 255, 0.65)' },
  corner: { position: 'absolute', right: roomScale(10), bottom: roomScale(8) },
  lock: { width: roomScale(42), height: roomScale(42) },
  fading: { ...UNLOCKING, animationName: { from: { opacity: 1 }, to: { opacity: 0 } } },
  shrinking: {
    ...UNLOCKING,
    animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 0 }] } },
  },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

/**
 * Makes a locked card pale, with a lock in the corner where its tick will be. When the card opens, the veil fades and
 * the lock shrinks.
 */
export function Lock({ isLocked }: { isLocked: boolean }) {
  const [wasLocked, setWasLocked] = useState(isLocked);
  if (isLocked && !wasLocked) setWasLocked(true);
  if (!isLocked && !wasLocked) return null;

  // A plain view costs less than an animated one, and most cards don't open while they are on the screen.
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

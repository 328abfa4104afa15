/*
 * Draws the backdrops that lie behind the instruments, each a layer that fills its parent and cuts
 * off what sticks out. The piano's and the guitar's move through shared values of Reanimated,
 * which change the style without rendering the component again; the pipe's is a still picture.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useEndlessTurn } from '#/shared/hooks/useEndlessTurn';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { PICTURES } from './musicPack';
import { useUnit } from './useUnit';

/**
 * Not scaled by the unit. The drift and the size of a tile both use it and must agree, or the
 * picture would jump when the drift starts over.
 */
const TILE = 200;

/** Notes that drift by without end: after one tile the picture is the same again. */
export function PianoBackground() {
  const { width, height } = useWindowDimensions();
  const drift = useEndlessTurn(5000);
  const drifting = useAnimatedStyle(() => ({ transform: [{ translateX: -TILE * drift.get() }] }));

  // One column more than the window needs, to fill the gap that opens on the right as the tiles
  // move left. A window of 900 by 400 gets 5 + 1 columns and 2 rows, so 12 tiles. The container is
  // exactly that many columns wide, which makes the tiles wrap into rows.
  const columns = Math.ceil(width / TILE) + 1;
  const count = columns * Math.ceil(height / TILE);
  return (
    <View style={[styles.layer, { backgroundColor: '#9BD6FF' }]}>
      <Animated.View style={[styles.tiles, { width: columns * TILE }, drifting]}>
        {Array.from({ length: count }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all tiles are the same
          <ZImage key={place} source={PICTURES['piano-tile']} style={styles.tile} />
        ))}
      </Animated.View>
    </View>
  );
}

export function PipeBackground() {
  return (
    <ZImageBackground
      source={PICTURES['pipe-bg']}
      resizeMode="cover"
      style={[styles.layer, { backgroundColor: '#ABEFFB' }]}
    />
  );
}

/** A stage with two spotlights that sway. */
export function GuitarBackground() {
  const unit = useUnit();
  const sway = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end, and true runs every second turn backwards, so the value swings
    // between 0 and 1 without a jump.
    sway.set(withRepeat(withTiming(1, { duration: 2500 }), -1, true));
    return () => cancelAnimation(sway);
  }, [sway]);
  return (
    <View style={[styles.layer, { backgroundColor: '#9C4050' }]}>
      <Spotlight sway={sway} angle={45} style={{ left: '25%', top: -92 * unit }} />
      <Spotlight sway={sway} angle={-35} style={{ left: '50%', top: -40 * unit }} />
      <ZImage source={PICTURES.stage} style={[styles.stage, { width: 452 * unit, height: 324 * unit }]} />
    </View>
  );
}

/**
 * Both spotlights get the same shared value, which keeps them in step.
 */
interface SpotlightProps {
  sway: SharedValue<number>;
  /** How far it turns; below 0 it hangs on its right corner and shines the other way. */
  angle: number;
  style: { left: `${number}%`; top: number };
}

function Spotlight({ sway, angle, style }: SpotlightProps) {
  const unit = useUnit();
  const isMirrored = angle < 0;
  // At a sway of 0.5, an angle of 45 gives 22.5 degrees and one of -35 gives -17.5.
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle * sway.get()}deg` }] }));
  const size = { width: 272 * unit, height: 326 * unit };
  return (
    <Animated.View
      style={[styles.spotlight, style, { transformOrigin: isMirrored ? 'top right' : 'top left' }, turning]}
    >
      <ZImage source={PICTURES.spotlight} style={[size, isMirrored && styles.mirrored]} />
    </Animated.View>
  );
}

/**
 * The mirroring is a transform of the picture, not of the view around it, where the turning sets
 * the transform and one would replace the other.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: TILE, height: TILE },
  spotlight: { position: 'absolute' },
  mirrored: { transform: [{ scaleX: -1 }] },
  stage: { position: 'absolute', left: '25%', bottom: 0 },
});

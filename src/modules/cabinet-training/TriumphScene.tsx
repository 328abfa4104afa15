import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

interface SceneProps {
  /** Stands on the meadow, beside the words or below them; gets the height that it may take. */
  renderFigure: (height: number) => ReactNode;
  /** When confetti flies and when light comes up behind the figure, in milliseconds; without a time neither does. */
  confettiAt?: number;
  lightAt?: number;
  children: ReactNode;
}

/** The sunny meadow where a finished level, quiz or quest is celebrated. */
export function TriumphScene({ renderFigure, confettiAt, lightAt, children }: SceneProps) {
  const { width, height } = useWindowDimensions();
  const { left, right, bottom } = useSafeArea();
  const isWide = width > height;
  const insets = { paddingLeft: left, paddingRight: right };
  return (
    <View style={styles.screen}>
      <Cloud width={120} style={styles.nearCloud} />
      <Cloud width={78} style={styles.farCloud} />
      {lightAt !== undefined && (
        <View style={[styles.sky, isWide && styles.row, insets]}>
          <View style={styles.words} />
          <View style={[styles.figure, styles.middle]}>
            <Light size={isWide ? Math.min(height * 1.1, width * 0.52) : width} delay={lightAt} />
          </View>
        </View>
      )}
      <ZImage
        source={require('./images/triumph/ground@opt.png')}
        style={[styles.ground, isWide ? { width, height: width / GROUND_SHAPE } : styles.highGround]}
      />
      <View style={[styles.content, isWide && styles.row, insets]}>
        <View style={styles.words}>{children}</View>
        <View aria-hidden style={[styles.figure, { paddingBottom: height * 0.06 + bottom }]}>
          {renderFigure(isWide ? Math.min(height * 0.78, width * 0.42) : Math.min(height * 0.4, width * 0.8))}
        </View>
      </View>
      {confettiAt !== undefined && <ConfettiOverlay delay={confettiAt} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

function Cloud({ width, style }: { width: number; style: ViewStyle }) {
  const size = { width: moderateScale(width), height: moderateScale(width / CLOUD_SHAPE) };
  return (
    <Animated.View style={[styles.cloud, style]}>
      <ZImage source={require('./images/triumph/cloud@opt.png')} style={size} />
    </Animated.View>
  );
}

/** Golden light that comes up behind what was won, and turns slowly. */
export function Light({ size, delay }: { size: number; delay: number }) {
  return (
    <Animated.View style={[styles.light, { width: size, height: size, animationDelay: delay }]}>
      <Animated.View style={styles.turning}>
        <ZImage source={require('./images/light-234@opt.png')} style={styles.picture} />
      </Animated.View>
    </Animated.View>
  );
}

const drifting = (duration: number) => ({
  animationName: { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: moderateScale(36) }] } },
  animationDuration: duration,
  animationDirection: 'alternate' as const,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: 'ease-in-out' as const,
});

export const SKY = '#C6ECFF';
const GROUND_SHAPE = 640 / 120;
const CLOUD_SHAPE = 120 / 66;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: SKY },
  cloud: { position: 'absolute' },
  nearCloud: { top: '5%', right: '5%', ...drifting(14_000) },
  farCloud: { top: '4%', left: '43%', ...drifting(19_000) },
  ground: { position: 'absolute', bottom: 0 },
  highGround: { left: '-60%', width: '220%', height: moderateScale(130) },
  sky: StyleSheet.absoluteFill,
  content: { flex: 1 },
  row: { flexDirection: 'row' },
  words: { flex: 1.2, alignItems: 'center', justifyContent: 'center', padding: moderateScale(SPACING.small) },
  figure: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  middle: { justifyContent: 'center' },
  light: {
    position: 'absolute',
    animationName: {
      from: { opacity: 0, transform: [{ scale: 0.34 }] },
      to: { opacity: 1, transform: [{ scale: 1 }] },
    },
    animationDuration: 600,
    animationFillMode: 'both',
  },
  turning: {
    width: '100%',
    height: '100%',
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 20_000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
  picture: { width: '100%', height: '100%' },
});

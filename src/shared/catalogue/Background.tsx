/*
 * Draws backdrops that fill their parent and let touches through. The id decides which: none
 * without an id, a seasonal one for the logic topic while its experiment is on, and otherwise
 * three turning copies of the topic's picture. The turning is declared in the styles, while the
 * snowfall maps a shared value to an offset.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useExperiment } from '#/core/store/selectors';
import { OWN_LAYER } from '#/platform/ownLayer';
import { useEndlessTurn } from '#/shared/hooks/useEndlessTurn';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage, ZImage } from '#/shared/ZImage';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { TOPIC_VIEWS } from './topicViews';

/** The backdrop of a topic, by its id or by the name of a look. */
export function Background({ activeTopicId }: { activeTopicId?: number | string }) {
  // Both hooks stand before the early return, because React needs the same hooks in each render.
  const isNewYear = useExperiment('newYearSale2023');
  const isHalloween = useExperiment('halloweenSale');
  if (!activeTopicId) return null;
  // `Number` makes an id match whether it comes as a number or as text. The name of a look becomes
  // NaN, which equals nothing, so it goes on to `TurningPictures`.
  const isLogic = Number(activeTopicId) === LOGIC_TOPIC_ID;
  // Asked before Halloween, so New Year wins if both experiments are on.
  if (isLogic && isNewYear) return <NewYearSnowfallBackground withChristmasTree />;
  if (isLogic && isHalloween) {
    return (
      <ZImage
        source={require('./images/halloween-dashboard-bg@opt.png')}
        resizeMode="cover"
        style={[styles.ground, styles.halloween]}
      />
    );
  }
  return <TurningPictures look={String(activeTopicId)} />;
}

function TurningPictures({ look }: { look: string }) {
  // A look without an entry gets the view of the logic topic.
  const { backgroundColor, backgroundImage } = TOPIC_VIEWS[look] ?? TOPIC_VIEWS[LOGIC_TOPIC_ID];
  return (
    <View style={[styles.ground, { backgroundColor }]}>
      <AnimatedZImage source={backgroundImage} style={[styles.picture, styles.left]} />
      <AnimatedZImage source={backgroundImage} style={[styles.picture, styles.right]} />
      <AnimatedZImage source={backgroundImage} style={[styles.picture, styles.top]} />
    </View>
  );
}

const SNOW_HEIGHT = moderateScale(640);
const SNOWFALL = 30_000;

interface SnowfallProps {
  withChristmasTree?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Snow falls without end: two equal pictures, one above the other, slide down by one of them. */
export function NewYearSnowfallBackground({ withChristmasTree = false, style }: SnowfallProps) {
  const fall = useEndlessTurn(SNOWFALL);
  const { width } = useWindowDimensions();
  // Unscaled, the strip stands at -640 for 0, at -320 for 0.5 and at 0 for 1. At 1 the upper
  // picture is just where the lower one was at 0, so the jump back can't be seen.
  const snow = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(fall.get(), [0, 1], [-SNOW_HEIGHT, 0]) }],
  }));
  // The height has to equal the distance of the slide, or the snow would jump at each new round.
  const picture = { width, height: SNOW_HEIGHT };
  return (
    <View style={[styles.ground, styles.newYear, style]}>
      {withChristmasTree && (
        <ZImage source={require('./images/ny_bg_top@opt.png')} resizeMode="cover" style={styles.tree} />
      )}
      <Animated.View style={[styles.snow, snow]}>
        <ZImage source={require('./images/bg-snowfall@opt.png')} style={picture} />
        <ZImage source={require('./images/bg-snowfall@opt.png')} style={picture} />
      </Animated.View>
    </View>
  );
}

const PICTURE = moderateScale(174);

/** An endless turn, which runs without any script and doesn't paint the pictures anew. */
const turning = (from: number, to: number) => ({
  animationName: { from: { transform: [{ rotate: `${from}deg` }] }, to: { transform: [{ rotate: `${to}deg` }] } },
  animationDuration: 50_000,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: 'linear' as const,
});

/**
 * The angles of each turn lie 360 degrees apart, so a round ends as it began: 190 to -170 runs
 * anticlockwise, -100 to 260 clockwise. `overflow: 'hidden'` on the ground cuts off what the
 * negative offsets push over the edge.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  halloween: { width: '100%', height: '100%', backgroundColor: '#6C45DB' },
  newYear: { backgroundColor: '#2C854F' },
  picture: { position: 'absolute', width: PICTURE, height: PICTURE },
  left: { ...turning(190, -170), bottom: moderateScale(30), left: moderateScale(-90) },
  right: { ...turning(190, -170), bottom: moderateScale(-24), right: moderateScale(-66) },
  top: { ...turning(-100, 260), top: moderateScale(-42), left: '50%' },
  tree: { width: '100%', height: moderateScale(108) },
  snow: { ...OWN_LAYER, position: 'absolute', top: 0, left: 0 },
});

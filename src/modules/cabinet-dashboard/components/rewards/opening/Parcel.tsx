/*
 * Draws the present as a shadow, a box and a lid, moved by two shared values that it only reads.
 * The entrance drops all three in together. The opening first deforms box and lid as one through
 * their common parent, then drives them apart and fades them. The range from 0 to 1 serves both
 * the waiting hop and the start of the real opening.
 */
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { OWN_LAYER } from '#/platform/ownLayer';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';

interface Props {
  entrance: SharedValue<number>;
  opening: SharedValue<number>;
  isYellow: boolean;
}

/** The present: squashed and stretched it jumps; then its lid flies up and the box falls away. */
export function Parcel({ entrance, opening, isYellow }: Props) {
  // At an entrance of 2.5 the present is half visible and still half of `DROP` above its place.
  const drop = useAnimatedStyle(() => ({
    opacity: interpolate(entrance.get(), [2, 3], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: interpolate(entrance.get(), [2, 3], [DROP, 0], Extrapolation.CLAMP) }],
  }));
  // The shift stands before the scales, so the leap isn't scaled with them. Each ratio is a wanted
  // size over the resting size of 248 by 228: at 1 the present is about 1.21 times as wide and
  // 0.81 times as high, at 2 it is 0.75 times as wide and 1.04 times as high. The leap starts only
  // above 1, so the waiting hop never lifts it.
  const shape = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(opening.get(), [1, 2], [0, LEAP], Extrapolation.CLAMP) },
      { scaleX: interpolate(opening.get(), [0, 1, 2], [1, 300 / 248, 186 / 248], Extrapolation.CLAMP) },
      { scaleY: interpolate(opening.get(), [0, 1, 2], [1, 184 / 228, 238 / 228], Extrapolation.CLAMP) },
    ],
  }));
  // Between 2 and 3 the lid rises while fully opaque; it fades only on the last stretch to 4. The
  // box keeps the same ranges, so both vanish together.
  const lid = useAnimatedStyle(() => ({
    opacity: interpolate(opening.get(), [3, 4], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateY: interpolate(opening.get(), [2, 3, 4], LID_FLIGHT, Extrapolation.CLAMP) }],
  }));
  const box = useAnimatedStyle(() => ({
    opacity: interpolate(opening.get(), [3, 4], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateY: interpolate(opening.get(), [2, 3, 4], BOX_FALL, Extrapolation.CLAMP) }],
  }));
  // The shadow lies outside the deformed parent and so stays on the ground. It narrows to about
  // 0.66 of its width as the present leaves the ground.
  const shadow = useAnimatedStyle(() => ({
    opacity: interpolate(opening.get(), [3, 4], [1, 0], Extrapolation.CLAMP),
    transform: [{ scaleX: interpolate(opening.get(), [1, 2], [1, 180 / 272], Extrapolation.CLAMP) }],
  }));

  const lidPicture = isYellow
    ? require('../../../images/sticker/present-up-yellow@opt.png')
    : require('../../../images/sticker/present-up@opt.png');
  const boxPicture = isYellow
    ? require('../../../images/sticker/present-down-yellow@opt.png')
    : require('../../../images/sticker/present-down@opt.png');
  return (
    <Animated.View style={[styles.present, drop]}>
      <AnimatedZImage
        source={require('../../../images/sticker/present-shadow@opt.png')}
        style={[styles.shadow, shadow]}
      />
      <Animated.View style={[styles.whole, shape]}>
        <AnimatedZImage source={boxPicture} style={[styles.box, box]} />
        <AnimatedZImage source={lidPicture} style={[styles.lid, lid]} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Negative offsets point upwards. These constants may stand below the component because they are
 * read only when it renders.
 */
const DROP = moderateScale(-55);
const LEAP = moderateScale(-27);
const LID_FLIGHT = [0, moderateScale(-30), moderateScale(-50)];
const BOX_FALL = [0, moderateScale(60), moderateScale(90)];

/**
 * With its origin at the bottom, `whole` is squashed towards the ground instead of towards its
 * middle.
 */
const styles = StyleSheet.create({
  present: {
    ...OWN_LAYER,
    position: 'absolute',
    alignItems: 'center',
    width: moderateScale(248),
    height: moderateScale(228),
  },
  whole: { ...OWN_LAYER, width: '100%', height: '100%', alignItems: 'center', transformOrigin: 'bottom' },
  lid: { ...OWN_LAYER, position: 'absolute', top: 0, width: moderateScale(248), height: moderateScale(90) },
  box: { ...OWN_LAYER, position: 'absolute', bottom: 0, width: moderateScale(238), height: moderateScale(138) },
  shadow: {
    ...OWN_LAYER,
    position: 'absolute',
    bottom: moderateScale(-15),
    width: moderateScale(272),
    height: moderateScale(30),
  },
});

import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Defs, Pattern, Rect, Svg, Image as SvgImage } from 'react-native-svg';
import { useAppSelector } from '#/core/store/appStore';
import { OWN_LAYER } from '#/platform/ownLayer';
import { getSource } from '#/shared/getSource';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import type { BackgroundItem } from '../wardrobe/types';

const USUAL = 2;

/** The background behind the figure: a picture, or a pattern that moves sideways. */
export function Backdrop() {
  const id = useAppSelector(({ dressUp }) => dressUp.skin.background);
  const background = DRESS_UP_ITEMS.background[id] ?? DRESS_UP_ITEMS.background[USUAL];
  return (
    <View style={[StyleSheet.absoluteFill, styles.clip, { backgroundColor: background.backgroundColor }]}>
      {background.animated ? (
        <WanderingPattern key={id} background={background} />
      ) : (
        <ZImage source={background.image} style={styles.whole} />
      )}
    </View>
  );
}

/** Milliseconds in which the pattern wanders through the whole screen. */
const CROSSING = 50_000;

/** A pattern that moves by the width of one tile, again and again, so that nobody sees where it starts anew. */
function WanderingPattern({ background: { image, imageStyle } }: { background: BackgroundItem }) {
  const window = useWindowDimensions();
  const width = Math.round(moderateScale(imageStyle.width));
  const height = Math.round(moderateScale(imageStyle.height));
  const isStill = useReducedMotion();
  // A style's animation needs no script, as the pattern moves for as long as the child plays.
  const wandering = {
    animationName: { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: -width }] } },
    animationDuration: (CROSSING * width) / window.width,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as const;

  return (
    <Animated.View style={[{ width: window.width + width, height: window.height }, OWN_LAYER, !isStill && wandering]}>
      <Svg width="100%" height="100%">
        <Defs>
          <Pattern id="tile" width={width} height={height} patternUnits="userSpaceOnUse">
            <SvgImage href={getSource(image) as ImageSourcePropType} width={width} height={height} />
          </Pattern>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#tile)" />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
});

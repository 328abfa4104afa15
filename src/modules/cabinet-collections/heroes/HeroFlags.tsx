/*
 * Turns the strip's scroll offset into a row of flags, one for each hero that has its own look.
 * The offset first becomes a fractional hero index, and each flag then works out its own height
 * from its distance to that index. This happens in Reanimated's shared values, so scrolling moves
 * the flags without a React render. A tap only reports the hero to the caller; the flag comes down
 * when the strip itself has moved.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import type { Collection } from '#/core/collections/Collection';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { COLLECTION_CONFIG } from './collectionConfig';
import { getPanelStarts } from './stripItems';

interface Props {
  heroes: readonly Collection[];
  /** How far the strip has moved. */
  scrollX: SharedValue<number>;
  onPress: (collection: Collection) => void;
}

const WIDTH = moderateScale(54);
const HEIGHT = moderateScale(66);
const GAP = moderateScale(2);
const CLOSE_BUTTON = moderateScale(66);

/** A flag for each hero along the upper edge; that of the hero in view hangs lower. */
export function HeroFlags({ heroes, scrollX, onPress }: Props) {
  // Covers all heroes, also those without a flag, so that a hero's index here is the same as in
  // the map below.
  const starts = getPanelStarts(heroes);
  const places = starts.map((_, index) => index);
  // The position in heroes: with panels beginning at 0 and 1000, an offset of 250 gives 0.25.
  // Interpolation needs at least two points, hence the fixed 0 for a single hero or none.
  const position = useDerivedValue(() =>
    starts.length < 2 ? 0 : interpolate(scrollX.get(), starts, places, Extrapolation.CLAMP),
  );
  const flags = heroes.filter(({ id }) => COLLECTION_CONFIG[id]).length;
  const room = useWindowDimensions().width - 2 * CLOSE_BUTTON;
  // Flags shrink to fit but never grow. Ten flags of 54 + 2 * 2 = 58 need 580; with room for 464
  // the scale is 0.8.
  const scale = Math.min(1, room / (flags * (WIDTH + 2 * GAP)));

  return (
    <View style={styles.row}>
      {heroes.map((hero, index) => {
        const look = COLLECTION_CONFIG[hero.id];
        return (
          look && (
            <SoundTouchable
              key={hero.id}
              accessibilityLabel={hero.name}
              style={styles.place}
              onPress={() => onPress(hero)}
            >
              <HeroFlag picture={look.flag} index={index} position={position} scale={scale} />
            </SoundTouchable>
          )
        );
      })}
    </View>
  );
}

interface HeroFlagProps {
  picture: number;
  index: number;
  position: SharedValue<number>;
  scale: number;
}

function HeroFlag({ picture, index, position, scale }: HeroFlagProps) {
  const raised = moderateScale(-SPACING.small);
  // Between two heroes the flags trade places in the second half of the way. At position 0.75,
  // flag 0 is halfway up and flag 1 halfway down; up to 0.5 flag 0 stays fully down.
  const around = [index - 1, index - 0.5, index, index + 0.5, index + 1];
  const hang = useAnimatedStyle(() => ({
    transform: [{ translateY: raised * interpolate(position.get(), around, [1, 1, 0, 0, 1], Extrapolation.CLAMP) }],
  }));
  const size = { width: WIDTH * scale, height: HEIGHT * scale };
  const shadow = { width: moderateScale(60) * scale, height: moderateScale(74) * scale };
  return (
    <Animated.View style={[styles.flag, size, hang]}>
      <ZImage source={require('../images/flag-shadow@opt.png')} style={[styles.shadow, shadow]} />
      <ZImage source={picture} style={size} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, alignSelf: 'center', flexDirection: 'row' },
  // On a small phone a flag is just as wide as a fingertip. `overflow` cuts off what `FingerReach` would add to its
  // touch area, which would cover its neighbour. The padding is room for the shadow.
  place: { overflow: 'hidden', paddingBottom: moderateScale(8) },
  flag: { marginHorizontal: GAP },
  shadow: { position: 'absolute', left: moderateScale(-3) },
});

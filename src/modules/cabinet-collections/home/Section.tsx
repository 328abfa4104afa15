/*
 * Draws one round button from what the caller hands in: the name serves as both the visible label
 * and the accessibility label, and a press goes straight to `onPress`. The ring is rendered before
 * the circle, so it lies behind it and shows only where it has grown past the edge. No state is
 * kept here, so the ring disappears once the caller passes `isNew` as false.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import type { TextKey } from '#/translations/Translations';

interface Props {
  name: TextKey;
  picture: ImageRequireSource;
  color: string;
  /**
   * Given before scaling, and negative to go left: -30 becomes `moderateScale(-30)`. It's applied
   * as a transform, so the neighbours in the row keep their places.
   */
  shift: number;
  /** The child hasn't opened the section yet. A pulsing ring draws attention to it. */
  isNew: boolean;
  onPress: () => void;
}

/** The round button of a section on the collections' first page. */
export function Section({ name, picture, color, shift, isNew, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <SoundTouchable
      accessibilityLabel={t(name)}
      style={({ pressed }) => [
        styles.section,
        { transform: [{ translateX: moderateScale(shift) }, { scale: pressed ? 0.96 : 1 }] },
      ]}
      onPress={onPress}
    >
      {isNew && <Animated.View style={[styles.ring, styles.pulse]} />}
      <View style={[styles.circle, { backgroundColor: color }]}>
        <ZImage source={picture} style={styles.picture} />
      </View>
      <View style={styles.label}>
        <Text style={styles.name}>{t(name)}</Text>
      </View>
    </SoundTouchable>
  );
}

/**
 * The touchable, the circle and the ring share this size, and half of it as radius makes the last
 * two round. At scale 1 the ring is therefore hidden exactly; at 1.2 it reaches a tenth of the
 * size beyond each side, which is 15.6 of the 156 units.
 */
const SIZE = moderateScale(156);

const styles = StyleSheet.create({
  section: {
    width: SIZE,
    height: SIZE,
    marginHorizontal: moderateScale(SPACING.regular),
    marginVertical: moderateScale(SPACING.tiny),
    alignItems: 'center',
  },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: moderateScale(6),
    borderColor: 'white',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  label: {
    position: 'absolute',
    bottom: moderateScale(-6),
    height: moderateScale(30),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(15),
    backgroundColor: 'white',
  },
  name: { ...textObject('bold', 'small', 'header'), color: TEXT },
  ring: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: 'rgb(1, 180, 219)',
  },
  // Grows out from behind the circle and fades, again and again.
  pulse: {
    opacity: 0,
    animationName: { from: { opacity: 1, transform: [{ scale: 1 }] }, to: { opacity: 0, transform: [{ scale: 1.2 }] } },
    animationDelay: 1000,
    animationDuration: 2000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});

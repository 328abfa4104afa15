/*
 * Lays an optional border over a picture; both fill a box whose size comes from `style`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toPixels } from '#/core/training/PreloadService';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

interface Props {
  avatar: string;
  /**
   * Null, undefined and an empty string all mean that the picture stands alone.
   */
  border?: string | null;
  /** How much larger than the avatar its border is drawn. */
  borderScale?: number;
  style?: StyleProp<ViewStyle>;
}

const HEIGHT = 100;

/** A child's round picture, with its border over it. */
export function AvatarPicture({ avatar, border, borderScale = 1.375, style }: Props) {
  // In a box 80 wide the default scale draws the border 80 × 1.375 = 110 wide, 15 over on either
  // side. A transform doesn't change the layout, so neighbours don't move.
  return (
    <View style={style}>
      <ZImage source={toPixels(avatar, HEIGHT)} style={[styles.picture, styles.ground]} />
      {border ? (
        <ZImage
          source={toPixels(border, HEIGHT)}
          style={[styles.picture, styles.border, { transform: [{ scale: borderScale }] }]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', borderRadius: moderateScale(50) },
  ground: { backgroundColor: 'rgba(255,255,255,0.3)' },
  border: { position: 'absolute', zIndex: 5 },
});

import { type ImageStyle, StyleSheet } from 'react-native';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import { useWorn } from './useWorn';

interface Props {
  entity: 'hat' | 'glasses' | 'bag' | 'scarf' | 'pants' | 'shoes';
  /** For the other foot. */
  isMirrored?: boolean;
  style?: ImageStyle;
}

/** A worn thing that is one picture, in the middle of the part that carries it. */
export function WornPicture({ entity, isMirrored = false, style }: Props) {
  const id = useWorn(entity);
  const item = DRESS_UP_ITEMS[entity][id ?? 0];
  if (!item) return null;
  const { width, height } = item.imageStyle;
  const size = { width: moderateScale(width), height: moderateScale(height) };
  return (
    <ZImage
      testID={`${entity}-${id}`}
      source={item.image}
      style={[styles.worn, style, size, item.style, isMirrored && styles.mirrored]}
    />
  );
}

const styles = StyleSheet.create({
  worn: { position: 'absolute', zIndex: 1 },
  mirrored: { transform: [{ scaleX: -1 }] },
});

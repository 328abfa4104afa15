/*
 * Draws one hero's panel as layers, where later children cover earlier ones: the background, then
 * the tail of the preceding panel, then the hero's picture and at last the name. Colours, pictures
 * and picture size come from getHeroLook by collection id, while the name comes from the
 * collection itself.
 */
import { StyleSheet, View } from 'react-native';
import type { Collection } from '#/core/collections/Collection';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { getHeroLook } from './collectionConfig';

interface Props {
  collection: Collection;
  /**
   * Left out when no tail is to be drawn. Only its id is used, to look up the tail that runs over
   * this panel's left edge.
   */
  previous?: Collection;
}

/** The part of the strip that belongs to a hero: its background, its picture and its name. */
export function CollectionPanel({ collection, previous }: Props) {
  const { bg, bgColor, image, capsule } = getHeroLook(collection.id);
  // The look gives unscaled sizes, so both sides go through roomScale like the fixed measures in
  // the styles.
  const size = { width: roomScale(image.width), height: roomScale(image.height) };
  return (
    <View style={[styles.panel, { backgroundColor: bgColor }]}>
      <ZImage source={bg} resizeMode="cover" style={styles.ground} />
      {previous && <ZImage source={getHeroLook(previous.id).tail} resizeMode="stretch" style={styles.tail} />}
      <ZImage source={image.source} resizeMode="contain" style={[styles.hero, size]} />
      <View style={[styles.capsule, { backgroundColor: capsule.borderColor }]}>
        <View style={[styles.plate, { backgroundColor: capsule.bgColor }]}>
          <Text style={styles.name}>{collection.name}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The capsule's padding of 4 lets its own colour show around the plate, which makes the border.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  tail: { position: 'absolute', left: -1, height: '100%', aspectRatio: 1 / 6 },
  hero: { position: 'absolute', left: 0, bottom: 0 },
  capsule: {
    position: 'absolute',
    left: roomScale(60),
    bottom: roomScale(SPACING.small),
    width: roomScale(192),
    minHeight: roomScale(42),
    padding: roomScale(4),
    borderRadius: roomScale(24),
  },
  plate: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: roomScale(SPACING.tiny),
    borderRadius: roomScale(24),
  },
  name: { ...textObject('bold', 'regular', 'header'), color: 'white', textAlign: 'center' },
});

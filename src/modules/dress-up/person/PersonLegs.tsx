/*
 * Draws the bare legs, the trousers over them, and then two feet with their shoes. Feet and
 * trousers share a `zIndex`, so the later feet cover the trouser ends. The left foot and its shoe
 * are flipped one by one, as their common box is not.
 */
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '#/shared/scaling';
import { renderFoot, renderLegs } from '../wardrobe/bodyShapes';
import { BodyPart } from './BodyPart';
import { WornPicture } from './WornPicture';

export function PersonLegs() {
  return (
    <View style={styles.legs}>
      <BodyPart render={renderLegs} style={styles.whole} />
      <WornPicture entity="pants" />
      <View style={[styles.foot, styles.left]}>
        <BodyPart render={renderFoot} style={styles.mirrored} />
        <WornPicture entity="shoes" isMirrored />
      </View>
      <View style={[styles.foot, styles.right]}>
        <BodyPart render={renderFoot} style={styles.whole} />
        <WornPicture entity="shoes" />
      </View>
    </View>
  );
}

/**
 * The right foot spans 34 to 74 in a box 56 wide that begins at 72, so its middle is 126; the left
 * one's is 74. `findWorn` relies on both.
 */
const FOOT_SIDE = moderateScale(34);

const styles = StyleSheet.create({
  legs: {
    width: moderateScale(56),
    height: moderateScale(68),
    alignItems: 'center',
    zIndex: 1,
  },
  foot: {
    position: 'absolute',
    bottom: -1,
    width: moderateScale(40),
    height: moderateScale(18),
    alignItems: 'center',
    zIndex: 1,
  },
  left: { right: FOOT_SIDE },
  right: { left: FOOT_SIDE },
  whole: { position: 'absolute', width: '100%', height: '100%' },
  mirrored: { position: 'absolute', width: '100%', height: '100%', transform: [{ scaleX: -1 }] },
});

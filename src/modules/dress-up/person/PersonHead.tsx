/*
 * Stacks the layers of the head and passes the face's handle and moving style through to
 * `PersonFace`. Hair and beard are each drawn in a colour of their own from the skin.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { renderHair, renderHead } from '../wardrobe/bodyShapes';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import { BodyPart } from './BodyPart';
import { type FaceHandle, PersonFace } from './PersonFace';
import { PersonHair } from './PersonHair';
import { useWorn } from './useWorn';
import { WornPicture } from './WornPicture';
import { WornShape } from './WornShape';

interface Props {
  faceRef: Ref<FaceHandle>;
  faceStyle: AnimatedStyle<ViewStyle>;
}

/** Everybody has a cap of hair; hairstyles, face, hat and beard come over it. */
export function PersonHead({ faceRef, faceStyle }: Props) {
  // The face has `zIndex` 2, so hat and beard need `styles.above` to reach the same level, where
  // coming later puts them on top. With the default 1 of `WornPicture` the hat would slip under
  // the face.
  return (
    <View style={styles.head}>
      <BodyPart render={renderHair} color="hairColor" style={styles.shape} />
      <BodyPart render={renderHead} style={styles.shape} />
      <PersonHair layer="front" />
      <PersonFace ref={faceRef} style={faceStyle} />
      <WornPicture entity="hat" style={styles.above} />
      <PersonBeard />
    </View>
  );
}

function PersonBeard() {
  const beard = useWorn('beard');
  const color = useWorn('beardColor');
  return <WornShape shape={DRESS_UP_ITEMS.beard[beard ?? 0]} color={color} style={styles.above} />;
}

/**
 * `Person` and `findWorn` use the same 140 by 138 box for the head; keep them equal.
 */
const styles = StyleSheet.create({
  head: {
    width: moderateScale(140),
    height: moderateScale(138),
    alignItems: 'center',
    zIndex: 1,
  },
  shape: { position: 'absolute', width: '100%', height: '100%' },
  above: { zIndex: 2 },
});

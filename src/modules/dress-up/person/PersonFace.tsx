import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PERSON_FACES } from '../wardrobe/faces';
import { createExpression, FACE } from './expression';
import { useIsLive } from './useWorn';
import { WornPicture } from './WornPicture';

export interface FaceHandle {
  /** Makes this face, with its sound. */
  react(face: number): void;
  openEyes(): void;
}

const ALL_FACES = Object.keys(PERSON_FACES).map(Number);
/** The faces of a figure in the list. Nobody dresses it there, so it only blinks. */
const QUIET_FACES = [FACE.asleep, FACE.calm, FACE.happy];

interface Props {
  ref: Ref<FaceHandle>;
  style: AnimatedStyle<ViewStyle>;
}

export function PersonFace({ ref, style }: Props) {
  const [face, setFace] = useState<number>(FACE.calm);
  const [expression] = useState(() => createExpression(setFace));
  useEffect(() => expression.begin(), [expression]);
  useImperativeHandle(ref, () => expression, [expression]);
  // All faces are drawn, one over the other, and all but one are hidden. A face that had to load first would be missing
  // for a moment.
  const faces = useIsLive() ? ALL_FACES : QUIET_FACES;

  return (
    <Animated.View testID={`face-${face}`} style={[styles.face, style]}>
      {faces.map(key => (
        <ZImage key={key} source={PERSON_FACES[key].image} style={[styles.picture, key !== face && styles.hidden]} />
      ))}
      <WornPicture entity="glasses" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  face: {
    position: 'absolute',
    bottom: -moderateScale(10),
    width: moderateScale(92),
    height: moderateScale(76),
    alignItems: 'center',
    zIndex: 2,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  hidden: { opacity: 0 },
});

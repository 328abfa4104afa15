/*
 * Puts the whole figure together and, if it is the one being dressed, lets it respond to new
 * clothes. `ShownSkin` passes the skin down, and the parts read from it through `useWorn`. Three
 * layers overlap by `zIndex`: the jacket's back and the back hair at 0, the legs at 1, and head,
 * body and arms at 2. A clothes change goes first to the motion, which is given the face's
 * reaction as a callback.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import type { DressUpSkin } from '#/core/store/records';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { ARM_OFFSET, ARM_WIDTH, ARM_X_OFFSET, ARM_Y_OFFSET, BODY_HEIGHT, CORE_Y, HEAD_Y } from '../wardrobe/geometry';
import { PICTURES } from '../wardrobe/pictures';
import { Arm } from './Arm';
import { chooseFeeling } from './expression';
import { PersonBody, PersonJacketBack } from './PersonBody';
import type { FaceHandle } from './PersonFace';
import { PersonHair } from './PersonHair';
import { PersonHead } from './PersonHead';
import { PersonLegs } from './PersonLegs';
import { usePersonMotion } from './usePersonMotion';
import { ShownSkin } from './useWorn';

interface Props {
  ref?: Ref<Pick<FaceHandle, 'openEyes'>>;
  /** What the figure wears. Without it, this is the figure that the child is dressing. */
  skin?: DressUpSkin;
}

/** The dressed-up figure. */
export function Person({ ref, skin }: Props) {
  const face = useRef<FaceHandle>(null);
  // The face is looked up when `openEyes` is called, so a call without a mounted face does
  // nothing.
  useImperativeHandle(ref, () => ({ openEyes: () => face.current?.openEyes() }));
  const isLive = !skin;
  const { motion, styles: moving } = usePersonMotion(isLive);

  useEffect(() => {
    if (!isLive) return;
    // What `subscribe` returns becomes the cleanup of the effect. The feeling is picked when the
    // motion runs the callback, not when the event arrives.
    return deviceEvents.subscribe('skin:change', clothes =>
      motion.change(clothes, () => face.current?.react(chooseFeeling())),
    );
  }, [isLive, motion]);

  // The core and the head each appear twice because the legs lie between their halves. Both halves
  // must get the same `moving.core` and `moving.head`, or the back hair and the jacket's back
  // would come apart from the front. The right arm is flipped in a `View` of its own, since a
  // transform in the animated style would replace the flip if both were on one view.
  return (
    <ShownSkin value={skin}>
      <View style={styles.person}>
        <Animated.View style={[styles.core, styles.behind, moving.core]}>
          <PersonJacketBack />
          <Animated.View style={[styles.head, moving.head]}>
            <PersonHair layer="back" />
          </Animated.View>
        </Animated.View>
        <Animated.View style={[styles.core, styles.inFront, moving.core]}>
          <Animated.View style={[styles.head, moving.head]}>
            <PersonHead faceRef={face} faceStyle={moving.face} />
          </Animated.View>
          <Animated.View style={[styles.body, moving.body]}>
            <PersonBody />
          </Animated.View>
          <Animated.View style={[styles.arm, styles.leftArm, moving.leftArm]}>
            <Arm />
          </Animated.View>
          <Animated.View style={[styles.arm, styles.rightArm, moving.rightArm]}>
            <View style={styles.mirrored}>
              <Arm handStyle={moving.rightHand} />
            </View>
          </Animated.View>
        </Animated.View>
        <View style={styles.legs}>
          <PersonLegs />
          <ZImage source={PICTURES.images.shadow} style={styles.shadow} />
        </View>
      </View>
    </ShownSkin>
  );
}

const WIDTH = moderateScale(200);
const CORE_HEIGHT = moderateScale(206);
const HEAD_WIDTH = moderateScale(140);
const HEAD_HEIGHT = moderateScale(138);

/**
 * `PLACES` in `findWorn` repeats this layout in plain numbers, so a change here needs one there.
 * The middle is 200 / 2 = 100, the arms begin at 122, and the legs at 206 - 12 = 194.
 */
const styles = StyleSheet.create({
  person: { width: WIDTH, height: moderateScale(268) },
  core: {
    position: 'absolute',
    width: WIDTH,
    height: CORE_HEIGHT,
    alignItems: 'center',
    /** Turns about the hip. */
    transformOrigin: [WIDTH / 2, CORE_HEIGHT / 2 + CORE_Y, 0],
  },
  behind: { zIndex: 0 },
  inFront: { zIndex: 2 },
  head: {
    position: 'absolute',
    zIndex: 6,
    width: HEAD_WIDTH,
    height: HEAD_HEIGHT,
    alignItems: 'center',
    /** Turns about the neck. */
    transformOrigin: [HEAD_WIDTH / 2, HEAD_HEIGHT / 2 + HEAD_Y, 0],
  },
  body: { position: 'absolute', zIndex: 5, top: BODY_HEIGHT },
  arm: { position: 'absolute', top: moderateScale(122) },
  leftArm: {
    left: (WIDTH - ARM_WIDTH) / 2 - ARM_OFFSET,
    transformOrigin: [ARM_WIDTH - ARM_X_OFFSET, ARM_Y_OFFSET, 0],
  },
  rightArm: {
    left: (WIDTH - ARM_WIDTH) / 2 + ARM_OFFSET,
    transformOrigin: [ARM_X_OFFSET, ARM_Y_OFFSET, 0],
  },
  mirrored: { transform: [{ scaleX: -1 }] },
  legs: {
    position: 'absolute',
    top: CORE_HEIGHT - moderateScale(12),
    zIndex: 1,
    width: WIDTH,
    alignItems: 'center',
  },
  shadow: { width: moderateScale(120), height: moderateScale(16), marginTop: -moderateScale(6) },
});

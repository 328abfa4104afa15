/*
 * Draws the wish as a picture inside a cloud that floats beside the middle of its parent and
 * throbs now and then to catch the eye. One shared value, `size`, carries the throbbing: the
 * effect drives it, and the animated style turns it into a scale. The wish picks both the picture
 * and the spoken label, while a press goes straight to `onPress`.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import type { Wish } from '../needs';
import { PICTURES } from '../petPack';
import { usePetWords } from '../petWords';
import { NEED_PICTURES } from './NeedButton';

const BEAT = { duration: 400, easing: Easing.linear };

/** A cloud with what the pet wishes for. A press leads to the room where it gets that. */
export function ThoughtCloud({ wish, onPress }: { wish: Wish; onPress: () => void }) {
  const say = usePetWords();
  const size = useSharedValue(1);
  useEffect(() => {
    const beats = [1.1, 1, 1.1, 1].map(value => withTiming(value, BEAT));
    // A round is 2000 ms of rest and four beats of 400 ms, so 3.6 seconds, and -1 repeats it
    // without end. The last beat returns to 1, where the next round starts, so there is no jump.
    size.set(withRepeat(withDelay(2000, withSequence(...beats)), -1));
    return () => cancelAnimation(size);
  }, [size]);
  const beating = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));

  return (
    <Animated.View testID="wish" style={[styles.place, beating]}>
      <SoundTouchable accessibilityLabel={say(wish)} onPress={onPress}>
        <ZImageBackground source={PICTURES['home-cloud']} style={styles.cloud}>
          <ZImage source={NEED_PICTURES[wish]} style={styles.picture} />
        </ZImageBackground>
      </SoundTouchable>
    </Animated.View>
  );
}

const WIDTH = moderateScale(182);
const HEIGHT = moderateScale(110);

/**
 * Half the cloud's size is taken off each margin, so its centre lies 172 scaled points right of
 * the parent's centre and 60 above it.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    marginLeft: moderateScale(172) - WIDTH / 2,
    marginTop: -moderateScale(60) - HEIGHT / 2,
  },
  cloud: { width: WIDTH, height: HEIGHT, justifyContent: 'center' },
  picture: {
    alignSelf: 'flex-end',
    width: moderateScale(66),
    height: moderateScale(66),
    marginRight: moderateScale(42),
  },
});

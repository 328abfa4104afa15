import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Animation } from '#/core/content/Animation';
import { forgetClipFiles, useClipFiles } from '#/core/training/useClipFiles';
import { getAssetAddress } from '#/shared/getAssetAddress';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { VideoPlayer } from '#/shared/VideoPlayer';
import { ZImage } from '#/shared/ZImage';

export const CARD_WIDTH = moderateScale(348);
const FRAME = 174;
/** The card in the middle is larger than the others by this factor. */
const LARGE = 248 / FRAME;

interface Props {
  clip: Animation;
  index: number;
  /** The scroll position of the row, in cards. */
  position: SharedValue<number>;
  isPlaying: boolean;
}

/** A clip in its white frame, which grows and tilts towards the middle. */
export function ClipCard({ clip, index, position, isPlaying }: Props) {
  const files = useClipFiles(clip);
  const around = [index - 1, index, index + 1];
  const pose = useAnimatedStyle(() => ({
    transform: [
      { scale: interpolate(position.get(), around, [1, LARGE, 1], Extrapolation.CLAMP) },
      { rotate: `${interpolate(position.get(), around, [0, 3, 0], Extrapolation.CLAMP)}deg` },
    ],
  }));
  if (!files) return <Spinner size={18} />;
  return (
    <Animated.View style={[styles.frame, pose]}>
      {isPlaying ? (
        <VideoPlayer
          source={files.localVideoPath}
          poster={getAssetAddress(files.localImagePath)}
          resizeMode="cover"
          repeat
          style={styles.media}
          onError={() => forgetClipFiles(clip)}
        />
      ) : (
        <ZImage source={files.localImagePath} resizeMode="cover" style={styles.media} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: moderateScale(FRAME),
    height: moderateScale(FRAME),
    padding: moderateScale(8),
    borderRadius: moderateScale(SPACING.small),
    backgroundColor: 'white',
  },
  media: { width: '100%', height: '100%', overflow: 'hidden', borderRadius: moderateScale(SPACING.tiny) },
});

/*
 * Pins a small picture button to the lower right corner within the safe area and passes presses on
 * to the caller.
 */
import { StyleSheet } from 'react-native';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { MENTOR_NAME } from './MentorOnStage';

/** Calls the mentor back once he has shown everything. */
export function TutorialButton({ onPress }: { onPress: () => void }) {
  const { right, bottom } = useSafeArea();
  // `ROOM` is subtracted because the button's padding adds it again. The picture thus keeps the
  // small spacing from the safe area, while the touch area reaches closer to the edge.
  const place = {
    right: moderateScale(SPACING.small) + right - ROOM,
    bottom: moderateScale(SPACING.small) + bottom - ROOM,
  };
  return (
    <SoundOpacityTouchable accessibilityLabel={MENTOR_NAME} style={[styles.button, place]} onPress={onPress}>
      <ZImage source={require('../images/bromli-button@opt.png')} style={styles.picture} />
    </SoundOpacityTouchable>
  );
}

/** The button reaches beyond its picture by so much, for small fingers. */
const ROOM = moderateScale(SPACING.tiny);

/**
 * This call reads `ROOM` at once, so it has to stay below that constant. The component reads both
 * later, when it renders.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', zIndex: 100, padding: ROOM },
  picture: { width: moderateScale(33), height: moderateScale(43) },
});

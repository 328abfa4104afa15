/*
 * Draws a back picture that can be pressed and takes no room in the layout of its screen; what a
 * press does is up to the caller.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

/** At the top left, over everything else. */
export function BackArrow({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // The arrow is placed absolutely, so the padding of the screen around it doesn't keep it below
  // the inset.
  const { top } = useSafeArea();
  return (
    <SoundTouchable
      accessibilityLabel={t('shared:back')}
      style={[styles.arrow, { top: top + moderateScale(19) }]}
      onPress={onPress}
    >
      <ZImage source={require('./images/back-icon-42@opt.png')} style={styles.picture} />
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', left: moderateScale(SPACING.tiny), zIndex: 1 },
  picture: { width: moderateScale(42), height: moderateScale(42) },
});

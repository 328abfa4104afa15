import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useTranslation } from '#/shell/i18n';

interface CloseButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The way out of everything in training: always the same cross at the same place. */
export function CloseButton({ onPress, style }: CloseButtonProps) {
  const { t } = useTranslation();
  return (
    <SoundTouchable accessibilityLabel={t('shared:close')} style={[styles.button, style]} onPress={onPress}>
      <ClosePicture />
    </SoundTouchable>
  );
}

export function ClosePicture() {
  return <ZImage source={require('../../../shared/images/close-54@opt.png')} style={styles.picture} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center' },
  picture: { width: moderateScale(60), height: moderateScale(60) },
});

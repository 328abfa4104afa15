import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useTranslation } from '#/core/language/i18n';

import { fetchPictures } from './fetchPictures';
import { useSafeArea } from './hooks/useSafeArea';
import { SoundTouchable } from './SoundTouchable';
import { moderateScale, SPACING } from './scaling';
import { ZImage } from './ZImage';

export interface CloseIconProps {
  onClose?: () => void;
  /** The button has no place of its own and lies where its parent puts it; `style` is then ignored. */
  withoutContainerStyle?: boolean;
  style?: StyleProp<ViewStyle>;
}

const PICTURE = require('./images/close-54@opt.png');
// Loaded ahead, as a child must also see how to close a screen when there is no network.
fetchPictures(PICTURE);

/** The round close button of the child's full-screen views. */
export function CloseIcon({ onClose, withoutContainerStyle = false, style }: CloseIconProps) {
  const { t } = useTranslation();
  const { left, top } = useSafeArea();
  const place = { left: moderateScale(SPACING.regular) + left, top: moderateScale(SPACING.small) + top };
  return (
    <SoundTouchable
      accessibilityLabel={t('shared:close')}
      style={withoutContainerStyle ? undefined : [styles.corner, place, style]}
      onPress={onClose}
    >
      <ZImage source={PICTURE} style={styles.picture} />
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', zIndex: 10 },
  picture: { width: moderateScale(60), height: moderateScale(60) },
});

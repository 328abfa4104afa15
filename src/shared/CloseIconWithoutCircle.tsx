import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';

import type { AnySource } from './getSource';
import { useSafeArea } from './hooks/useSafeArea';
import { SoundOpacityTouchable } from './SoundOpacityTouchable';
import { moderateScale, SPACING } from './scaling';
import { ZImage } from './ZImage';

export interface CloseIconWithoutCircleProps {
  /** By default this goes back one screen. */
  onClose?: () => void;
  icon?: AnySource;
  /** A place to use instead of the corner. */
  positionStyle?: StyleProp<ViewStyle>;
  isRight?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

const GAP = moderateScale(SPACING.regular);

/** A plain cross in a top corner. */
export function CloseIconWithoutCircle({
  onClose = () => NavigationService.goBack(),
  icon = require('./images/icon-close-without-circle-36@opt.png'),
  positionStyle,
  isRight = false,
  style,
  iconStyle,
}: CloseIconWithoutCircleProps) {
  const { t } = useTranslation();
  const { left, right, top } = useSafeArea();
  const corner = { top: GAP + top, ...(isRight ? { right: GAP + right } : { left: GAP + left }) };
  return (
    <SoundOpacityTouchable
      accessibilityLabel={t('shared:close')}
      style={[styles.control, positionStyle ?? corner, style]}
      onPress={onClose}
    >
      <ZImage source={icon} style={[styles.picture, iconStyle]} />
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  control: { position: 'absolute', zIndex: 10 },
  picture: { width: moderateScale(36), height: moderateScale(36) },
});

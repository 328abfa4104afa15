import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { ModalOverlay } from '#/shared/ModalOverlay';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props {
  title?: string;
  onClose: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The white box of the zone's modals, with its title and the cross in the corner. It scrolls where it doesn't fit. */
export function VerticalModal({ title, onClose, children, style }: Props) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const size = { width: Math.min(moderateScale(336), window.width - 24), maxHeight: window.height - 48 };
  return (
    <ModalOverlay withoutCloseIcon onClose={onClose}>
      <View style={[styles.box, size]}>
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, style]}>
          {title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {children}
        </ScrollView>
        <SoundOpacityTouchable accessibilityLabel={t('shared:close')} style={styles.close} onPress={onClose}>
          <ZImage source={require('#/shared/images/close-24@opt.png')} style={styles.cross} />
        </SoundOpacityTouchable>
      </View>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: moderateScale(SPACING.medium), backgroundColor: 'white' },
  content: { padding: moderateScale(SPACING.regular), paddingTop: moderateScale(SPACING.medium) },
  title: {
    ...textObject('bold', 'medium'),
    marginHorizontal: moderateScale(SPACING.big),
    marginBottom: moderateScale(SPACING.medium),
    color: TEXT,
    textAlign: 'center',
  },
  close: { position: 'absolute', top: 0, right: 0, padding: moderateScale(SPACING.small) },
  cross: { width: moderateScale(24), height: moderateScale(24) },
});

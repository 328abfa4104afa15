import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ModalProps } from '#/core/modals/modals';
import { TEXT } from '#/shared/colors';
import { ModalOverlay } from '#/shared/ModalOverlay';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';

const SHOWN_FOR_MS = 2000;

/** Tells that something is done, and closes by itself. */
export function SuccessVerticalModal({ onClose }: ModalProps) {
  const { text, wrapperStyles } = useModalData<'SuccessVerticalModal'>();
  useEffect(() => {
    const timer = setTimeout(onClose, SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, [onClose]);

  return (
    <ModalOverlay withoutCloseIcon onClose={onClose}>
      <View role="status" style={[styles.card, wrapperStyles as StyleProp<ViewStyle>]}>
        <ZImage source={require('./images/done-66@opt.png')} style={styles.tick} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    width: moderateScale(264),
    padding: moderateScale(SPACING.medium),
    borderRadius: moderateScale(SPACING.medium),
    backgroundColor: 'white',
  },
  tick: { width: moderateScale(66), height: moderateScale(66) },
  text: { ...textObject('bold', 'regular', 'text'), color: TEXT, textAlign: 'center' },
});

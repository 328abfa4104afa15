import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ModalHandle, ModalOverlay } from './ModalOverlay';
import { moderateScale, SPACING } from './scaling';
import { ZImage } from './ZImage';

export interface FramedModalProps {
  onClose: () => void;
  children?: ReactNode;
  scrollableContent?: boolean;
  /** Names the modal for screen readers, where no heading does. */
  accessibilityLabel?: string;
  ref?: Ref<ModalHandle>;
}

/** The landscape notice box: a lilac frame with ornaments around a dark panel. */
export function FramedModal({ children, ...props }: FramedModalProps) {
  return (
    <ModalOverlay {...props}>
      <View style={styles.frame}>
        <ZImage source={require('./images/modal-top@opt.png')} style={styles.top} />
        <View style={styles.panel}>{children}</View>
        <ZImage source={require('./images/modal-bottom@opt.png')} style={styles.bottom} />
      </View>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    padding: moderateScale(SPACING.tiny),
    paddingBottom: moderateScale(SPACING.small),
    borderRadius: moderateScale(SPACING.regular + 2),
    backgroundColor: '#8A71F6',
  },
  panel: {
    width: moderateScale(496),
    minHeight: moderateScale(222),
    maxHeight: moderateScale(312),
    overflow: 'hidden',
    borderRadius: moderateScale(SPACING.regular),
    backgroundColor: '#381C8D',
  },
  top: {
    position: 'absolute',
    top: moderateScale(-10),
    width: moderateScale(392),
    height: moderateScale(16),
    pointerEvents: 'none',
  },
  bottom: {
    position: 'absolute',
    bottom: moderateScale(-18),
    width: moderateScale(448),
    height: moderateScale(30),
    pointerEvents: 'none',
  },
});

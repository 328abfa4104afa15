/*
 * Puts a white card into a ModalOverlay, with the picture raised over the card's upper edge and
 * the children centred below it. The overlay shows no close icon and gets onClose directly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalOverlay } from '#/shared/ModalOverlay';
import { moderateScale, SPACING } from '#/shared/scaling';

interface Props {
  /** Stands out over the upper edge. */
  picture: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** A small white note over a page of the collections; a tap beside it closes it. */
export function NoteCard({ picture, onClose, children }: Props) {
  return (
    <ModalOverlay withoutCloseIcon style={styles.dimmed} onClose={onClose}>
      <View style={styles.card}>
        <View style={styles.picture}>{picture}</View>
        <View style={styles.text}>{children}</View>
      </View>
    </ModalOverlay>
  );
}

/**
 * The negative margin lifts the picture by 54, so a badge 114 high keeps 60 inside the card. The
 * text grows to fill what is left of the minimum height.
 */
const styles = StyleSheet.create({
  dimmed: { zIndex: 60, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  card: {
    minWidth: moderateScale(276),
    minHeight: moderateScale(209),
    alignItems: 'center',
    paddingHorizontal: moderateScale(SPACING.medium),
    paddingBottom: moderateScale(SPACING.medium),
    borderRadius: moderateScale(SPACING.medium),
    backgroundColor: 'white',
  },
  text: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(SPACING.small) },
  picture: { marginTop: moderateScale(-54) },
});

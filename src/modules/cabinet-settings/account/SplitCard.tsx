import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { TEXT } from '#/shared/colors';
import { ModalOverlay } from '#/shared/ModalOverlay';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

interface Props {
  onClose: () => void;
  /** The coloured side. */
  panel: ReactNode;
  color: ColorValue;
  isPanelRight?: boolean;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A white card with a coloured side. */
export function SplitCard({ onClose, panel, color, isPanelRight = false, title, titleStyle, children }: Props) {
  return (
    <ModalOverlay onClose={onClose}>
      <View style={[styles.card, isPanelRight && styles.reversed]}>
        <View style={[styles.panel, { backgroundColor: color }]}>{panel}</View>
        <View style={styles.column}>
          <Text role="heading" style={[styles.title, titleStyle]}>
            {title}
          </Text>
          {children}
        </View>
      </View>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    width: moderateScale(498),
    minHeight: moderateScale(270),
    overflow: 'hidden',
    borderRadius: moderateScale(18),
    backgroundColor: 'white',
  },
  reversed: { flexDirection: 'row-reverse' },
  panel: { alignItems: 'center', justifyContent: 'center', width: moderateScale(206) },
  column: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  title: { ...textObject('bold', 'medium', 'header'), color: TEXT, textAlign: 'center' },
});

import { StyleSheet } from 'react-native';
import { DEEP_GREEN, GREEN } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';

interface Props {
  text: string;
  onPress: () => void;
  /** As wide as the column instead of its label. */
  isWide?: boolean;
}

/** The green button under a notice. */
export function CardButton({ text, onPress, isWide }: Props) {
  return (
    <ZButton
      kind="xhuge"
      buttonColor={GREEN}
      borderColor={DEEP_GREEN}
      style={isWide ? styles.wide : styles.asWideAsLabel}
      onPress={onPress}
    >
      <Text style={[textObject('bold', 'regular', 'header'), styles.label]}>{text}</Text>
    </ZButton>
  );
}

const styles = StyleSheet.create({
  asWideAsLabel: { alignSelf: 'center', marginBottom: moderateScale(SPACING.medium) },
  wide: { alignSelf: 'stretch' },
  label: { color: 'white', paddingHorizontal: moderateScale(SPACING.small), textAlign: 'center' },
});

import { StyleSheet } from 'react-native';
import { DEEP_GREEN, GREEN } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';

interface Props {
  text: string;
  isLoading?: boolean;
  onPress: () => void;
}

/** The button for the main action of a page. Each page has one. */
export function GreenButton({ text, isLoading, onPress }: Props) {
  return (
    <ZButton
      kind="xhuge"
      height={moderateScale(66)}
      buttonColor={GREEN}
      borderColor={DEEP_GREEN}
      accessibilityLabel={text}
      isLoading={isLoading}
      style={styles.button}
      onPress={onPress}
    >
      <Text style={styles.text}>{text}</Text>
    </ZButton>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', marginTop: moderateScale(SPACING.small) },
  text: { ...textObject('bold', 'medium', 'header'), color: '#FFF', textAlign: 'center' },
});

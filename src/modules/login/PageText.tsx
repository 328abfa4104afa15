import { StyleSheet, type TextProps } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

export function PageText({ style, ...props }: TextProps) {
  return <Text {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: {
    ...textObject('regular', 'regular', 'text'),
    marginBottom: moderateScale(SPACING.regular),
    color: '#6B7486',
    textAlign: 'center',
  },
});

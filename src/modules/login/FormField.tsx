import { StyleSheet } from 'react-native';
import { RED } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { textObject } from '#/shared/typography';
import { ZBasicInputField, type ZBasicInputFieldProps } from '#/shared/ZBasicInputField';

/**
 * A higher `ZBasicInputField` with a larger message, for parents who have one hand free and hold the phone at arm's
 * length.
 */
export function FormField(props: ZBasicInputFieldProps) {
  return <ZBasicInputField {...props} style={styles.field} errorStyles={styles.error} />;
}

const styles = StyleSheet.create({
  field: { height: moderateScale(54), paddingHorizontal: moderateScale(SPACING.regular) },
  error: { ...textObject('bold', 'small', 'text'), marginTop: moderateScale(SPACING.tiny), color: RED },
});

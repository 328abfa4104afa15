import { StyleSheet } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';

/** Fields that are hit with one free hand and read at arm's length. */
export const FIELD = StyleSheet.create({
  field: { height: moderateScale(54), paddingHorizontal: moderateScale(SPACING.regular) },
}).field;

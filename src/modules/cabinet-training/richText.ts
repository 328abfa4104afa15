import type { TextStyle } from 'react-native';
import { TEXT } from '#/shared/colors';
import { moderateScale } from '#/shared/scaling';

/** The style of the html texts in puzzles and hints. */
export const richText: TextStyle = {
  fontSize: moderateScale(18),
  lineHeight: moderateScale(24),
  color: TEXT,
  textAlign: 'center',
};

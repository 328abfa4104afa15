import type { TextStyle } from 'react-native';
import { moderateScale } from '#/shared/scaling';

/** The rich texts of puzzles and hints. */
export const richText: TextStyle = {
  fontSize: moderateScale(18),
  lineHeight: moderateScale(24),
  color: '#39414B',
  textAlign: 'center',
};

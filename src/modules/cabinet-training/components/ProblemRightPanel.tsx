import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { isAutoAnswerMode } from '../answerRules';
import { ApplyButton } from './ApplyButton';

/** Holds the button that sends the answer, unless answers go out by themselves. */
export function ProblemRightPanel({ style }: { style?: StyleProp<ViewStyle> }) {
  const problem = useAppSelector(state => state.training.problem);
  const theory = useAppSelector(state => state.training.theory);
  const user = useAppSelector(getStoreUser);
  return <View style={[styles.panel, style]}>{!theory && !isAutoAnswerMode(user, problem) && <ApplyButton />}</View>;
}

const styles = StyleSheet.create({
  panel: { width: moderateScale(96), padding: moderateScale(SPACING.small), justifyContent: 'flex-end' },
});

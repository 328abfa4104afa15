import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { getPanelColor } from '../getPanelColor';
import { AnswerInput } from './AnswerInput';
import { VariantsRow } from './VariantsRow';

/** Where the child answers, below the problem. */
export function AnswerPanel() {
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const { bottom } = useSafeArea();
  if (!problem?.variants.length) return null;

  return (
    <View style={[styles.panel, { paddingBottom: bottom, backgroundColor: getPanelColor(problem) }]}>
      {problem.isAutoValidatingString() ? <AnswerInput passing={passing} /> : <VariantsRow passing={passing} />}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: moderateScale(12), borderTopRightRadius: moderateScale(12) },
});

import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '#/core/store/appStore';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { AnswerFeedback, fetchVerdict } from './AnswerFeedback';
import { AnswerPanel } from './AnswerPanel';
import { ProblemBody } from './ProblemBody';
import { ProblemNavigation } from './ProblemNavigation';
import { TheoryPanel } from './TheoryPanel';

/** Everything between the side columns. */
export function ProblemContentColumn({ style }: { style?: StyleProp<ViewStyle> }) {
  const { problem, passing, thread, theory } = useAppSelector(state => state.training);
  const { bottom } = useSafeArea();
  const isOpen = Boolean(problem);
  useEffect(() => {
    // The pictures load while the child thinks.
    if (isOpen) fetchVerdict();
  }, [isOpen]);
  const hasPanel = Boolean(problem?.variants.length && !problem.settings.view.variantsInContent);
  const hasFeedback = Boolean(passing?.id && (passing.isCorrect || !thread?.isQuiz));

  return (
    <View style={[{ paddingBottom: hasPanel ? 0 : bottom }, style]}>
      <ProblemNavigation />
      <ProblemBody style={styles.body} />
      {hasFeedback && <AnswerFeedback />}
      {hasPanel && <AnswerPanel />}
      {theory && <TheoryPanel style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });

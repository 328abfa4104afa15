import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { FileView } from '#/shared/FileView';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { hasExplanation } from '../answerRules';
import { ProblemContext } from '../ProblemContext';
import { useIsNarrow } from '../useIsNarrow';
import { useProblemFlow } from '../useProblemFlow';
import { AdminHelper } from './AdminHelper';
import { Confetti } from './Confetti';
import { ExplanationTheory } from './ExplanationTheory';
import { ProblemContentColumn } from './ProblemContentColumn';
import { ProblemLeftPanel } from './ProblemLeftPanel';
import { ProblemRightPanel } from './ProblemRightPanel';
import { ResultMedia } from './ResultMedia';

/** The layout of every problem that has no scene of its own. */
export function ProblemView() {
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const user = useAppSelector(getStoreUser);
  const { applyAnswer, isLoading, containerStyles, reactionStyles, giveWayToClip, gif } = useProblemFlow(passing);
  const [activeTheoryId, setActiveTheoryId] = useState(0);
  const { left, right } = useSafeArea();
  const isNarrow = useIsNarrow();

  const problemId = problem?.id;
  useEffect(() => {
    if (problemId) deviceEvents.emit('problem:opened', { problemId });
  }, [problemId]);

  const isSolved = Boolean(passing?.id && passing.isCorrect);
  const showExplanation = Boolean(passing?.id && hasExplanation(user, passing));

  const closeTheory = () => {
    deviceEvents.emit('training:send-data', { type: 'theory:close' });
    setActiveTheoryId(0);
  };

  return (
    <ProblemContext value={{ showExplanation, activeTheoryId, setActiveTheoryId, applyAnswer, isLoading }}>
      <View
        style={[
          styles.view,
          {
            paddingLeft: left,
            paddingRight: right,
            backgroundColor: problem?.settings.view.backgroundColor || '#FAFBFF',
          },
        ]}
      >
        {problem?.background?.url && (
          <View style={StyleSheet.absoluteFill}>
            <FileView file={problem.background} resizeMode="cover" />
          </View>
        )}
        <Animated.View style={[styles.row, containerStyles]}>
          <ProblemLeftPanel style={isNarrow && [styles.aside, styles.left]} />
          <ProblemContentColumn style={[styles.content, isNarrow && styles.between]} />
          <ProblemRightPanel style={isNarrow && [styles.aside, styles.right]} />
        </Animated.View>
        {user?.isAdmin() && <AdminHelper />}
        {isSolved && <ResultMedia style={reactionStyles} media={gif} onShow={giveWayToClip} />}
        {isSolved && <Confetti style={StyleSheet.absoluteFill} />}
        {activeTheoryId !== 0 && <ExplanationTheory theoryId={activeTheoryId} close={closeTheory} />}
      </View>
    </ProblemContext>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  content: { flex: 1 },
  // In a narrow window the buttons of the side panels stand above and below the problem, not beside it.
  between: { marginTop: moderateScale(78), marginBottom: moderateScale(126) },
  aside: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'box-none' },
  left: { left: 0 },
  right: { right: 0 },
});

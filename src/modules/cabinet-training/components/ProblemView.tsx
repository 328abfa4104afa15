import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser, useExperiment } from '#/core/store/selectors';
import { FileView } from '#/shared/FileView';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { hasExplanation } from '../answerRules';
import { ProblemContext } from '../ProblemContext';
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
  const withBlockClips = useExperiment('kGifEveryBlock');
  const { applyAnswer, isLoading, containerStyles, reactionStyles, gif } = useProblemFlow(passing);
  const [activeTheoryId, setActiveTheoryId] = useState(0);
  const { left, right } = useSafeArea();

  const problemId = problem?.id;
  useEffect(() => {
    if (problemId) deviceEvents.emit('problem:opened', { problemId });
  }, [problemId]);

  const isSolved = Boolean(passing?.id && passing.isCorrect);
  const showExplanation = Boolean(passing?.id && hasExplanation(user, passing));
  const hasClip = withBlockClips ? gif : problem?.resultMedia;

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
          <ProblemLeftPanel />
          <ProblemContentColumn style={styles.content} />
          <ProblemRightPanel />
        </Animated.View>
        {user?.isAdmin() && <AdminHelper />}
        {isSolved && hasClip && <ResultMedia style={reactionStyles} media={gif} />}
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
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { useAppSelector } from '#/core/store/appStore';
import { ProblemContext } from '../ProblemContext';
import { useProblemFlow } from '../useProblemFlow';
import { ExplanationTheory } from './ExplanationTheory';
import { ProblemContentColumn } from './ProblemContentColumn';
import { ProblemLeftPanel } from './ProblemLeftPanel';
import { ProblemRightPanel } from './ProblemRightPanel';
import { ResultMedia } from './ResultMedia';

/** The layout of every problem that has no scene of its own. */
export function ProblemView() {
  const passing = useAppSelector(state => state.training.passing);
  const problem = useAppSelector(state => state.training.problem);
  const { applyAnswer, isLoading, containerStyles, reactionStyles, gif } = useProblemFlow(passing);
  const [activeTheoryId, setActiveTheoryId] = useState(0);
  const isSolved = Boolean(passing?.id && passing.isCorrect);

  return (
    <ProblemContext value={{ showExplanation: false, activeTheoryId, setActiveTheoryId, applyAnswer, isLoading }}>
      <View style={styles.view}>
        <Animated.View style={[styles.row, containerStyles]}>
          <ProblemLeftPanel />
          <ProblemContentColumn style={styles.content} />
          <ProblemRightPanel />
        </Animated.View>
        {isSolved && (gif || problem?.resultMedia) && <ResultMedia style={reactionStyles} media={gif} />}
        {activeTheoryId !== 0 && (
          <ExplanationTheory
            theoryId={activeTheoryId}
            close={() => {
              deviceEvents.emit('training:send-data', { type: 'theory:close' });
              setActiveTheoryId(0);
            }}
          />
        )}
      </View>
    </ProblemContext>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: '#FAFBFF' },
  row: { flex: 1, flexDirection: 'row' },
  content: { flex: 1 },
});

import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { appParts } from '#/core/appParts';
import { deviceEvents } from '#/core/deviceEvents';
import { useCancelScreenRequests } from '#/core/http/useCancelScreenRequests';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { getStoreUser, useExperiment } from '#/core/store/selectors';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { DeveloperInfo } from '#/shared/DeveloperInfo';
import { PresentBar } from './components/PresentBar';
import { ProblemView } from './components/ProblemView';
import { ThreadTasksModal } from './components/ThreadTasksModal';
import { TrainingLoader } from './components/TrainingLoader';
import { TrainingContext } from './TrainingContext';
import { reportAnswer } from './trainingReports';
import { useTrainingContent } from './useTrainingContent';
import { useTrainingParams } from './useTrainingParams';

const SLIDE_TIME = 600;

/**
 * All that a child solves puzzle by puzzle: cards of the track, blocks, courses, quizzes, quests and single problems.
 */
export function TrainingScreen() {
  useCancelScreenRequests();
  // When the server or a link opens other content on this screen, the visit begins anew, even with the same problem.
  const { updatedAt, blockId, eventId } = useTrainingParams();
  return <TrainingVisit key={[updatedAt, blockId, eventId].join()} />;
}

function TrainingVisit() {
  const { goNext, openThread, isListOpen, closeList } = useTrainingContent();
  const [context] = useState({ openResult: goNext, openThread });
  const { tenant } = useTrainingParams();
  const isDeveloper = useExperiment('developerMode');
  useAnswerReports();

  return (
    <TrainingContext value={context}>
      <View style={styles.screen}>
        <ContentView />
        <PresentBar />
        {isListOpen && <ThreadTasksModal tenant={tenant ?? ''} onClose={closeList} />}
        <TrainingLoader />
        {Boolean(isDeveloper) && <DeveloperInfo onDone={giveUp} />}
      </View>
    </TrainingContext>
  );
}

/** The problem in its own scene or in the usual layout. Who plays the track in one go sees each card slide in. */
function ContentView() {
  const { tenant, exerciseBlockNumber } = useTrainingParams();
  const [firstBlockNumber] = useState(exerciseBlockNumber);
  const problem = useAppSelector(state => state.training.problem);
  const user = useAppSelector(getStoreUser);
  const hasScene = user?.experiments.mobile.quizzesV2 && tenant !== SIDE_COURSES;
  const Content = (hasScene && appParts.problemScenes[problem?.id ?? 0]) || ProblemView;
  if (!user?.experiments.kOnePuzzleInBlock) return <Content />;

  const isNextCard = exerciseBlockNumber !== firstBlockNumber;
  return (
    <Animated.View
      key={problem?.id}
      style={styles.screen}
      entering={isNextCard ? SlideInRight.duration(SLIDE_TIME) : undefined}
      exiting={isNextCard ? SlideOutLeft.duration(SLIDE_TIME) : undefined}
    >
      <Content />
    </Animated.View>
  );
}

function useAnswerReports(): void {
  const params = useTrainingParams();
  const passing = useAppSelector(state => state.training.passing);
  const report = useEffectEvent(() => {
    if (passing?.id) reportAnswer(passing, params);
  });
  useEffect(() => {
    if (passing) report();
  }, [passing]);
}

/** For developers: skips the problem, as if the child had asked to see the answer. */
function giveUp(): void {
  const { passing } = appStore.getState().training;
  if (passing) passing.rightAnswerRequested = true;
  deviceEvents.emit('give-up', undefined);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

import { lazy, type Ref, Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CourseType } from '#/core/content/Course';
import type { Topic } from '#/core/content/Topic';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { Spinner } from '#/shared/Spinner';
import { ART_TOPIC_ID, LOGIC_TOPIC_ID } from '#contract/ids';
import { loadPatiently } from './loadPatiently';
import { Logic } from './logic/Logic';
import type { TopicBodyHandle } from './logic/useFade';

const LOADERS = {
  Courses: () => import('../topics/Courses').then(m => m.Courses),
  Art: () => import('../topics/Art').then(m => m.Art),
  SingleCourse: () => import('../topics/SingleCourse').then(m => m.SingleCourse),
  ColoringAsReward: () => import('./rewards/ColoringAsReward').then(m => m.ColoringAsReward),
  LogicThreeBg: () => import('./dashboard/logic-three-bg/LogicThreeBg').then(m => m.LogicThreeBg),
};

const Courses = lazy(() => loadPatiently(LOADERS.Courses));
const Art = lazy(() => loadPatiently(LOADERS.Art));
const SingleCourse = lazy(() => loadPatiently(LOADERS.SingleCourse));
const ColoringAsReward = lazy(() => loadPatiently(LOADERS.ColoringAsReward));
const LogicThreeBg = lazy(() => loadPatiently(LOADERS.LogicThreeBg));

interface Props {
  topic: Topic;
  /** Changes whenever the topics were loaded anew. */
  version: number;
  logicRef: Ref<TopicBodyHandle>;
}

/** What the dashboard shows of the active topic. */
export function TopicBody(props: Props) {
  // The other topics' code comes while the child looks at the first one, so that they open at once.
  useEffect(() => {
    for (const load of [LOADERS.Courses, LOADERS.Art, LOADERS.SingleCourse]) load().catch(() => {});
  }, []);
  return (
    <Suspense
      fallback={
        <View style={styles.waiting}>
          <Spinner size="large" />
        </View>
      }
    >
      <ChosenBody {...props} />
    </Suspense>
  );
}

function ChosenBody({ topic, version, logicRef }: Props) {
  const tl = useAppSelector(state => state.course.tl);
  const goal = useAppSelector(state => state.course.goal);
  const hasWorlds = useExperiment('dashboardLogicThreeBG');
  const hasPagesToEarn = useExperiment('coloringAsReward');

  if (topic.id === LOGIC_TOPIC_ID) return hasWorlds ? <LogicThreeBg ref={logicRef} /> : <Logic ref={logicRef} />;
  if (topic.id === ART_TOPIC_ID) return hasPagesToEarn ? <ColoringAsReward /> : <Art />;
  const [course, ...others] = topic.courses.filter(item => item.isAvailableForTLAndGoal(tl, goal));
  if (course?.type === CourseType.COURSE && others.length === 0)
    return <SingleCourse key={`${course.id}-${version}`} course={course} />;
  return <Courses key={version} topic={topic} />;
}

const styles = StyleSheet.create({
  waiting: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});

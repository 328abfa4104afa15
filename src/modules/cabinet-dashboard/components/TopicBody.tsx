import { type Ref, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Course, CourseType } from '#/core/content/Course';
import type { Topic } from '#/core/content/Topic';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { Spinner } from '#/shared/Spinner';
import { ART_TOPIC_ID, LOGIC_TOPIC_ID } from '#contract/ids';
import { lazyTopic } from '../lazyTopic';
import { Logic } from '../logic/Logic';
import type { TopicBodyHandle } from '../logic/useFade';
import { preloadTrack } from '../topics/side-course/loadTrack';

const Courses = lazyTopic(() => import('../topics/Courses').then(m => m.Courses));
const Art = lazyTopic(() => import('../topics/Art').then(m => m.Art));
const SingleCourse = lazyTopic(() => import('../topics/SingleCourse').then(m => m.SingleCourse));
const ColoringAsReward = lazyTopic(() => import('./rewards/coloring/ColoringAsReward').then(m => m.ColoringAsReward));
const LogicThreeBg = lazyTopic(() => import('./dashboard/logic-three-bg/LogicThreeBg').then(m => m.LogicThreeBg));

/**
 * Milliseconds until the tracks of other topics are loaded. Earlier they would slow down the dashboard's first look,
 * and the puzzle of a child who opens one at once.
 */
const QUIET_TIME = 3000;

interface Props {
  topic: Topic;
  /** All topics that the child can open. */
  topics: readonly Topic[];
  /** Changes whenever the topics were loaded anew. */
  version: number;
  logicRef: Ref<TopicBodyHandle>;
}

/** What the dashboard shows of the active topic. */
export function TopicBody({ topic, topics, version, logicRef }: Props) {
  const hasWorlds = useExperiment('dashboardLogicThreeBG');
  const isLogic = topic.id === LOGIC_TOPIC_ID;
  // Once opened, the logic track is only hidden while another topic shows. So the child finds it at once, as it was.
  const [hasLogic, setHasLogic] = useState(isLogic);
  if (isLogic && !hasLogic) setHasLogic(true);

  // The other topics' code comes while the child looks at the first one, so that they open at once.
  const hasPagesToEarn = Boolean(useExperiment('coloringAsReward'));
  useEffect(() => {
    for (const view of [Courses, hasPagesToEarn ? ColoringAsReward : Art, SingleCourse]) view.preload();
  }, [hasPagesToEarn]);
  const preloadTracks = useEffectEvent(() => {
    const { tl, goal } = appStore.getState().course;
    for (const course of topics.flatMap(other => getOnlyCourse(other, tl, goal) ?? [])) {
      preloadTrack(course).catch(() => {
        // The track is loaded again when the child opens it.
      });
    }
  });
  useEffect(() => {
    const timer = setTimeout(() => preloadTracks(), QUIET_TIME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      {hasLogic && (
        <View style={[styles.body, !isLogic && styles.hidden]}>
          <Suspense fallback={<Spinner size="large" />}>
            {hasWorlds ? <LogicThreeBg ref={logicRef} /> : <Logic ref={logicRef} />}
          </Suspense>
        </View>
      )}
      {!isLogic && (
        <Suspense
          fallback={
            <View style={styles.body}>
              <Spinner size="large" />
            </View>
          }
        >
          <OtherBody topic={topic} version={version} />
        </Suspense>
      )}
    </>
  );
}

/** The course of a topic that offers nothing else to the child. */
function getOnlyCourse({ courses }: Topic, tl: number, goal: number | undefined): Course | undefined {
  const [course, ...others] = courses.filter(item => item.isAvailableForTLAndGoal(tl, goal));
  return course?.type === CourseType.COURSE && others.length === 0 ? course : undefined;
}

function OtherBody({ topic, version }: Pick<Props, 'topic' | 'version'>) {
  const tl = useAppSelector(state => state.course.tl);
  const goal = useAppSelector(state => state.course.goal);
  const hasPagesToEarn = useExperiment('coloringAsReward');
  if (topic.id === ART_TOPIC_ID) return hasPagesToEarn ? <ColoringAsReward /> : <Art />;

  const course = getOnlyCourse(topic, tl, goal);
  if (course) return <SingleCourse key={`${course.id}-${version}`} course={course} />;
  return <Courses key={version} topic={topic} />;
}

const styles = StyleSheet.create({
  body: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  hidden: { display: 'none' },
});

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useAllowed } from '#/core/account/useAllowed';
import type { Course } from '#/core/content/Course';
import { copyWith } from '#/core/content/copyWith';
import type { Topic } from '#/core/content/Topic';
import { deviceEvents } from '#/core/deviceEvents';
import { Storage } from '#/core/storage/Storage';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { loadTopics } from '#/core/store/courseThunks';
import { DashboardService } from '#/core/training/DashboardService';
import { GoalService } from '#/core/training/GoalService';
import { followLoad } from './followLoad';
import { preloadPictures } from './preloadPictures';

type Load = () => Promise<void>;

let early: { userId: number | null; topics: Promise<void> } | undefined;

/** Asks for the topics while the splash still shows. */
export function preloadTopics(): void {
  early = { userId: Storage.userId, topics: appStore.dispatch(loadTopics()) };
  early.topics.then(
    () => preloadPictures(appStore.getState().course.topics),
    () => {
      // The dashboard asks again.
    },
  );
}

async function bringTopics(): Promise<void> {
  const started = early;
  early = undefined;
  if (started?.userId === Storage.userId) await started.topics;
  else await appStore.dispatch(loadTopics());
}

/** The dashboard's topics. They stay while they load anew; whatever is missing is asked for again at the next visit. */
export function useTopicList() {
  const topics = useAppSelector(state => state.course.topics);
  const [list, setList] = useState({ topics, version: 0 });
  // When the answer takes long, `loadTopics` has put the offline copies into the store. They are shown until it comes.
  if (list.topics.length === 0 && topics.length > 0) setList({ ...list, topics });
  const [hasFailed, setHasFailed] = useState(false);
  const missing = useRef(new Set<Load>());

  const run = useCallback((load: Load) => {
    missing.current.delete(load);
    followLoad(load(), isMissing => missing.current[isMissing ? 'add' : 'delete'](load));
  }, []);
  const [loads] = useState<Load[]>(() => [
    async () => {
      setHasFailed(false);
      await bringTopics().catch(error => {
        setHasFailed(true);
        throw error;
      });
      const loaded = appStore.getState().course.topics;
      setList(shown => (shown.topics === loaded ? shown : { topics: loaded, version: shown.version + 1 }));
    },
    () => DashboardService.loadCertificates(),
    () => GoalService.configure(),
  ]);

  useEffect(() => {
    const refresh = () => {
      for (const load of loads) run(load);
    };
    refresh();
    return deviceEvents.subscribe('refresh-course', refresh);
  }, [loads, run]);
  const askAgain = useCallback(() => {
    for (const load of [...missing.current]) run(load);
  }, [run]);
  useFocusEffect(askAgain);

  const isAllowed = useAllowed();
  const shown = useMemo(() => list.topics.map(topic => keepAllowed(topic, isAllowed)), [list.topics, isAllowed]);
  return { ...list, topics: shown, hasFailed, askAgain };
}

function keepAllowed(topic: Topic, isAllowed: (id: Course['_id']) => boolean): Topic {
  const courses = topic.courses.filter(({ _id }) => isAllowed(_id));
  return courses.length === topic.courses.length ? topic : copyWith(topic, { courses });
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { deviceEvents } from '#/core/deviceEvents';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { loadTopics } from '#/core/store/courseThunks';
import { DashboardService } from '#/core/training/DashboardService';
import { GoalService } from '#/core/training/GoalService';
import { captureException } from '#/platform/crashReports';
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

/** The dashboard's topics. They stay while they load anew; whatever failed is asked for again at the next visit. */
export function useTopicList() {
  const [list, setList] = useState(() => ({ topics: appStore.getState().course.topics, version: 0 }));
  const failed = useRef(new Set<Load>());

  const run = useCallback((load: Load) => {
    failed.current.delete(load);
    load().catch(error => {
      failed.current.add(load);
      captureException(error);
    });
  }, []);
  const [loads] = useState<Load[]>(() => [
    async () => {
      await bringTopics();
      setList(({ version }) => ({ topics: appStore.getState().course.topics, version: version + 1 }));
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
  useFocusEffect(
    useCallback(() => {
      for (const load of [...failed.current]) run(load);
    }, [run]),
  );
  return list;
}

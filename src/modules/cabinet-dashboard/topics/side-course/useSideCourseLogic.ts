import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { BOX_STATE } from '#/core/content/boxState';
import type { Course } from '#/core/content/Course';
import type { SideProblem } from '#/core/content/SideProblem';
import { deviceEvents } from '#/core/deviceEvents';
import { OtherTriggers } from '#/core/enums';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { setActiveSideProblem, setCourseProgress } from '#/core/store/courseActions';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { captureException } from '#/platform/crashReports';
import { CHESS_TOPIC_ID } from '#contract/ids';
import { useStableCallback } from '../../track/useStableCallback';
import { giveCertificate } from '../courses/giveCertificate';
import { isProblem } from './buildTrack';
import { getKeptTrack, keepTrack, loadTrack } from './loadTrack';

interface Params {
  course: Course;
  scrollToAvailableItem: (withHand?: boolean) => void;
}

const isFresh = ({ boxState }: SideProblem) => boxState === BOX_STATE.CHANGE_STATE;
const isSolved = (problem: SideProblem) => problem.boxState === BOX_STATE.COMPLETED || isFresh(problem);

function markFinished({ id, progress }: Course): void {
  const total = progress?.total || 1;
  appStore.dispatch(setCourseProgress({ [id]: { completed: total, total } }));
}

/** The cards of a side course's track, and what a press on one does. */
export function useSideCourseLogic({ course, scrollToAvailableItem }: Params) {
  const [items, setItems] = useState(() => getKeptTrack(course));
  const [hasFailed, setFailed] = useState(false);
  /**
   * The number of the latest load. Answers to earlier ones are ignored, as are all when the child has left the course.
   */
  const latestLoad = useRef(0);

  const load = useStableCallback(async () => {
    latestLoad.current += 1;
    const ownLoad = latestLoad.current;
    setFailed(false);
    try {
      const track = await loadTrack(course);
      if (ownLoad !== latestLoad.current) return;
      if (track.items.length === 0) {
        const threadId = Number(course.id);
        if (track.hasProblems) {
          markFinished(course);
          await giveCertificate(threadId);
        }
        const data = { themeId: course.topicId, threadId, thread: course };
        ModalService.tryToActivateModal('SideCourseResetProgressModalV2', data);
      }
      keepTrack(course, track.items);
      setItems(track.items);
    } catch (error) {
      if (ownLoad === latestLoad.current) setFailed(true);
      captureException(error);
    }
  });

  useEffect(() => {
    load();
    const unsubscribe = deviceEvents.subscribe('thread-progresses:updated', load);
    return () => {
      latestLoad.current += 1;
      unsubscribe();
    };
  }, [load]);
  const welcomeBack = useStableCallback(() => {
    if (hasFailed) load();
    const problems = items?.filter(isProblem) ?? [];
    if (!problems.length || !problems.every(isSolved)) return;
    // Nothing is left to solve: the child comes back from the last problem.
    markFinished(course);
    giveCertificate(Number(course.id), problems.some(isFresh));
  });
  useFocusEffect(useCallback(() => welcomeBack(), [welcomeBack]));

  const onCardPress = useStableCallback((problem: SideProblem) => {
    if (problem.boxState === BOX_STATE.UNAVAILABLE) {
      scrollToAvailableItem(true);
    } else if (!stopAtDailyLimit({ theme_id: CHESS_TOPIC_ID, trigger: OtherTriggers.LIMIT_REACHED })) {
      appStore.dispatch(setActiveSideProblem(problem));
      const { id: problemId, threadId } = problem;
      NavigationService.navigate('Training', { problemId, threadId, topicId: course.topicId, tenant: SIDE_COURSES });
    }
  });
  return { items, hasFailed, load, onCardPress };
}

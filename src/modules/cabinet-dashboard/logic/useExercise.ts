import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAllowed } from '#/core/account/useAllowed';
import { Analytics } from '#/core/analytics/Analytics';
import { isFull } from '#/core/collections/presentRules';
import { usePresent } from '#/core/collections/usePresent';
import { BOX_STATE } from '#/core/content/boxState';
import { Exercise } from '#/core/content/Exercise';
import { CabinetService } from '#/core/storage/CabinetService';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { getStoreUser, hasAvailableCollectionCards } from '#/core/store/selectors';
import { ExerciseService } from '#/core/training/ExerciseService';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { captureException } from '#/platform/crashReports';
import { bringExercise } from './bringExercise';
import { ItemType, layOutEntry, type TrackEntry, type TrackItem } from './trackItems';

interface Lesson {
  entry: TrackEntry;
  items: TrackItem[];
}

const NO_LESSONS: Lesson[] = [];
const isLockedPresent = ({ type, item }: TrackItem) =>
  type === ItemType.Present && item.boxState === BOX_STATE.UNAVAILABLE;

/** The child's way through the logic course: the exercises done in this visit, the current one, and a look ahead. */
export function useExercise(tl: number, complexity: number) {
  const [lessons, setLessons] = useState(NO_LESSONS);
  const { config: present, updateConfig } = usePresent();
  const hasStickers = useAppSelector(hasAvailableCollectionCards);
  /** Changes each time the track begins anew (`refresh`), so that answers to earlier requests are dropped. */
  const visit = useRef(0);
  const isLoadingPage = useRef(false);
  /** How many pages of later exercises are loaded. */
  const pages = useRef(0);

  useEffect(() => {
    CabinetService.setLogicOpen().catch(() => {
      // Only a count of openings.
    });
  }, []);

  const isCurrent = (startedIn: number) => {
    const { course } = appStore.getState();
    return visit.current === startedIn && course.tl === tl && course.complexity === complexity;
  };

  const fetchData = async (regenerate = false): Promise<void> => {
    if (getStoreUser()?.isAdmin()) return;
    const startedIn = visit.current;
    const exercise = await bringExercise(tl, complexity, regenerate);
    if (!isCurrent(startedIn)) return;
    if (isOnePuzzleInBlock()) await updateConfig(exercise);
    // The first exercise may have been asked for twice. Only the first answer is shown.
    setLessons(current => (regenerate || current.length === 0 ? place(current, exercise) : current));
  };

  const refresh = () => {
    visit.current += 1;
    isLoadingPage.current = false;
    pages.current = 0;
    setLessons(NO_LESSONS);
  };

  const loadPredictExercise = async (): Promise<void> => {
    if (isLoadingPage.current) return;
    isLoadingPage.current = true;
    const startedIn = visit.current;
    const offset = pages.current;
    try {
      const page = await ExerciseService.loadExercisePredict(tl, complexity, { limit: 1, offset });
      // An exercise finished meanwhile moves all pages by one.
      if (!isCurrent(startedIn) || offset !== pages.current) return;
      pages.current += 1;
      setLessons(current => [...current, { entry: page, items: layOutEntry(page, current.length === 0) }]);
    } catch (error) {
      // The page is asked for again when the child gets to the end of the track.
      captureException(error);
    } finally {
      if (visit.current === startedIn) isLoadingPage.current = false;
    }
  };

  const exercise = findCurrent(lessons);
  const isPresentFull = present !== undefined && isFull(present);
  const followOn = useEffectEvent(() => {
    if (exercise && isOnePuzzleInBlock()) updateConfig(exercise).catch(captureException);
  });
  // `updateConfig` leaves a full present as it is. When the child has opened it, the exercise sets the progress.
  useEffect(() => {
    if (!isPresentFull) followOn();
  }, [isPresentFull]);

  const onExerciseComplete = async (): Promise<void> => {
    pages.current = Math.max(0, pages.current - 1);
    Analytics.reportEvent('exercise_solved', {
      sequence_number: exercise?.seqNumber,
      problem_tl: tl,
      complexity,
    });
    await fetchData(true);
  };

  const isAllowed = useAllowed();
  const isShown = (entry: TrackItem) => {
    if (entry.type === ItemType.Logic) return isAllowed(`thread:${entry.item.threadId}`);
    // When there are no stickers left to win, presents that the child hasn't reached yet disappear.
    return hasStickers || !isLockedPresent(entry);
  };

  const lastEntry = lessons.at(-1)?.entry;
  return {
    exercise,
    items: lessons.flatMap(({ items }) => items.filter(isShown)),
    /** The track has just been loaded, and has nothing but the current exercise. */
    isFresh: lessons.length === 1,
    hasMore: !lastEntry || lastEntry instanceof Exercise || !lastEntry.isLast,
    fetchData,
    loadPredictExercise,
    refresh,
    onExerciseComplete,
  };
}

/** A new exercise takes the place of the page that announced it. */
function place(lessons: Lesson[], exercise: Exercise): Lesson[] {
  if (exercise.exercise.length === 0) return [{ entry: exercise, items: [] }];
  const firstPage = lessons.findIndex(({ entry }) => !(entry instanceof Exercise));
  const position = firstPage > 0 ? firstPage : lessons.length;
  const lesson = { entry: exercise, items: layOutEntry(exercise, position === 0) };
  return [...lessons.slice(0, position), lesson, ...lessons.slice(position + 1)];
}

function findCurrent(lessons: Lesson[]): Exercise | undefined {
  const firstPage = lessons.findIndex(({ entry }) => !(entry instanceof Exercise));
  const entry = (firstPage > 0 ? lessons[firstPage - 1] : lessons.at(-1))?.entry;
  return entry instanceof Exercise ? entry : undefined;
}

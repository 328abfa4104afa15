import type { ThreadProblems, ThreadProgress, ThreadRecord } from '../../contract/course';
import { type ComplexityId, GRADES_BY_TARGET_LESSON } from '../../contract/targetLessons';
import type { CourseThread } from './courses';
import { getPreview } from './getPreview';

const picture = (url: string, pos?: number) => ({ id: 0, url: `${url}.svg`, ...(pos !== undefined && { pos }) });
/** How many pictures a side course has to put between the parts of its track. */
const SEPARATORS = 3;

export function toThreadRecord(thread: CourseThread, progress: ThreadProgress): ThreadRecord {
  const { category } = thread;
  return {
    id: thread.id,
    name: thread.name,
    description: thread.description,
    about: thread.description,
    programme: '',
    topicId: thread.topicId,
    showcaseTopicId: thread.showcaseTopicId,
    targetLessonId: thread.targetLesson,
    grades: [...GRADES_BY_TARGET_LESSON[thread.targetLesson]],
    categoryId: category?.id ?? 0,
    category: category && { categoryId: category.parentId, name: category.name, weight: category.weight },
    isQuiz: thread.isQuiz,
    isCompleted: progress.total > 0 && progress.completed >= progress.total,
    progress,
    preview: picture(thread.picture),
    topics: [],
    view: {
      dashboardImage: picture(thread.picture),
      ...(thread.tenant === 'side-courses' && {
        appDashboardImage: picture(thread.picture),
        headerBackground: picture(`${thread.picture}-wide`),
        images: Array.from({ length: SEPARATORS }, (_, pos) => picture(`${thread.picture}-${pos + 1}`, pos)),
      }),
      dashboardColor: thread.color,
      backgroundColor: thread.color,
    },
  };
}

/** The problems of a course, each with what the app needs to draw its card. */
export function toThreadProblems(thread: CourseThread, problems: Record<ComplexityId, number[]>): ThreadProblems {
  const groups = Object.entries(problems).map(([complexity, ids]) => [
    complexity,
    ids.map((id, pos) => ({
      id,
      name: thread.name,
      preview: { id: 0, url: getPreview(id) },
      complexity: Number(complexity),
      threadId: thread.id,
      targetLessonId: thread.targetLesson,
      pivot: { connected: thread.isQuiz, pos },
    })),
  ]);
  return { [thread.id]: Object.fromEntries(groups) };
}

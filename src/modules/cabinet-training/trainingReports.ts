/*
 * Reports to analytics that content was opened or closed and how an answer was judged. Both
 * reports take the kind of content and its level from `describeContent`, which combines the route
 * with the store.
 */
import { Analytics } from '#/core/analytics/Analytics';
import type { Passing } from '#/core/content/Passing';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';

/** What kind of content the child plays, and for which age level it is meant. */
function describeContent({ tenant }: TrainingRouteParams) {
  // A quiz is reported as a quiz even when it has a tenant. The level comes from the thread for
  // content with a tenant, and from the course otherwise.
  const { training, course } = appStore.getState();
  const { thread } = training;
  return {
    content_type: (thread?.isQuiz && 'quiz') || (tenant ? 'side_course' : 'logic'),
    problem_tl: tenant ? thread?.targetLessonId : course.tl,
  };
}

export async function reportContent(kind: 'opened' | 'closed', params: TrainingRouteParams): Promise<void> {
  // Read before the storage is awaited, as the store may hold other content by then.
  const content = describeContent(params);
  const { problemId, threadId, topicId, eventId } = params;
  // Opening and closing have a mark each: topic 4 uses `content:4_opened` and `content:4_closed`.
  const key = `content:${topicId}_${kind}`;
  // If the device's storage can't be read, this counts as the first time.
  const isFirst = !(await Storage.getItem(key).catch(() => null));
  // Not awaited, so a failed write doesn't hold up the report; the next one then counts as the
  // first again.
  if (isFirst) Storage.setItem(key, 1).catch(() => {});
  await Analytics.reportEvent(`content_${kind}`, {
    id: problemId || null,
    theme_id: topicId ?? null,
    thread_id: threadId || null,
    event_id: eventId ?? null,
    is_first_for_theme: isFirst,
    ...content,
  });
}

export function reportAnswer(judged: Passing, params: TrainingRouteParams): Promise<void> {
  // Mistakes are sent only with a final verdict, and an answer without an attempt number counts as
  // the first.
  return Analytics.reportEvent('content_passed', {
    thread_id: params.threadId ?? null,
    id: judged.problemId ?? null,
    ...(judged.isFinal && { amount_of_mistakes: judged.amountOfMistakes }),
    solution_id: judged.solution.content.selectedVariants,
    stars: judged.stars,
    is_correct: judged.isCorrect,
    is_final: judged.isFinal,
    voicover_end: judged.voicoverEnd,
    attempt_number: judged.attemptNumber ?? 1,
    ...describeContent(params),
  });
}

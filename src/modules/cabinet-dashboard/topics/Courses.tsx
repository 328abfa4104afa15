import type { Topic } from '#/core/content/Topic';

/** A topic's side courses, games and films in one row. */
export function Courses(_props: { topic: Topic }) {
  return null;
}

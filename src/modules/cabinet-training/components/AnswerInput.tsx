import type { Passing } from '#/core/content/Passing';

/** The typed answer. */
export function AnswerInput(_props: { passing: Passing | null }) {
  return null;
}

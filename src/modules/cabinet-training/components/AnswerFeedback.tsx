/** The badge that flashes over a judged problem: the stars won, or a heart. */
export function AnswerFeedback() {
  return null;
}

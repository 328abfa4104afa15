/** The child hasn't answered yet. */
export class NotValidAnswerError extends Error {
  override name = 'NotValidAnswerError';
}

/** Parts of the drawing are still empty. */
export class GraphicNotFilledError extends Error {
  override name = 'GraphicNotFilledError';
}

/** The problem asks for another number of cards. */
export class NotAllVariantsSelectedError extends Error {
  override name = 'NotAllVariantsSelectedError';
}

/** The touch mode of answer areas: a narration never keeps the child from answering. */
export function useNarrationPlaying(): 'auto' {
  return 'auto';
}

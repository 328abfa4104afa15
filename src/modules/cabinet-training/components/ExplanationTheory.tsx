interface ExplanationTheoryProps {
  theoryId: number;
  close: () => void;
}

/** A hint opened from the drawing. */
export function ExplanationTheory(_props: ExplanationTheoryProps) {
  return null;
}

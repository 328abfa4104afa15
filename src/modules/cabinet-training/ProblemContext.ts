import { createContext } from 'react';

/** What a problem's layout gives the views inside it. */
export interface ProblemContextValue {
  /** The body shows the solution's explanation in place of the problem. */
  showExplanation: boolean;
  /** The hint opened from the drawing; 0 when none is open. */
  activeTheoryId: number;
  setActiveTheoryId: (id: number) => void;
  /** An answer is being sent, or the next problem is loading. */
  isLoading: boolean;
  /** Sends the answer or, once it is judged, goes on. */
  applyAnswer: () => Promise<unknown>;
}

export const ProblemContext = createContext<ProblemContextValue>({
  showExplanation: false,
  activeTheoryId: 0,
  setActiveTheoryId: () => {},
  isLoading: false,
  applyAnswer: async () => false,
});

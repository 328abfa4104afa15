import { createContext } from 'react';

/** The two ways in which a finished problem leaves the training screen. Outside of it both do nothing. */
export interface TrainingContextValue {
  /** After the last problem of a card or block. */
  openResult: () => void;
  /** After a problem of a course. */
  openThread: () => void;
}

export const TrainingContext = createContext<TrainingContextValue>({ openResult: () => {}, openThread: () => {} });

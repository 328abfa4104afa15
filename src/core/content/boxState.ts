/** State of a box on a course track. */
export enum BoxStateProps {
  UNAVAILABLE = -1,
  /** Can be opened now. */
  AVAILABLE = 0,
  COMPLETED = 1,
  /** Just solved: the track is about to show the change. */
  CHANGE_STATE = 2,
}

export const BOX_STATE = {
  UNAVAILABLE: BoxStateProps.UNAVAILABLE,
  AVAILABLE: BoxStateProps.AVAILABLE,
  COMPLETED: BoxStateProps.COMPLETED,
  CHANGE_STATE: BoxStateProps.CHANGE_STATE,
} as const;

export interface BoxEvents {
  'state:change': BoxStateProps;
}

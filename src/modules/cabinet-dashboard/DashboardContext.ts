import { createContext } from 'react';

export interface DashboardOverlays {
  /** Shows or hides the explanation of the colouring pages. */
  toggleColoringBlock(isShown: boolean): void;
  /** Shows or hides the explanation of the presents. */
  togglePresentInfo(isShown: boolean): void;
}

/** The overlays that boxes and rewards of the dashboard open. Outside of a dashboard there are none. */
export const DashboardContext = createContext<DashboardOverlays>({
  toggleColoringBlock: () => {},
  togglePresentInfo: () => {},
});

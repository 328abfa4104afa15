import { useRef } from 'react';
import { useGoBack } from '../hooks/useGoBack';
import { useClosingReport } from './useClosingReport';

/** The press of a game's close button: reports the closing, with what `getDetails` adds to it, and goes back. */
export function useCloseGame(getDetails?: () => object): () => void {
  const goBack = useGoBack();
  const report = useClosingReport(getDetails);
  const isClosed = useRef(false);

  return () => {
    if (isClosed.current) return;
    isClosed.current = true;
    report();
    goBack();
  };
}

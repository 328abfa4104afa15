import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useClosingReport } from './useClosingReport';

/** The press of a game's close button: reports the closing, with what `getDetails` adds to it, and goes back. */
export function useCloseGame(getDetails?: () => object): () => void {
  const navigation = useNavigation();
  const report = useClosingReport(getDetails);
  const isClosed = useRef(false);

  return () => {
    // A second press would close the screen below as well.
    if (isClosed.current) return;
    isClosed.current = true;
    report();
    navigation.goBack();
  };
}

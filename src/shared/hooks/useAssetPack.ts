import { useEffect, useState } from 'react';

import { AssetsService } from '../AssetsService';

/** Follows one pack's loading, and starts it when need be; the progress is a whole percentage. */
export function useAssetPack(packName: string): { isLoaded: boolean; progress: number } {
  const [isLoaded, setLoaded] = useState(() => AssetsService.isAssetPackReady(packName));
  const [progress, setProgress] = useState(isLoaded ? 100 : 0);

  useEffect(() => {
    if (isLoaded) return;
    const unsubscribeProgress = AssetsService.subscribe('progress', pack => {
      if (pack.assetId === packName) setProgress(Math.floor(pack.progress * 100));
    });
    const unsubscribeSuccess = AssetsService.subscribe('success', readyPack => {
      if (readyPack === packName) setLoaded(true);
    });
    AssetsService.preloadAssetPack(packName);
    return () => {
      unsubscribeProgress();
      unsubscribeSuccess();
    };
  }, [packName, isLoaded]);

  return { isLoaded, progress };
}

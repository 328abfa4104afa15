import { useEffect, useState } from 'react';
import type { PictureHeight } from '#contract/pictureHeights';
import { keepPicture } from './keepPicture';

/** A picture of the server from the device, where it is kept for the next visit; nothing until it is there. */
export function useKeptPicture(url: string | undefined, height: PictureHeight): string | undefined {
  const [kept, setKept] = useState<{ url: string; address: string }>();
  useEffect(() => {
    if (!url) return;
    let isShown = true;
    keepPicture(url, height).then(address => {
      if (isShown) setKept({ url, address });
    });
    return () => {
      isShown = false;
    };
  }, [url, height]);
  return kept?.url === url ? kept?.address : undefined;
}

import { useEffect, useState } from 'react';
import type { PictureHeight } from '#contract/pictureHeights';
import { keepPicture } from './keepPicture';

/** Keeps a picture of the server on the device (`keepPicture`) and gives its address there, `undefined` until then. */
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

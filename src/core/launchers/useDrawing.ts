import { useEffect, useState } from 'react';
import { captureException } from '#/platform/crashReports';
import { exists, getFileAddress } from '#/platform/files';
import { useArtVersion } from './useArtVersion';

/** Address of the picture that the child made of a contour; nothing while the contour isn't coloured. */
export function useDrawing({ id, draw }: { id: number | string; draw: string }): string | undefined {
  const version = useArtVersion({ id });
  const [address, setAddress] = useState<string>();

  useEffect(() => {
    let isShown = true;
    const show = (found: string | undefined) => {
      if (isShown) setAddress(found);
    };
    exists(draw)
      .then(isThere => (isThere ? getFileAddress(draw, version) : undefined))
      // If the file can't be read, the card keeps the picture that it shows.
      .then(show, captureException);
    return () => {
      isShown = false;
    };
  }, [draw, version]);
  return address;
}

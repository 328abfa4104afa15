import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { deviceEvents } from '#/core/deviceEvents';

const now = () => String(Date.now());

/**
 * Changes whenever the contour has a new picture, as when the child comes back from colouring it, so that its card
 * loads the drawing anew.
 */
export function useArtVersion(contour?: { id: number | string }): string {
  const [version, setVersion] = useState(now);
  const wasOpened = useRef(false);
  const id = contour?.id;

  useEffect(
    () =>
      deviceEvents.subscribe('art:open', opened => {
        if (opened.id === id) wasOpened.current = true;
      }),
    [id],
  );
  useEffect(
    () =>
      deviceEvents.subscribe('art:drawn', drawn => {
        if (drawn.id === String(id)) setVersion(now());
      }),
    [id],
  );
  useFocusEffect(
    useCallback(() => {
      if (!wasOpened.current) return;
      wasOpened.current = false;
      setVersion(now());
    }, []),
  );
  return version;
}

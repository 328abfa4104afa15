import { useEffect, useRef } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { type NoteKey, SONGS } from './songs';

interface Melody {
  /** The key that comes next; null during the pause after a note. */
  next: SharedValue<NoteKey | null>;
  /** Called with each pressed key. The right one leads to the next key, any other changes nothing. */
  follow: (key: NoteKey) => void;
}

/** Leads through a song key by key, again and again. */
export function useMelody(song: string | undefined): Melody {
  const notes = song !== undefined && Object.hasOwn(SONGS, song) ? SONGS[song].notes : undefined;
  const next = useSharedValue<NoteKey | null>(null);
  const place = useRef(0);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    place.current = 0;
    next.set(notes?.[0].key ?? null);
    return () => {
      clearTimeout(pause.current);
      pause.current = undefined;
    };
  }, [notes, next]);

  const follow = (key: NoteKey) => {
    const note = notes?.[place.current];
    if (!notes || note?.key !== key || pause.current !== undefined) return;
    next.set(null);
    pause.current = setTimeout(() => {
      pause.current = undefined;
      place.current = (place.current + 1) % notes.length;
      next.set(notes[place.current].key);
    }, note.delay * 1000);
  };
  return { next, follow };
}

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceEvents } from '#/core/deviceEvents';
import { captureException } from '#/platform/crashReports';
import { type PageHandle, PageHost } from '#/shared/games/PageHost';
import type { DrawPageInput, DrawPageOutput, PageErrorMessage } from '#contract/pageMessages';
import { findLeftDrawings, openDrawing, readSheet } from './openDrawing';

/** Milliseconds: the child's first moments belong to the track. */
const QUIET_TIME = 2000;
/** A sheet that was cleared gives no picture, as a press may still bring back what lay on it. */
const PATIENCE = 8000;

/**
 * Who closes the app right after a stroke leaves no time for a picture of it, and the drawing's card would go on without.
 * The page makes that picture now, unseen, one drawing after the other.
 */
export function LeftDrawings() {
  const [ids, setIds] = useState<readonly string[]>([]);
  useEffect(() => {
    const timer = setTimeout(() => findLeftDrawings().then(setIds, captureException), QUIET_TIME);
    // The sheet under the child's own fingers does the same.
    const unsubscribe = deviceEvents.subscribe('art:open', () => {
      clearTimeout(timer);
      setIds([]);
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, []);
  const [id] = ids;
  if (!id) return null;
  return (
    <View aria-hidden style={styles.unseen}>
      <Sheet key={id} id={id} onDone={() => setIds(left => left.filter(other => other !== id))} />
    </View>
  );
}

function Sheet({ id, onDone }: { id: string; onDone: () => void }) {
  const page = useRef<PageHandle<DrawPageInput>>(null);
  const [{ drawing }] = useState(() => openDrawing(id, onDone));
  const giveUp = useEffectEvent(onDone);
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const receive = async (message: Exclude<DrawPageOutput, PageErrorMessage>) => {
    if (message.type === 'load') {
      const sheet = await readSheet(id, drawing);
      if (sheet) page.current?.send(sheet);
    } else if (message.type === 'damaged') {
      drawing.layAside();
    } else if (message.type === 'drawImage') {
      await drawing.write(message.image, message.later);
      deviceEvents.emit('art:drawn', { id });
      onDone();
    }
  };
  return <PageHost<DrawPageInput, DrawPageOutput> ref={page} page="draw-ui" name="game:art" onMessage={receive} />;
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0, pointerEvents: 'none' },
});

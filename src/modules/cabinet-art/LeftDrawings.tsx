import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceEvents } from '#/core/deviceEvents';
import { captureException } from '#/platform/crashReports';
import { type PageHandle, PageHost } from '#/shared/games/PageHost';
import type { DrawPageInput, DrawPageOutput, PageErrorMessage } from '#contract/pageMessages';
import { openDrawing, readSheet, readStoredSteps } from './openDrawing';

/** Milliseconds in which steps go on or give way to a picture while a child draws, be it in another tab. */
const PICTURE_TIME = 5000;
/** A sheet that was cleared gives no picture, as a press may still bring back what lay on it. */
const PATIENCE = 8000;

/**
 * Who closes the app right after a stroke leaves no time for a picture of it, and the drawing's card would go on
 * without. The page makes that picture after the next start, unseen, one drawing after the other.
 */
export function LeftDrawings() {
  const [ids, setIds] = useState<readonly string[]>([]);
  useEffect(() => {
    const atStart = readStoredSteps().catch(captureException);
    const find = async () => {
      const [before, now] = [await atStart, await readStoredSteps()];
      setIds(Object.keys(now).filter(id => now[id] === before?.[id]));
    };
    const timer = setTimeout(() => find().catch(captureException), PICTURE_TIME);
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
  return (
    <PageHost<DrawPageInput, DrawPageOutput> ref={page} page="draw-ui" name="game:art" onMessage={receive} isUnseen />
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0, pointerEvents: 'none' },
});

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceEvents } from '#/core/deviceEvents';
import { captureException } from '#/platform/crashReports';
import { type PageHandle, PageHost } from '#/shared/games/PageHost';
import type { DrawPageInput, DrawPageOutput, PageErrorMessage } from '#contract/pageMessages';
import { openDrawing, readSheet, readStoredSteps } from './openDrawing';

/**
 * Steps that are the same after this many milliseconds are left over. A child who draws now, perhaps in another tab,
 * would have added some, or got a picture of them.
 */
const PICTURE_TIME = 5000;
/**
 * Milliseconds after which the next drawing is tried. A cleared sheet gives no picture, as the child may still undo
 * that.
 */
const PATIENCE = 8000;

/**
 * Makes the pictures of drawings whose latest steps have none, as the app was closed right after a stroke: their cards
 * would show an old picture. After the start, an invisible page draws one after the other.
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
    // The open sheet makes its picture itself.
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

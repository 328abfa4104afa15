/*
 * Opens one glade from the route's id, plays its music and loads what was placed in it. The loaded
 * items go into a `GladeContent`, which `GladeView` then works on; its changes return to the
 * device through the `keep` callback. A veil covers the view until the content is there, and a
 * failed load shows a retry view instead.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { RouteParams } from '#/core/navigation/routeParams';
import { captureException } from '#/platform/crashReports';
import { CloseIcon } from '#/shared/CloseIcon';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { SoundService } from '#/shared/SoundService';
import { GladeView } from './components/GladeView';
import { SKY } from './components/gladeSizes';
import { Veil } from './components/Veil';
import { GladeContent } from './GladeContent';
import { GladeService } from './GladeService';
import { GLADE_ITEMS, GLADES, type Glade } from './glades';

/** A place several screens wide that a child fills with toys. */
export function GladeScreen() {
  const goBack = useGoBack();
  const { gladeId } = useRoute<RouteProp<Pick<RouteParams, 'GladeScreen'>, 'GladeScreen'>>().params;
  // An id that matches no glade opens the first one.
  const glade = GLADES.find(({ id }) => id === gladeId) ?? GLADES[0];
  useOfflineGame();
  const window = useWindowDimensions();
  // The longer side always counts as the width. A window of 400 by 800 and one of 800 by 400 both
  // give the key `800:400`, so turning the device doesn't open the glade anew.
  const [width, height] = [Math.max(window.width, window.height), Math.min(window.width, window.height)];
  useEffect(() => {
    const { id, music } = glade;
    return SoundService.playOwnMusic({ group: 'gladeSounds', name: `glade-${id}-background`, path: music });
  }, [glade]);

  return (
    <View style={styles.screen}>
      {/* The key makes a window of another size open the glade again, with what is saved. */}
      <OpenGlade key={`${width}:${height}`} glade={glade} width={width} height={height} />
      <CloseIcon onClose={goBack} />
    </View>
  );
}

interface OpenGladeProps {
  glade: Glade;
  width: number;
  height: number;
}

function OpenGlade({ glade, width, height }: OpenGladeProps) {
  // The effect below depends on this list. Without the memo, each render would make a new array
  // and load the glade again.
  const items = useMemo(() => GLADE_ITEMS.filter(({ gladeId }) => gladeId === glade.id), [glade]);
  const [content, setContent] = useState<GladeContent>();
  const [attempt, setAttempt] = useState(0);
  // Holds the number of the attempt that failed, not a flag. After a failure of attempt 0, a retry
  // makes `attempt` 1, the two differ, and the failure view goes away without a reset.
  const [failedAttempt, setFailedAttempt] = useState<number>();
  const [isVeiled, setVeiled] = useState(true);

  useEffect(() => {
    let isOpen = true;
    const knownIds = new Set(items.map(({ id }) => id));
    const unsaved = GladeService.getUnsaved(glade.id);
    const keep = () => {
      // A failed save is only reported, so the child can go on playing.
      GladeService.saveChanges(glade.id).catch(captureException);
    };
    // An answer that arrives after the screen has closed or a newer attempt has begun is ignored,
    // though its error is still reported.
    GladeService.loadUserItems(glade.id).then(
      stored => isOpen && setContent(new GladeContent(stored, knownIds, unsaved, keep)),
      error => {
        captureException(error);
        if (isOpen) setFailedAttempt(attempt);
      },
    );
    return () => {
      isOpen = false;
    };
  }, [glade, items, attempt]);

  // An empty glade in place of this view would look as if all things in it were lost.
  if (failedAttempt === attempt) return <LoadFailedView onRetry={() => setAttempt(attempt + 1)} />;
  // The view is mounted under the veil as soon as there is content, but becomes ready only when
  // the veil has gone.
  return (
    <>
      {content && (
        <GladeView glade={glade} items={items} content={content} width={width} height={height} isReady={!isVeiled} />
      )}
      {isVeiled && (
        <Veil glade={glade} height={height} isLifted={content !== undefined} onGone={() => setVeiled(false)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: SKY } });

import { Suspense, useEffect, useState } from 'react';
import { useColoringReward } from '#/core/collections/useColoringReward';
import { usePresent } from '#/core/collections/usePresent';
import { useExperiment } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { lazyTopic } from '../../../lazyTopic';
import { type Reward, useReadyReward } from './useReadyReward';

const OpeningScene = lazyTopic(() => import('./OpeningScene').then(m => m.OpeningScene));

/** Milliseconds until the scene begins. Where there is a column beside the track, it first shows that it is full. */
const AFTER_COLUMN = 3300;
const AFTER_TRACK = 1200;

/** Lets the child open a full present, whenever there is one. */
export function StickerPresent() {
  const ready = useReadyReward();
  const hasColumn = Boolean(useExperiment('presentFunctionality'));
  const present = usePresent();
  const pages = useColoringReward();
  /** The reward that was taken last. Its scene still fades when the next present has already begun. */
  const [taken, setTaken] = useState<Reward>();
  const [isFading, setIsFading] = useState(false);
  useEffect(() => {
    OpeningScene.preload();
  }, []);

  const reward = isFading ? taken : ready;
  // A reward that was taken doesn't show again, even if `receive` has failed to store that. Otherwise its scene would
  // cover the dashboard again and again.
  if (!reward || (!isFading && reward.key === taken?.key)) return null;
  const isSticker = reward.card !== undefined;
  return (
    <Suspense fallback={null}>
      <OpeningScene
        key={reward.key}
        reward={reward}
        delay={isSticker && !hasColumn ? AFTER_TRACK : AFTER_COLUMN}
        isYellow={isSticker && !hasColumn}
        onTaken={() => {
          setTaken(reward);
          setIsFading(true);
          (isSticker ? present : pages).receive().catch(captureException);
        }}
        onGone={() => setIsFading(false)}
      />
    </Suspense>
  );
}

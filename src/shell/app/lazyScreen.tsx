/*
 * Wraps a loader in a component that shows a waiting view, then the loaded screen or a view with a
 * retry. The loaded component lives in the closure, shared by preload and the mounted copies, so a
 * mount after a successful load renders it at once.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { captureException } from '#/platform/crashReports';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { LoadingView } from './LoadingView';

type LazyScreen<Props> = ComponentType<Props> & { preload(): Promise<void> };

/** A screen whose code comes on first use. When that fails (no network), the child can try again. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType = LoadingView,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;

  const loadOnce = async () => {
    // Assigned only on success, so after a rejection the next call runs load again.
    loaded ??= await load();
    return loaded;
  };

  function Lazy(props: Props) {
    const [Screen, setScreen] = useState<ComponentType<Props> | undefined>(() => loaded);
    const [attempt, setAttempt] = useState(0);
    const [failedAttempt, setFailedAttempt] = useState<number>();

    useEffect(() => {
      if (Screen) return;
      let isShown = true;
      loadOnce().then(
        found => {
          // Wrapped in a function, since React would call a bare component as a state updater.
          if (isShown) setScreen(() => found);
        },
        error => {
          captureException(error);
          if (isShown) setFailedAttempt(attempt);
        },
      );
      return () => {
        isShown = false;
      };
    }, [Screen, attempt]);

    if (Screen) return <Screen {...props} />;
    // Attempt 0 fails: 0 === 0 shows the retry. Pressing it makes attempt 1, so Waiting returns
    // and the effect reruns.
    if (failedAttempt === attempt) return <LoadFailedView onRetry={() => setAttempt(attempt + 1)} />;
    return <Waiting />;
  }

  return Object.assign(Lazy, {
    preload: async () => {
      // The screen itself shows and reports a failure.
      await loadOnce().catch(() => {});
    },
  });
}

import { type ComponentType, useEffect, useState } from 'react';
import type { ModalProps } from '#/core/modals/modals';
import { NavigationService } from '#/core/navigation/NavigationService';
import { captureException } from '#/platform/crashReports';
import { LostCodeView } from '#/shared/LostCodeView';
import { LoadingView } from './LoadingView';

/** Milliseconds after which another try is offered. On a bad line a browser may wait for minutes before it gives up. */
const PATIENCE = 12_000;

type LazyScreen<Props> = ComponentType<Props> & { preload(): Promise<void> };

/** A screen or modal whose code is loaded when it is first shown. If that fails, the child can try again or leave. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType = LoadingView,
): LazyScreen<Props> {
  let loaded: ComponentType<Props> | undefined;

  const loadOnce = async () => {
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
          if (isShown) setScreen(() => found);
        },
        error => {
          captureException(error);
          if (isShown) setFailedAttempt(attempt);
        },
      );
      const timer = setTimeout(() => setFailedAttempt(attempt), PATIENCE);
      return () => {
        isShown = false;
        clearTimeout(timer);
      };
    }, [Screen, attempt]);

    if (Screen) return <Screen {...props} />;
    if (failedAttempt === attempt) {
      const goBack = NavigationService.canGoBack() ? () => NavigationService.goBack() : undefined;
      const { onClose = goBack } = props as Partial<ModalProps>;
      return <LostCodeView onRetry={() => setAttempt(attempt + 1)} onClose={onClose} />;
    }
    return <Waiting />;
  }

  return Object.assign(Lazy, {
    preload: async () => {
      // The screen itself shows and reports a failure.
      await loadOnce().catch(() => {});
    },
  });
}

import { type ComponentType, lazy } from 'react';
import { loadPatiently } from './loadPatiently';

/** A topic's view whose code is loaded separately. After `preload` it opens without a moment of waiting. */
export function lazyTopic<Props>(load: () => Promise<ComponentType<Props>>) {
  let ready: { default: ComponentType<Props> } | undefined;
  const preload = async () => {
    ready ??= await loadPatiently(load);
    return ready;
  };
  // React shows the spinner for a third of a second when it gets a promise, even a resolved one. This object calls back
  // at once.
  // biome-ignore lint/suspicious/noThenProperty: React asks for something to wait for, and this one needs no waiting.
  const answerAtOnce = { then: (use: (found: typeof ready) => void) => use(ready) } as ReturnType<typeof preload>;
  return Object.assign(
    lazy(() => (ready ? answerAtOnce : preload())),
    { preload },
  );
}

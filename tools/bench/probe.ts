/** Functions and times that the bench reads in the page. */
export interface Probe {
  /** When the finger came down; 0 until it does. */
  pressedAt: number;
  /** When each sound began. */
  sounds: number[];
  /** Time spent in tasks of more than 50 ms, which a finger would feel. */
  longTasks: number;
  /** The time at which something that fits the selector is on the screen and would take a press. */
  whenPressable(selector: string): Promise<number>;
  /** The time at which every picture on the screen is there. */
  whenPicturesCame(): Promise<number>;
  /** Watches the frames until the returned function is called. */
  watchFrames(): () => { shown: number; late: number };
}

declare global {
  interface Window {
    probe: Probe;
  }
}

/** Runs in the page before the app does, so it must not use anything from outside. */
export function installProbe(): void {
  const PATIENCE = 30_000;
  const isPressable = (element: Element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const hit = width > 0 && document.elementFromPoint(x + width / 2, y + height / 2);
    return Boolean(hit && element.contains(hit));
  };

  /** Resolves one frame after `isSo` has become true, as the screen shows it only then. */
  const waitFor = (isSo: () => boolean, what: string) =>
    new Promise<number>((resolve, reject) => {
      const giveUpAt = performance.now() + PATIENCE;
      const look = (now: number) => {
        if (isSo()) requestAnimationFrame(resolve);
        else if (now > giveUpAt) reject(new Error(`Waited in vain: ${what}`));
        else requestAnimationFrame(look);
      };
      look(0);
    });
  const isMissing = (picture: HTMLImageElement) => {
    const { left, right, top, bottom } = picture.getBoundingClientRect();
    return !picture.complete && right > 0 && bottom > 0 && left < innerWidth && top < innerHeight;
  };

  window.probe = {
    pressedAt: 0,
    sounds: [],
    longTasks: 0,
    whenPressable: selector => waitFor(() => [...document.querySelectorAll(selector)].some(isPressable), selector),
    whenPicturesCame: () => waitFor(() => ![...document.images].some(isMissing), 'all pictures'),
    watchFrames: () => {
      const times: number[] = [];
      let frame = requestAnimationFrame(function note(time) {
        times.push(time);
        frame = requestAnimationFrame(note);
      });
      return () => {
        cancelAnimationFrame(frame);
        const gaps = times.slice(1).map((time, index) => time - times[index]);
        return { shown: gaps.length, late: gaps.reduce((sum, gap) => sum + Math.round(gap / (1000 / 60)) - 1, 0) };
      };
    },
  };
  const notePress = () => {
    window.probe.pressedAt ||= performance.now();
  };
  // Some measurements press by a click event, without a pointer.
  for (const event of ['pointerdown', 'click']) window.addEventListener(event, notePress, { capture: true });
  const { start } = AudioBufferSourceNode.prototype;
  AudioBufferSourceNode.prototype.start = function (...args) {
    window.probe.sounds.push(performance.now());
    start.apply(this, args);
  };
  new PerformanceObserver(list => {
    for (const { duration } of list.getEntries()) window.probe.longTasks += duration;
  }).observe({ type: 'longtask', buffered: true });
}

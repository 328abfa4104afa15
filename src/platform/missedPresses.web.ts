/** So far, in points, a finger may slide and still press. */
const SLIDE = 20;
/** What every browser takes for a press, in points and milliseconds. */
const STILL = 5;
const SHORT = 300;
/** A list that still moved so long before a finger came down is only held by it. */
const LIST_STOPS = 100;
/** What lies there for so long before another finger plays only holds the tablet. */
const RESTS = 700;
/** Clicks this near and quick are counted, as browsers count theirs. */
const SAME_SPOT = 24;
const QUICK = 500;

/** These press, play and open keyboards in ways no script can. */
const LEFT_TO_BROWSER = 'input, textarea, select, label, video, audio, iframe, :disabled';
const CONTROL = 'button, a, [tabindex]';
const DRAWN_CONTROL = ['checkbox', 'radio', 'switch', 'tab', 'link'].map(role => `div[role=${role}]`).join();

interface Finger {
  target: Element;
  x: number;
  y: number;
  since: number;
  /** No other finger lies on the glass. */
  isAlone: boolean;
  pointer?: number;
  touch?: number;
}

/**
 * Browsers make a click of a single finger's short and still tap, and of keys on real buttons only. Everything else
 * that is a press on phones becomes a click here: children rest a thumb on the glass, hold on and slide.
 */
export function answerMissedPresses(): void {
  pressWithEveryFinger();
  pressWithKeys();
}

/**
 * Two kinds of events tell of a finger, and neither of all: while the first one lies in another frame, browsers report
 * the others as pointers only, and after a list was pulled as touches only.
 */
function pressWithEveryFinger(): void {
  let fingers: Finger[] = [];
  let lastScroll = { list: document as Node, time: Number.NEGATIVE_INFINITY };

  let lastClick = new MouseEvent('click');

  const press = ({ target, since }: Finger, clientX: number, clientY: number) => {
    const isScrolled = lastScroll.list.contains(target) && lastScroll.time > since - LIST_STOPS;
    if (isScrolled) return;
    const isQuick = performance.now() - lastClick.timeStamp < QUICK;
    const isNear = Math.hypot(clientX - lastClick.clientX, clientY - lastClick.clientY) < SAME_SPOT;
    const detail = isQuick && isNear ? lastClick.detail + 1 : 1;
    const place = { clientX, clientY, view: window, bubbles: true, cancelable: true, composed: true };
    target.dispatchEvent(new MouseEvent('click', { ...place, detail }));
  };
  const lift = (finger: Finger, { clientX, clientY }: { clientX: number; clientY: number }, event: Event) => {
    fingers = fingers.filter(one => one !== finger && event.timeStamp - one.since < RESTS);
    const { target, x, y, since, isAlone } = finger;
    const slide = Math.hypot(clientX - x, clientY - y);
    const isBrowsers = isAlone && slide < STILL && event.timeStamp - since < SHORT;
    if (isBrowsers || slide > SLIDE || target.closest(LEFT_TO_BROWSER)) return;
    // Meanwhile another finger may have opened something over it.
    if (document.elementFromPoint(x, y)?.closest(CONTROL) !== target.closest(CONTROL)) return;
    // Or some browsers would press once more.
    if (event.cancelable) event.preventDefault();
    // Whether a slide has moved a list is known with the next picture.
    if (slide < STILL) press(finger, clientX, clientY);
    else requestAnimationFrame(() => press(finger, clientX, clientY));
  };

  window.addEventListener(
    'scroll',
    ({ target, timeStamp }) => {
      lastScroll = { list: target as Node, time: timeStamp };
    },
    true,
  );
  window.addEventListener(
    'click',
    event => {
      lastClick = event;
    },
    true,
  );
  window.addEventListener(
    'pointerdown',
    event => {
      if (event.pointerType !== 'touch') return;
      const { target, clientX: x, clientY: y, timeStamp: since, isPrimary: isAlone, pointerId: pointer } = event;
      fingers = isAlone ? [] : fingers.map(finger => ({ ...finger, isAlone: false }));
      fingers.push({ target: target as Element, x, y, since, isAlone, pointer });
    },
    true,
  );
  window.addEventListener(
    'touchstart',
    ({ changedTouches, timeStamp: since }) => {
      for (const { identifier: touch, target, clientX: x, clientY: y } of changedTouches) {
        const known = fingers.find(finger => finger.target === target && finger.touch === undefined);
        if (known) known.touch = touch;
        else fingers.push({ target: target as Element, x, y, since, isAlone: false, touch });
      }
    },
    { capture: true, passive: true },
  );
  // After the app's own listeners, as the browser's click would come.
  window.addEventListener('pointerup', event => {
    const finger = fingers.find(({ pointer }) => pointer === event.pointerId);
    if (finger && finger.touch === undefined && !finger.isAlone) lift(finger, event, event);
  });
  window.addEventListener(
    'touchend',
    event => {
      for (const touch of event.changedTouches) {
        const finger = fingers.find(one => one.touch === touch.identifier);
        if (finger) lift(finger, touch, event);
      }
    },
    { passive: false },
  );
}

/** What isn't a real button hears Enter and the space bar, too. */
function pressWithKeys(): void {
  const press = (event: KeyboardEvent) => {
    const { target, key, repeat, altKey, ctrlKey, metaKey } = event;
    if ((key !== ' ' && key !== 'Enter') || altKey || ctrlKey || metaKey) return;
    if (!(target instanceof HTMLElement) || !target.matches(DRAWN_CONTROL)) return;
    event.preventDefault();
    event.stopPropagation();
    if (!repeat) target.click();
  };
  window.addEventListener('keydown', press, true);
}

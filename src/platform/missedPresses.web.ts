/** A finger may slide this many points and still press. */
const SLIDE = 20;
/** A touch that moves less than `STILL` points and takes less than `SHORT` milliseconds is a click in every browser. */
const STILL = 5;
const SHORT = 300;
/** When a list has moved within this many milliseconds before a touch, the touch only stops the list. */
const LIST_STOPS = 100;
/** A finger that has lain there for this many milliseconds when another one is lifted only holds the tablet. */
const RESTS = 700;
/** A click within this many points and milliseconds of the last one counts as a double click, as in browsers. */
const SAME_SPOT = 24;
const QUICK = 500;

/** Here only the browser makes clicks: a script can't open the keyboard or start a film as a touch does. */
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
 * Browsers make clicks only of a short and still tap with a single finger, and of keys on real buttons. This makes
 * clicks of everything else that is a press on phones: children rest a thumb on the glass, press long and slide.
 */
export function answerMissedPresses(): void {
  pressWithEveryFinger();
  pressWithKeys();
}

/**
 * Listens to pointer events and to touch events, since neither tell of all fingers. While the first finger lies in
 * another frame, browsers send only pointer events for the others; after a list was dragged, only touch events.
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
    const isClickedByBrowser = isAlone && slide < STILL && event.timeStamp - since < SHORT;
    if (isClickedByBrowser || slide > SLIDE || target.closest(LEFT_TO_BROWSER)) return;
    // Meanwhile another finger may have opened something over the pressed control.
    if (document.elementFromPoint(x, y)?.closest(CONTROL) !== target.closest(CONTROL)) return;
    // Keeps some browsers from making a second click.
    if (event.cancelable) event.preventDefault();
    // Only in the next frame is it known whether the slide has moved a list.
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
  // Not in the capture phase: the click comes after the app's own listeners, as the browser's would.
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

/** Lets Enter and the space bar press controls that are no real buttons, such as tabs and switches. */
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

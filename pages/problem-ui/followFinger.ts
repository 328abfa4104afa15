import type { Point } from '#contract/arrange';

interface Listeners {
  onLift(finger: Point): void;
  onMove(finger: Point): void;
  /** `isDone` is false if the finger hasn't moved, or if the system has ended the touch. */
  onDrop(isDone: boolean): void;
  /** A press without a move, or from the keyboard. */
  onPress(): void;
}

/** A finger on a small screen trembles this much, in pixels, without meaning to drag. */
const TREMBLE = 7;

export function followFinger(element: HTMLElement, { onLift, onMove, onDrop, onPress }: Listeners): void {
  let start: Point | null = null;
  // The finger that holds the piece. Other fingers may rest on the screen.
  let pointer = 0;
  let isMoving = false;

  element.addEventListener('pointerdown', event => {
    if (start || event.button > 0) return;
    pointer = event.pointerId;
    start = { x: event.clientX, y: event.clientY };
    isMoving = false;
    element.setPointerCapture(pointer);
    onLift(start);
  });
  element.addEventListener('pointermove', event => {
    if (!start || event.pointerId !== pointer) return;
    const finger = { x: event.clientX, y: event.clientY };
    isMoving ||= Math.hypot(finger.x - start.x, finger.y - start.y) > TREMBLE;
    if (isMoving) onMove(finger);
  });
  const end = (event: PointerEvent) => {
    if (!start || event.pointerId !== pointer) return;
    const isDone = event.type === 'pointerup';
    start = null;
    onDrop(isDone && isMoving);
    if (isDone && !isMoving) onPress();
  };
  element.addEventListener('pointerup', end);
  element.addEventListener('pointercancel', end);
  // Clicks without a pointer come from a keyboard or a screen reader.
  element.addEventListener('click', event => event.detail === 0 && onPress());
}

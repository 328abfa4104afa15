/**
 * Calls `press` as soon as the finger comes down. Small children take long to lift it, and a game that waits for that
 * seems not to react.
 */
export function onPress(element: HTMLElement, press: () => void): void {
  element.addEventListener('pointerdown', event => event.button === 0 && press());
  // Clicks without a pointer come from a keyboard or a screen reader.
  element.addEventListener('click', event => event.detail === 0 && press());
}

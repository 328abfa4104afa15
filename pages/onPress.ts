/** Answers when the finger comes down: small children hold on, and a press that waits for the end feels dead. */
export function onPress(element: HTMLElement, press: () => void): void {
  element.addEventListener('pointerdown', event => event.button === 0 && press());
  // Only the keyboard presses without a pointer.
  element.addEventListener('click', event => event.detail === 0 && press());
}

/** Plays the animation of a class from its beginning. */
export function replay(element: HTMLElement, name: string): void {
  element.classList.remove(name);
  // Asking for its size makes the browser notice.
  void element.offsetWidth;
  element.classList.add(name);
}

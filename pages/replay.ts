/** Plays the animation of a class from its beginning. */
export function replay(element: HTMLElement, name: string): void {
  element.classList.remove(name);
  // Reading the size makes the browser apply the removal. Otherwise it would play nothing.
  void element.offsetWidth;
  element.classList.add(name);
}

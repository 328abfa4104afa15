/** Below a field there is usually the button that sends it: it comes along where there is room. */
const WITH_BUTTON = 84;

/**
 * How far a screen moves up so that its field is seen above the keyboard: never so far that the field leaves it at the
 * top, nor further than the keyboard is high. All from the screen's own top.
 */
export function getKeyboardLift(
  field: { top: number; height: number },
  keyboardTop: number,
  screenHeight: number,
): number {
  const wanted = field.top + field.height + WITH_BUTTON - keyboardTop;
  return Math.max(0, Math.min(wanted, field.top, screenHeight - keyboardTop));
}

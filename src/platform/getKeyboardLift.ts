/** Room below the field for the button that usually follows it. The button stays in view, too, if there is space. */
const WITH_BUTTON = 84;

/**
 * How far a screen moves up so that its field is seen above the keyboard: never so far that the field leaves it at the
 * top, nor further than the keyboard is high. All places are measured from the top of the screen.
 */
export function getKeyboardLift(
  field: { top: number; height: number },
  keyboardTop: number,
  screenHeight: number,
): number {
  const wanted = field.top + field.height + WITH_BUTTON - keyboardTop;
  return Math.max(0, Math.min(wanted, field.top, screenHeight - keyboardTop));
}

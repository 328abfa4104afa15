/** Makes a card a little smaller while a finger presses it. */
export const pressedLook = ({ pressed }: { pressed: boolean }) =>
  pressed ? { transform: [{ scale: 0.96 }] } : undefined;

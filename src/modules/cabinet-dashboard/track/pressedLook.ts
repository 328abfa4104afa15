/** A card gives way a little under the finger. */
export const pressedLook = ({ pressed }: { pressed: boolean }) =>
  pressed ? { transform: [{ scale: 0.96 }] } : undefined;

/** Remembers which borders of the child's picture are new. */
export const AvatarBorderService = {
  watch(): void {},
};

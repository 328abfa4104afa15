/** The screens of the game; the first one shows everybody whom the child has dressed. */
export type DressUpRoutes = {
  List: undefined;
  Marionette: { id: string };
  /** With the picture that was taken last, if that led here. */
  Library: { latest: string } | undefined;
};

/** The child's colouring pages in one row. */
export function Art() {
  return null;
}

/** Today's booked time by category, over every screen. */
export function DeveloperTime() {
  return null;
}

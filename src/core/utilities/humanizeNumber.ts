/** Sets thousands apart by a narrow space that never breaks the line. */
export function humanizeNumber(number: number): string {
  return String(number).replace(/\B(?=(\d{3})+(?!\d))/g, '\u202F');
}

/** Whether the longer list holds all of the shorter one. */
export function checkArrayNumberContains(a: readonly number[], b: readonly number[]): boolean {
  const [shorter, longer] = a.length <= b.length ? [a, b] : [b, a];
  return shorter.every(element => longer.includes(element));
}

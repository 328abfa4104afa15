import { randomUuid } from '#/platform/randomUuid';

/** 1970 in the time of these ids, which count tenths of a microsecond from the year 1582. */
const EPOCH = 122_192_928_000_000_000n;

/** A UUID of version 1, which tells when it was made, with random bits in place of the device's address. */
export function createTimeId(now = Date.now()): string {
  const ticks = (EPOCH + BigInt(now) * 10_000n).toString(16).padStart(15, '0');
  const [, , , clock, node] = randomUuid().split('-');
  // An odd first byte tells that the node is no real address.
  const first = (Number.parseInt(node.slice(0, 2), 16) | 1).toString(16).padStart(2, '0');
  return `${ticks.slice(7)}-${ticks.slice(3, 7)}-1${ticks.slice(0, 3)}-${clock}-${first}${node.slice(2)}`;
}

/** A text for sorting: in alphabetical order the oldest id comes first. */
export function getAge(timeId: string): string {
  const [low, middle, high] = timeId.split('-');
  return `${high}${middle}${low}`;
}

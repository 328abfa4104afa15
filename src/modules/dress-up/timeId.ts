import { randomUuid } from '#/platform/randomUuid';

/** 1970 in the time of these ids, which count tenths of a microsecond from the year 1582. */
const EPOCH = 122_192_928_000_000_000n;

/** A UUID of version 1: it tells when it was made. */
export function createTimeId(): string {
  const ticks = (EPOCH + BigInt(Date.now()) * 10_000n).toString(16).padStart(15, '0');
  return `${ticks.slice(7)}-${ticks.slice(3, 7)}-1${ticks.slice(0, 3)}-${randomUuid().slice(19)}`;
}

/** Texts that sort by age, the oldest first. */
export function getAge(timeId: string): string {
  const [low, middle, high] = timeId.split('-');
  return `${high}${middle}${low}`;
}

import { i18n } from '../language/i18n';

const MINUTE = 60;
const HOUR = 3600;

/** Tells a length of time in its largest whole unit: "45 sec.", "2 min.", "1 hr." */
export function durationSecondsConverter(seconds = 0): string {
  if (seconds < MINUTE) return `${seconds} ${i18n.t('shared:kNumbers.sec')}.`;
  if (seconds < HOUR) return `${Math.floor(seconds / MINUTE)} ${i18n.t('shared:kNumbers.min')}.`;
  return `${Math.floor(seconds / HOUR)} ${i18n.t('shared:kNumbers.hour')}.`;
}

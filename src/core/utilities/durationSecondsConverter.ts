import { i18n } from '../language/i18n';

const MINUTE = 60;
const HOUR = 3600;

/** Tells a length of time in whole minutes, or in seconds below one: "45 sec.", "2 min.", "1 hr 59 min." */
export function durationSecondsConverter(seconds = 0): string {
  if (seconds < MINUTE) return `${seconds} ${i18n.t('shared:kNumbers.sec')}.`;
  const hours = Math.floor(seconds / HOUR);
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  const parts = [
    hours && `${hours} ${i18n.t('shared:kNumbers.hour')}`,
    minutes && `${minutes} ${i18n.t('shared:kNumbers.min')}`,
  ];
  return `${parts.filter(Boolean).join(' ')}.`;
}

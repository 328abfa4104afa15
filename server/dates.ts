/** The day of a moment in a time zone, "YYYY-MM-DD". */
export function dayIn(timezone: string, moment: number): string {
  return new Intl.DateTimeFormat('en-CA', {
    timeZone: timezone,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
  }).format(moment);
}

/** Noon of a day with its offset: reads as that very day wherever it is read. */
export function noonOf(day: string, timezone: string): string {
  const offset = new Intl.DateTimeFormat('en', { timeZone: timezone, timeZoneName: 'longOffset' })
    .formatToParts(new Date(`${day}T12:00:00Z`))
    .find(part => part.type === 'timeZoneName')!
    .value.slice(3);
  return `${day}T12:00:00${offset || 'Z'}`;
}

/** The app asks for ranges by day ("2027-01-31", the child's own) or by moment ("2027-01-31 21:00:00", UTC). */
export function dayOf(text: string, timezone: string): string {
  return text.length > 10 ? dayIn(timezone, momentOf(text)) : text;
}

export const momentOf = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`);

let known: { offset: number; name: string } | undefined;

/**
 * The device's time zone, such as "Europe/Berlin". Phones take long to find its name, so the name is kept until the
 * offset from UTC changes.
 */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (known?.offset !== offset) known = { offset, name: Intl.DateTimeFormat().resolvedOptions().timeZone ?? '' };
  return known.name;
}

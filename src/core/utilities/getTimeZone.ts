let known: { offset: number; name: string } | undefined;

/**
 * Where the device is now, as "Europe/Berlin". Phones take long to find the name, so it is kept while the clock agrees.
 */
export function getTimeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (known?.offset !== offset) known = { offset, name: Intl.DateTimeFormat().resolvedOptions().timeZone ?? '' };
  return known.name;
}

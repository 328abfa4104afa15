const readParts = (version: string) => version.split('.').map(part => Number.parseInt(part, 10) || 0);

/** Compares versions part by part as numbers: 2.10.0 is newer than 2.9.5. */
export function isVersionAtLeast(version: string, minimum: string): boolean {
  const parts = readParts(version);
  const minimumParts = readParts(minimum);
  for (let index = 0; index < Math.max(parts.length, minimumParts.length); index += 1) {
    const difference = (parts[index] ?? 0) - (minimumParts[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return true;
}

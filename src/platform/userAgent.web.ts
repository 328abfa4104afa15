/** A browser introduces itself and lets no page speak for it. */
export function getUserAgentHeader(_userAgent: string): Record<string, string> {
  return {};
}

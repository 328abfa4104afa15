/** The header by which a request names the app to the server. */
export function getUserAgentHeader(userAgent: string): Record<string, string> {
  return { 'User-Agent': userAgent };
}

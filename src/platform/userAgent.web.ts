/** Browsers set this header themselves. A page can't change it. */
export function getUserAgentHeader(_userAgent: string): Record<string, string> {
  return {};
}

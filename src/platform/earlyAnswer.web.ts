declare global {
  interface Window {
    earlyAnswer?: { address: string; authorization: string; response: Promise<Response | undefined> };
  }
}

/** What the page asked for while the script was still coming (public/index.html), once and for the same account only. */
export function takeEarlyAnswer(address: string, authorization: string): Promise<Response | undefined> | undefined {
  const early = window.earlyAnswer;
  window.earlyAnswer = undefined;
  return early?.address === address && early.authorization === authorization ? early.response : undefined;
}

declare global {
  interface Window {
    earlyAnswers?: Record<string, { authorization?: string; text: Promise<string | undefined> }>;
  }
}

/** What the page asked for while the script was still coming (public/index.html), once and for the same account only. */
export async function takeEarlyAnswer(address: string, authorization?: string): Promise<Response | undefined> {
  const early = window.earlyAnswers?.[address];
  if (!early) return undefined;
  delete window.earlyAnswers?.[address];
  const text = early.authorization === authorization ? await early.text : undefined;
  return text === undefined ? undefined : new Response(text);
}

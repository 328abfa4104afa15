declare global {
  interface Window {
    earlyAnswers?: Record<string, { authorization?: string; locale: string; text: Promise<string | undefined> }>;
  }
}

/**
 * The answer to a request that `public/index.html` sent while the app's script was still loading. Each answer is given
 * only once, and only for the same account and language.
 */
export async function takeEarlyAnswer(
  address: string,
  authorization?: string,
  locale?: string,
): Promise<Response | undefined> {
  const early = window.earlyAnswers?.[address];
  if (!early) return undefined;
  delete window.earlyAnswers?.[address];
  const isSame = early.authorization === authorization && (!locale || early.locale === locale);
  const text = isSame ? await early.text : undefined;
  return text === undefined ? undefined : new Response(text);
}

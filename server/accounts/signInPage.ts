import { say } from '../texts/say';

/**
 * Takes the place of another company's sign-in page. The identity is a secret in this browser's storage. "Sign in" uses
 * it again and finds its account (or gets a sample account, as phones forget the storage). "New account" makes another
 * identity, and the third button shows what a refusal looks like.
 */
export function drawSignInPage(name: string, network: string, ticket: string, locale: string): string {
  const text = (phrase: string) => say(locale, phrase);
  return `<!doctype html>
<html lang="${locale}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${name}</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-content: center; gap: 14px; padding: 32px;
    box-sizing: border-box; font: 600 18px/1.4 Nunito, system-ui, sans-serif; color: #39414b; text-align: center }
  h1 { margin: 0; font-size: 28px }
  p { margin: 0 0 18px; max-width: 300px; font-weight: 400 }
  button { font: inherit; padding: 14px 24px; border: 0; border-radius: 27px; background: #6ec161; color: #fff }
  button.quiet { background: #eaf0f6; color: #39414b }
</style>
<h1>${name}</h1>
<p>${text('This home server stands in for the real sign-in. Nothing leaves your network.')}</p>
<button id="known">${text('Sign in')}</button>
<button id="new">${text('New account')}</button>
<button id="refuse" class="quiet">${text('Refuse')}</button>
<script>
  const KEY = 'practice-identity:${network}';
  const tell = message => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else window.parent.postMessage(text, window.origin);
  };
  const makeIdentity = () =>
    Array.from(crypto.getRandomValues(new Uint8Array(24)), byte => byte.toString(16).padStart(2, '0')).join('');
  const finish = async (identity, wantsKnown) => {
    const answer = await fetch('/auth/social-network/${network}/finish', {
      method: 'POST',
      headers: { 'content-type': 'application/json', locale: '${locale}' },
      body: JSON.stringify({ ticket: '${ticket}', identity, wantsKnown }),
    });
    const body = await answer.json();
    if (!answer.ok) return tell({ errorMessage: body.message, socialName: '${name}' });
    localStorage.setItem(KEY, identity);
    tell({
      refreshToken: body.refresh_token,
      accessToken: body.access_token,
      alreadyRegistered: body.already_registered,
    });
  };
  document.getElementById('known').onclick = () => finish(localStorage.getItem(KEY) ?? makeIdentity(), true);
  document.getElementById('new').onclick = () => finish(makeIdentity(), false);
  document.getElementById('refuse').onclick = () =>
    tell({ errorMessage: ${JSON.stringify(text('The sign-in was refused.'))}, socialName: '${name}' });
</script>
</html>`;
}

import { drawPage } from '../pages/drawPage';
import { say } from '../texts/say';

export const LINK_IS_OVER = 'This link no longer works. Ask for a new e-mail in the app.';

/** Asks for the new password. `code` is the one in the letter, or null if it is used or too old. */
export function drawNewPasswordPage(code: string | null, locale: string): string {
  const text = (phrase: string) => say(locale, phrase);
  const title = text('New password');
  if (!code) return drawPage(title, [`<p>${text(LINK_IS_OVER)}</p>`], locale);
  return drawPage(
    title,
    [
      `<style>
  form { display: grid; gap: 14px; width: min(320px, 80vw) }
  input, button { font: inherit; padding: 12px 18px; border-radius: 18px; box-sizing: border-box; width: 100% }
  input { border: 3px solid #c5d0e7; background: #fff; color: inherit }
  button { border: 0; background: #238556; color: #fff; font-weight: 700 }
</style>
<form>
  <input type="password" name="password" aria-label="${title}" aria-describedby="hint" autocomplete="new-password"
    minlength="6" maxlength="200" required autofocus>
  <button>${text('Save')}</button>
</form>
<p id="hint" role="status">${text('Use six characters or more')}</p>
<script>
  const form = document.querySelector('form');
  const hint = document.getElementById('hint');
  form.onsubmit = async event => {
    event.preventDefault();
    const button = form.querySelector('button');
    button.disabled = true;
    try {
      const answer = await fetch('/auth/new-password', {
        method: 'POST',
        headers: { 'content-type': 'application/json', locale: '${locale}' },
        body: JSON.stringify({ code: '${code}', password: form.password.value }),
      });
      hint.textContent = answer.ok
        ? ${JSON.stringify(text('Your new password is saved. Now use it to sign in to the app.'))}
        : (await answer.json()).message;
      if (answer.status < 500) form.remove();
    } catch {
      hint.textContent = ${JSON.stringify(text('The server can’t be reached. Try again.'))};
    }
    button.disabled = false;
  };
</script>`,
    ],
    locale,
  );
}

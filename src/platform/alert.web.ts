import type { AlertButton } from './alert';

const STYLE = `
.alert { border: 0; border-radius: 24px; padding: 24px; width: min(340px, 80vw); box-sizing: border-box; text-align: center;
  font: 16px/1.4 NunitoRegular, system-ui, sans-serif; white-space: pre-line; color: #3c3654; box-shadow: 0 6px 0 #d9d3f5, 0 18px 40px rgba(30, 20, 80, .25) }
.alert::backdrop { background: rgba(40, 30, 90, .45) }
.alert h2 { margin: 0 0 8px; font: 20px/1.3 NunitoExtraBoldRegular, system-ui, sans-serif }
.alert p { margin: 0 0 20px }
.alert div { display: flex; gap: 12px; flex-wrap: wrap }
.alert button { flex: 1; min-height: 48px; border: 0; border-radius: 16px; padding: 8px 16px; font: 16px/1.4 NunitoExtraBoldRegular, system-ui, sans-serif; cursor: pointer;
  color: #fff; background: #7446ee; box-shadow: 0 4px 0 #5630bd }
.alert button + button { color: #5630bd; background: #ece7fd; box-shadow: 0 4px 0 #cfc4f7 }
.alert button:active { transform: translateY(3px); box-shadow: none }
@media (min-width: 600px) and (min-height: 600px) { .alert { zoom: 1.5 } }
`;

/** Alerts that were asked for while another one is open wait for their turn. */
const waiting: (() => void)[] = [];

/** A `dialog` element, since browsers' own alerts stop the app while they show, and can't name their buttons. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]): void {
  waiting.push(() => openDialog(title, message, buttons));
  if (waiting.length === 1) waiting[0]();
}

function openDialog(title: string, message: string | undefined, buttons: AlertButton[]): void {
  const dialog = document.createElement('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  const style = element('style', STYLE);
  const row = document.createElement('div');
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.addEventListener('click', () => {
      dialog.close();
      onPress?.();
    });
    row.append(button);
  }
  dialog.append(style, element('h2', title), element('p', message ?? ''), row);
  dialog.addEventListener('cancel', event => {
    event.preventDefault();
    // Like on phones, a question with two answers can't be left without one.
    if (buttons.length === 1) row.querySelector('button')?.click();
  });
  dialog.addEventListener('close', () => {
    dialog.remove();
    waiting.shift();
    waiting[0]?.();
  });
  document.body.append(dialog);
  dialog.showModal();
}

function element(tag: string, text: string): HTMLElement {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}

import { answerMissedPresses } from '#/platform/missedPresses.web';
import type { LocalPageMessage } from '#contract/pageMessages';

declare global {
  interface Window {
    /** Only in the web view of phones. */
    ReactNativeWebView?: { postMessage(text: string): void };
  }
}

/** Sends a message to the app: on phones to the web view, in browsers to the window around this frame. */
export function sendToApp(message: LocalPageMessage): void {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, window.location.origin);
}

export function listenToApp<Message extends LocalPageMessage>(onMessage: (message: Message) => void): void {
  const receive = (event: Event) => {
    const { data, source } = event as MessageEvent;
    // In browsers only the app's window may send messages. On phones the app's messages have no sender, unlike those of
    // frames in this page.
    if (source !== (window.ReactNativeWebView ? null : window.parent)) return;
    if (typeof data === 'string') onMessage(JSON.parse(data));
  };
  window.addEventListener('message', receive);
  // Android's web view sends its messages to the document.
  if (window.ReactNativeWebView) document.addEventListener('message', receive);
}

window.addEventListener('error', event => {
  sendToApp({ type: 'webview-error', data: { msg: event.message, line: event.lineno, file: event.filename } });
});

answerMissedPresses();

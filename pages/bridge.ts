import { answerMissedPresses } from '#/platform/missedPresses.web';
import type { LocalPageMessage } from '#contract/pageMessages';

declare global {
  interface Window {
    /** Given by the web view on phones. */
    ReactNativeWebView?: { postMessage(text: string): void };
  }
}

/** Speaks to the app around this page: a web view on phones, the window above this frame in a browser. */
export function sendToApp(message: LocalPageMessage): void {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, window.location.origin);
}

export function listenToApp<Message extends LocalPageMessage>(onMessage: (message: Message) => void): void {
  const receive = (event: Event) => {
    const { data, source } = event as MessageEvent;
    // In a browser only the app's own window may speak; a phone's web view names no sender, as frames do.
    if (source !== (window.ReactNativeWebView ? null : window.parent)) return;
    if (typeof data === 'string') onMessage(JSON.parse(data));
  };
  window.addEventListener('message', receive);
  // Android's web view delivers to the document.
  if (window.ReactNativeWebView) document.addEventListener('message', receive);
}

window.addEventListener('error', event => {
  sendToApp({ type: 'webview-error', data: { msg: event.message, line: event.lineno, file: event.filename } });
});

answerMissedPresses();

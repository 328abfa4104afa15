import type { FindTheNumberPageInput, FindTheNumberPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { BalloonsView } from './BalloonsView';
import './find-the-number.css';

const send = (message: FindTheNumberPageOutput) => sendToApp(message);
let view: BalloonsView | undefined;

listenToApp<FindTheNumberPageInput>(({ type, data }) => {
  if (type !== 'config') return;
  view?.destroy();
  view = new BalloonsView(document.body, data.number, send);
});
send({ type: 'webview-load' });

import type { CountAndSelectPageInput, CountAndSelectPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { BallsView } from './BallsView';
import './count-and-select.css';

const send = (message: CountAndSelectPageOutput) => sendToApp(message);
let view: BallsView | undefined;

listenToApp<CountAndSelectPageInput>(({ type, data }) => {
  if (type !== 'config') return;
  view?.destroy();
  view = new BallsView(document.body, data.ballCount, send);
});
send({ type: 'webview-load' });

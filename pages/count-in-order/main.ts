import type { CountInOrderPageInput, CountInOrderPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { SceneView } from './SceneView';
import './count-in-order.css';

const send = (message: CountInOrderPageOutput) => sendToApp(message);
let view: SceneView | undefined;

listenToApp<CountInOrderPageInput>(({ type, data }) => {
  if (type !== 'config') return;
  view?.destroy();
  view = new SceneView(document.body, data, send);
});
send({ type: 'webview-load' });

import type { TracePageInput, TracePageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { FigureView } from './FigureView';
import './trace.css';

const send = (message: TracePageOutput) => sendToApp(message);
let view: FigureView | undefined;

listenToApp<TracePageInput>(({ type, data }) => {
  if (type !== 'text') return;
  view?.destroy();
  view = new FigureView(document.body, data, send);
});
send({ type: 'load' });

/*
 * Lets app messages create, restart or remove a single figure view, which reports back through
 * `send`.
 */
import type { OneLinePageInput, OneLinePageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { FigureView } from './FigureView';
import { readFigure } from './judge';
import './one-line.css';

const send = (message: OneLinePageOutput) => sendToApp(message);
let view: FigureView | undefined;

listenToApp<OneLinePageInput>(message => {
  switch (message.type) {
    case 'destroy':
      view?.destroy();
      view = undefined;
      break;
    case 'config':
      view?.destroy();
      view = new FigureView(document.body, readFigure(message.data), send);
      break;
    case 'reset':
      view?.begin();
  }
});
// Sent last, once the listener is in place, so that an answer to it finds someone listening.
send({ type: 'webview-load' });

import type { DrawPageInput, DrawPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { Keeper } from './Keeper';
import { Sheet } from './Sheet';
import './draw.css';

const send = (message: DrawPageOutput) => sendToApp(message);
const canvas = document.querySelector('canvas')!;
const keeper = new Keeper(canvas, send);
const lines = document.querySelector('img')!;
const sheet = new Sheet(canvas, lines, keeper);
lines.addEventListener('error', () => send({ type: 'unlined' }), { once: true });

listenToApp<DrawPageInput>(async message => {
  switch (message.type) {
    case 'coloring': {
      const { contour, draw, steps } = message.data;
      if (!(await sheet.open(contour, draw, steps))) send({ type: 'damaged' });
      break;
    }
    case 'color':
      sheet.take(message.data);
      break;
    case 'clear':
      sheet.clear();
      break;
    case 'getImage':
      send({ type: 'image', image: await sheet.print() });
      break;
    case 'keep':
      keeper.keepNow();
      send({ type: 'kept' });
  }
});
send({ type: 'load' });

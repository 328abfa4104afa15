import type { VimeoPageInput, VimeoPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { findOwnFilm } from './findOwnFilm';
import './player.css';
import { playOutsideFilm } from './playOutsideFilm';
import { playOwnFilm } from './playOwnFilm';

const screen = document.getElementById('screen')!;
const send = (message: VimeoPageOutput) => sendToApp(message);

async function play(id: string): Promise<void> {
  const events = {
    onEnd: () => send({ type: 'onEnd' }),
    onError: (msg: string) => send({ type: 'webview-error', data: { msg, id } }),
  };
  if (!id) {
    events.onError('There is no film to play');
    return;
  }
  const address = await findOwnFilm(id);
  if (address) playOwnFilm(screen, address, events);
  else playOutsideFilm(screen, id, events);
}

listenToApp<VimeoPageInput>(({ type, data }) => {
  if (type === 'config') play(String(data.id));
});
send({ type: 'webview-load' });

import type { VimeoPageInput, VimeoPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { findOwnFilm } from './findOwnFilm';
import './player.css';
import { playOutsideFilm } from './playOutsideFilm';
import { playOwnFilm } from './playOwnFilm';

const screen = document.getElementById('screen')!;
const send = (message: VimeoPageOutput) => sendToApp(message);

let pause = () => {};

async function play(id: string): Promise<void> {
  const events = {
    onPlaying: () => send({ type: 'playing' }),
    onEnd: () => send({ type: 'onEnd' }),
    onError: (msg: string) => send({ type: 'webview-error', data: { msg, id } }),
  };
  if (!id) {
    events.onError('There is no film to play');
    return;
  }
  const address = await findOwnFilm(id);
  pause = address ? playOwnFilm(screen, address, events) : playOutsideFilm(screen, id, events);
}

listenToApp<VimeoPageInput>(message => {
  if (message.type === 'config') play(String(message.data.id));
  else pause();
});
send({ type: 'webview-load' });

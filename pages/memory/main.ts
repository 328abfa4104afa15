import type { MemoryPageInput, MemoryPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { Board } from './Board';
import './memory.css';

const send = (message: MemoryPageOutput) => sendToApp(message);
let board: Board | undefined;

listenToApp<MemoryPageInput>(({ data }) => {
  board?.leave();
  board = new Board(document.body, data, send);
});
send({ type: 'webview-load' });

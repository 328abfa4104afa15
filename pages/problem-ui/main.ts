/*
 * Turns the app's messages into calls on the board view. At most one view exists: a new problem
 * destroys the old one first, and the other messages do nothing while there is none. The app hears
 * that the page has loaded only after the listener is set.
 */
import type { ProblemPageInput, ProblemPageOutput } from '#contract/pageMessages';
import { listenToApp, sendToApp } from '../bridge';
import { BoardView } from './BoardView';
import './problem.css';

const root = document.getElementById('board')!;
const send = (message: ProblemPageOutput) => sendToApp(message);
let view: BoardView | null = null;
/** The last drawing. When it comes again, after a turn of the screen or a wrong answer, its pieces appear at once. */
let lastId = 0;

function receive(message: ProblemPageInput): void {
  switch (message.type) {
    case 'destroy':
      view?.destroy();
      view = null;
      break;
    case 'problem': {
      const { graphic, texts, state } = message.data;
      view?.destroy();
      view =
        graphic.content && new BoardView(root, graphic.content, { texts, state, isNew: graphic.id !== lastId, send });
      // Set only after the comparison above, or every drawing would count as known.
      lastId = graphic.id;
      break;
    }
    case 'theory:close':
      view?.closeTheory();
      break;
    case 'variant:select':
      view?.choose(message.data.index);
      break;
    case 'input:add':
      view?.type(message.data.char);
      break;
    case 'input:del':
      view?.erase();
      break;
  }
}

listenToApp<ProblemPageInput>(receive);
window.addEventListener('resize', () => view?.layOut());
send({ type: 'webview-load' });

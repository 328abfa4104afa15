import { workerData } from 'node:worker_threads';
import { setSeal } from './copies';
import { openFile } from './openFile';

/** Runs in a thread of its own: what years of play have left takes seconds to read. */
const copy = openFile(workerData.file);
try {
  setSeal(copy, workerData.seal);
} finally {
  copy.close();
}

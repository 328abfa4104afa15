import { workerData } from 'node:worker_threads';
import { setSeal } from './copies';
import { openFile } from './openFile';

/**
 * Checks a copy and seals it. Runs in a thread of its own, as it takes seconds to read what years of play have left.
 */
const copy = openFile(workerData.file);
try {
  setSeal(copy, workerData.seal);
} finally {
  copy.close();
}

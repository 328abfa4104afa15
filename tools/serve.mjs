/** Runs the backend for `npm start`, and prints the reason if it can't be loaded. */
import { fail } from './lib/run.mjs';

try {
  await import('tsx');
  await import('../server/main.ts');
} catch (error) {
  fail('The backend could not be loaded.', error);
}

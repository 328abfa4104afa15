/** The backend, as `npm start` runs it. Whoever starts it learns why it couldn't be loaded. */
import { fail } from './lib/run.mjs';

try {
  await import('tsx');
  await import('../server/main.ts');
} catch (error) {
  fail('The backend could not be loaded.', error);
}

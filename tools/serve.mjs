/** Runs the backend for `npm start`. If it can't go on, this prints the reason and what people can do. */
import { fail } from './lib/run.mjs';

process.on('uncaughtException', error => fail('The backend has failed.', { output: error.stack }));
await import('tsx');
await import('../server/main.ts');

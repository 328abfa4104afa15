/**
 * `npm start`: everything a new user needs, in one go. `--dev` (`npm run dev`) reloads the app while it is worked on.
 */
import { networkInterfaces } from 'node:os';
import { fail, passOn, start } from './lib/run.mjs';
import { isWorthAnotherTry, keep, runWorker } from './lib/workAlone.mjs';

const port = Number(process.env.PORT || 8080);
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  fail(`PORT is "${process.env.PORT}", which is no port: choose a number from 1 to 65535.`);
}
const isDev = process.argv.includes('--dev');

await runWorker('tools/build.mjs', ...(isDev ? ['pages', 'stage'] : []));

if (isDev) {
  const { startDevelopment } = await import('./lib/development.mjs');
  await startDevelopment(port);
} else {
  startServer();
}

function startServer() {
  const server = start('node', ['tools/serve.mjs'], {
    env: {
      NODE_ENV: process.env.NODE_ENV ?? 'production',
      PORT: String(port),
      // Linux would keep the room of every picture that was ever drawn: three times as much memory.
      MALLOC_TRIM_THRESHOLD_: '131072',
    },
    // The last one is a line that breaks when this script is killed: the backend then ends, too.
    stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
  });
  const signals = ['SIGINT', 'SIGTERM'];
  for (const signal of signals) process.on(signal, () => passOn(signal, [server]));
  // Its only line says that it answers.
  server.stdout.once('data', () => {
    announce();
    keep('packages');
    keep('web');
  });
  server.on('exit', async code => {
    if (!isWorthAnotherTry(code)) process.exit(code ?? 0);
    for (const signal of signals) process.removeAllListeners(signal);
    await runWorker('tools/install.mjs');
    startServer();
  });
}

function announce() {
  const addresses = Object.values(networkInterfaces()).flat();
  const tablet = addresses.find(address => address.family === 'IPv4' && !address.internal);
  console.log(`\n  Zendry is ready:         http://localhost:${port}`);
  if (tablet) console.log(`  On a tablet at home:     http://${tablet.address}:${port}`);
  console.log('  Ctrl-C ends it.\n');
}

/**
 * `npm start`: everything a new user needs, in one go. `--dev` (`npm run dev`) reloads the app while it is worked on.
 */
import { networkInterfaces } from 'node:os';
import { fail, LACKS_FILES, passOn, start } from './lib/run.mjs';
import { isWorthAnotherTry, markInUse, runWorker } from './lib/workAlone.mjs';

const port = Number(process.env.PORT || 8080);
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  fail(`PORT is "${process.env.PORT}", which is no port: choose a number from 1 to 65535.`);
}
const isDev = process.argv.includes('--dev');

await runWorker('tools/build.mjs', ...(isDev ? ['pages', 'stage'] : []));

if (isDev) {
  await runWorker('tools/lib/development.mjs', String(port));
} else {
  startServer();
}

function startServer() {
  const server = start('node', ['tools/serve.mjs'], {
    env: {
      NODE_ENV: process.env.NODE_ENV ?? 'production',
      PORT: String(port),
      // Without this setting Linux keeps the memory of every picture that was ever drawn: three times as much.
      MALLOC_TRIM_THRESHOLD_: '131072',
    },
    // By the last one the backend notices when this script is killed, and ends, too.
    stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
  });
  const signals = ['SIGINT', 'SIGTERM'];
  for (const signal of signals) {
    process.on(signal, () => {
      server.prependListener('exit', () => process.exit());
      passOn(signal, [server]);
    });
  }
  // The backend prints a single line, when it can answer.
  server.stdout.once('data', () => {
    announce();
    markInUse('packages');
    markInUse('web');
  });
  server.on('exit', async code => {
    if (isWorthAnotherTry(code)) {
      for (const signal of signals) process.removeAllListeners(signal);
      await runWorker('tools/install.mjs');
      return startServer();
    }
    // With these codes the backend has told the reason itself.
    if (code !== 1 && code !== LACKS_FILES) {
      console.error('Something has ended Zendry, perhaps because this computer has no memory left. Start it again.');
    }
    process.exit(1);
  });
}

function announce() {
  const addresses = Object.values(networkInterfaces()).flat();
  const tablet = addresses.find(address => address.family === 'IPv4' && !address.internal);
  console.log(`\n  Zendry is ready:         http://localhost:${port}`);
  if (tablet) console.log(`  On a tablet at home:     http://${tablet.address}:${port}`);
  console.log('  Ctrl-C ends it.\n');
}

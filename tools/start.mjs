/**
 * `npm start`: everything a new user needs, in one go. `--dev` (`npm run dev`) reloads the app while it is worked on.
 */
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { fail, passOn, start } from './lib/run.mjs';
import { workOnChanged } from './lib/sources.mjs';
import { runWorker } from './lib/workAlone.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 12)) fail('Zendry needs Node.js 20.12 or newer.');

const port = Number(process.env.PORT || 8080);
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  fail(`PORT is "${process.env.PORT}", which is no port: choose a number from 1 to 65535.`);
}
const isDev = process.argv.includes('--dev');

/** Stamped once it runs, so that a further start beside it knows whether it is older. */
const EDITION = {
  name: 'start',
  sources: ['art', 'contract', 'pages', 'public', 'server', 'src', 'stage', 'package-lock.json'],
  output: 'package.json',
};
if (await isPortTaken()) await workOnChanged([EDITION], refuseBesideOlder);
await runWorker('tools/install.mjs');
await runWorker('tools/build.mjs', ...(isDev ? ['pages', 'stage'] : []));

if (isDev) {
  const { startDevelopment } = await import('./lib/development.mjs');
  await startDevelopment(port);
} else {
  const server = startServer();
  server.on('exit', code => process.exit(code ?? 0));
}

function isPortTaken() {
  return new Promise(resolve => {
    const door = createServer().on('error', () => resolve(true));
    door.listen(port, () => door.close(() => resolve(false)));
  });
}

/** A backend that still runs doesn't get on with an app and packages that are newer than itself. */
async function refuseBesideOlder() {
  const url = `http://localhost:${port}`;
  const isOpen = await fetch(`${url}/server-time.php`, { signal: AbortSignal.timeout(2000) })
    .then(async answer => 'server_time' in (await answer.json()))
    .catch(() => false);
  if (isOpen) fail(`An older Zendry is running on ${url}: end it (Ctrl-C in its window), then start again.`);
}

function startServer() {
  const server = start('node', ['--import', 'tsx', 'server/main.ts'], {
    env: {
      NODE_ENV: process.env.NODE_ENV ?? 'production',
      PORT: String(port),
      // Linux would keep the room of every picture that was ever drawn: three times as much memory.
      MALLOC_TRIM_THRESHOLD_: '131072',
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Its only line says that it answers.
  server.stdout.once('data', announce);
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => passOn(signal, [server]));
  return server;
}

function announce() {
  const addresses = Object.values(networkInterfaces()).flat();
  const tablet = addresses.find(address => address.family === 'IPv4' && !address.internal);
  console.log(`\n  Zendry is ready:         http://localhost:${port}`);
  if (tablet) console.log(`  On a tablet at home:     http://${tablet.address}:${port}`);
  console.log('  Ctrl-C ends it.\n');
  workOnChanged([EDITION], () => {}).catch(() => {
    // On a full disk, a further start takes this one for older.
  });
}

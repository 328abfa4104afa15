/** `npm start`: everything a new user needs, in one go. `--dev` (`npm run dev`) reloads the app while it is worked on. */
import { networkInterfaces } from 'node:os';
import { installPackages } from './lib/packages.mjs';
import { fail, passOn, run, start } from './lib/run.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 12)) fail('Zendry needs Node.js 20.12 or newer.');

const port = Number(process.env.PORT ?? 8080);
const isDev = process.argv.includes('--dev');

try {
  await installPackages();
  if (!isDev) console.log('Building what has changed ...');
  await run('node', isDev ? ['tools/build.mjs', 'pages'] : ['tools/build.mjs']);
  if (isDev) await run('node', ['tools/build.mjs', 'stage']);
} catch (error) {
  fail(error.output ? 'Zendry could not be prepared; the lines above say why.' : error.message, error);
}

if (isDev) {
  const { startDevelopment } = await import('./lib/development.mjs');
  await startDevelopment(port);
} else {
  const server = startServer();
  server.on('exit', code => process.exit(code ?? 0));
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
}

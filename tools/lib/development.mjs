import { once } from 'node:events';
import { cpSync, rmSync } from 'node:fs';
import { createServer, request } from 'node:http';
import { connect } from 'node:net';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { expoEnvironment, fail, passOn, run, start } from './run.mjs';
import { fingerprint, root } from './sources.mjs';
import { markInUse } from './workAlone.mjs';

/** Paths that the bundler serves, besides the page itself. All others belong to the backend. */
const BUNDLER_PATHS =
  /^\/(index\.bundle|index\.map|index\.ts|assets\/|node_modules\/|src\/|_expo\/|hot|message|symbolicate|open-|logs|status|inspector)/;

/** The built files that the backend serves. They are copies, as tests may build the app anew meanwhile. */
const WEB = join(root, '.build/development');

/**
 * Copies the stage and the local pages to `WEB`. Here the folder of the pages is called `Web.bundle`; in a built app
 * its name has a hash of their content.
 */
function bringPages() {
  const built = join(root, '.build/web');
  cpSync(built, WEB, { recursive: true, filter: file => file !== join(built, 'app') });
  cpSync(join(root, 'Web.bundle'), join(WEB, 'app/Web.bundle'), { recursive: true });
}

/**
 * Builds the stage and the local pages again when their sources change. A browser shows them when it reloads. This
 * compares files every second, as `watch` loses those that an editor replaces.
 */
async function followPages() {
  const look = () => fingerprint(['pages', 'stage', 'contract', 'src/platform/missedPresses.web.ts']);
  for (let built = look(); ; await setTimeout(1000)) {
    const now = look();
    if (now === built) continue;
    built = now;
    await run('node', ['tools/build.mjs', 'pages', 'stage'], { show: true })
      .then(bringPages)
      .catch(() => {});
  }
}

/**
 * Serves the app from its sources, with fast refresh, and a backend that restarts when its files change. Both have one
 * address, so that the browser sees the same origin and paths as in the built app.
 */
async function startDevelopment(port) {
  rmSync(WEB, { recursive: true, force: true });
  bringPages();
  followPages();
  const backendPort = port + 1;
  const bundlerPort = port + 2;
  const choose = url => {
    if (/^\/app\/Web\.bundle\//.test(url)) return { port: backendPort, path: url };
    const file = /^\/app(\/[\w-]+\.\w+)$/.exec(url);
    if (file) return { port: bundlerPort, path: file[1] };
    if (/^\/app(\/|$|\?)/.test(url)) return { port: bundlerPort, path: '/' };
    return { port: BUNDLER_PATHS.test(url) ? bundlerPort : backendPort, path: url };
  };

  // Tells the backend where a request comes from. Otherwise all would seem to come from this machine, which may do more
  // than others in the network.
  const headersOf = incoming => ({ ...incoming.headers, 'x-forwarded-for': incoming.socket.remoteAddress });

  const proxy = createServer((incoming, outgoing) => {
    const target = choose(incoming.url);
    const headers = headersOf(incoming);
    const forwarded = request(
      { host: 'localhost', port: target.port, path: target.path, method: incoming.method, headers },
      answer => {
        outgoing.writeHead(answer.statusCode, answer.headers);
        answer.pipe(outgoing);
      },
    );
    forwarded.on('error', () => outgoing.writeHead(502).end('Still starting. Try again in a moment.'));
    incoming.pipe(forwarded);
  });

  proxy.on('upgrade', (incoming, socket, head) => {
    const target = choose(incoming.url);
    const peer = connect(target.port, 'localhost', () => {
      const headers = Object.entries(headersOf(incoming)).map(([name, value]) => `${name}: ${value}`);
      peer.write(`${incoming.method} ${target.path} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      peer.write(head);
      peer.pipe(socket).pipe(peer);
    });
    for (const end of [peer, socket]) {
      end.on('error', () => {
        peer.destroy();
        socket.destroy();
      });
    }
  });

  await once(proxy.listen(port), 'listening').catch(error => fail(`Port ${port} can't be used.`, error));
  console.log(`\n  Zendry, reloading:  http://localhost:${port}\n`);

  // Without CI, or the bundler wouldn't watch the files.
  const { CI: _, ...quiet } = expoEnvironment;
  const children = [
    start('expo', ['start', '--port', String(bundlerPort)], { env: quiet }),
    start('node', ['--watch', '--watch-preserve-output', '--import', 'tsx', 'server/main.ts'], {
      env: {
        WEB_DIR: WEB,
        PORT: String(backendPort),
        // With CONTROL the backend has routes for tests that delete all data, so it must never get the family's own.
        DATA_DIR: join(process.env.DATA_DIR ?? 'data', 'development'),
        CONTROL: '1',
      },
    }),
  ];
  markInUse('packages');
  // `npm run dev` runs this as its worker, and disconnects when it ends, however that happens.
  process.on('disconnect', () => {
    passOn('SIGTERM', children);
    process.exit();
  });
}

await startDevelopment(Number(process.argv[2]));

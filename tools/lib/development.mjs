import { once } from 'node:events';
import { cpSync, rmSync } from 'node:fs';
import { createServer, request } from 'node:http';
import { connect } from 'node:net';
import { join } from 'node:path';
import { expoEnvironment, fail, passOn, start } from './run.mjs';
import { root } from './sources.mjs';
import { keep } from './workAlone.mjs';

/** What the bundler serves beside the page itself; everything else is the backend's. */
const BUNDLER_PATHS =
  /^\/(index\.bundle|index\.map|index\.ts|assets\/|node_modules\/|src\/|_expo\/|hot|message|symbolicate|open-|logs|status|inspector)/;

/** What the backend serves here. Tests may build the app anew meanwhile, and change nothing in this folder. */
const WEB = join(root, '.build/development');

/** A built app knows the folder of its local pages by a name that changes with them; here it has its plain one. */
function bringPages() {
  const built = join(root, '.build/web');
  rmSync(WEB, { recursive: true, force: true });
  cpSync(built, WEB, { recursive: true, filter: file => file !== join(built, 'app') });
  cpSync(join(root, 'Web.bundle'), join(WEB, 'app/Web.bundle'), { recursive: true });
}

/**
 * The app straight from its sources, with fast refresh, and the backend restarting on change, both behind one address:
 * the browser sees the same origin and paths as in the real thing.
 */
export async function startDevelopment(port) {
  bringPages();
  const backendPort = port + 1;
  const bundlerPort = port + 2;
  const choose = url => {
    if (/^\/app\/Web\.bundle\//.test(url)) return { port: backendPort, path: url };
    const file = /^\/app(\/[\w-]+\.\w+)$/.exec(url);
    if (file) return { port: bundlerPort, path: file[1] };
    if (/^\/app(\/|$|\?)/.test(url)) return { port: bundlerPort, path: '/' };
    return { port: BUNDLER_PATHS.test(url) ? bundlerPort : backendPort, path: url };
  };

  // Or everybody in the network would come from this very machine, which may do more.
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
        // Its doors for tests can empty the data, which must never be the family's own.
        DATA_DIR: join(process.env.DATA_DIR ?? 'data', 'development'),
        CONTROL: '1',
      },
    }),
  ];
  keep('packages');
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.on(signal, () => {
      passOn(signal, children);
      process.exit(0);
    });
  }
}

import { startServer } from './startServer';

const port = Number(process.env.PORT ?? 8080);
const dataFolder = process.env.DATA_DIR ?? 'data';

/** Why the start has failed and what to do about it, by the error codes of the system and of the database. */
const REASONS: [RegExp, string][] = [
  [/^EADDRINUSE/, `Port ${port} is taken by another program: choose one with the setting PORT.`],
  [/^EACCES listen/, `There is no right to use port ${port}: choose one above 1023 with the setting PORT.`],
  [/^ERR_SOCKET_BAD_PORT/, `PORT is "${process.env.PORT}", which is no port: choose a number from 1 to 65535.`],
  [/^ERR_INVALID_URL/, 'MAIL_URL is no address like smtps://name%40example.org:password@mail.example.org.'],
  [
    /^(EACCES|EPERM|EROFS|SQLITE_(CANTOPEN|READONLY|IOERR_LOCK))/,
    `Zendry may not write in the data folder "${dataFolder}": it or a file in it belongs to another user, or the disk can only be read. Choose another one with the setting DATA_DIR.`,
  ],
  [
    /^SQLITE_BUSY/,
    `Another Zendry is using the data folder "${dataFolder}": end it, or choose a folder with the setting DATA_DIR.`,
  ],
  [
    /^ERR_DLOPEN_FAILED|bindings file/,
    'The database\'s program is missing, or made for another Node.js: "npm start" brings the right one, unless a virus scanner takes it away.',
  ],
  [/^(ENOSPC|SQLITE_FULL)/, `The disk that holds the data folder "${dataFolder}" is full.`],
];

/** Whether a backend answers on this port already. Whoever starts a second one is mostly looking for the first. */
async function isOpenAlready(): Promise<boolean> {
  try {
    const answer = await fetch(`http://localhost:${port}/server-time.php`, { signal: AbortSignal.timeout(2000) });
    return 'server_time' in (await answer.json());
  } catch {
    return false;
  }
}

/** Gives nothing for an error that is neither the system's nor the database's: a package may have lost a file. */
async function explain(error: Error & { code?: string; syscall?: string }): Promise<string | undefined> {
  const sign = `${error.code} ${error.syscall} ${error.message}`;
  if (/^(EADDRINUSE|SQLITE_BUSY)/.test(sign) && (await isOpenAlready())) {
    return `Zendry is open already: http://localhost:${port}\nTo renew it after an update, end it first (Ctrl-C in its window).`;
  }
  const reason = REASONS.find(([signs]) => signs.test(sign))?.[1];
  if (reason || !(error.syscall || error.code?.startsWith('SQLITE_'))) return reason;
  return `The data folder "${dataFolder}" can't be used: ${error.message}.`;
}

startServer({
  port,
  dataFolder,
  webFolder: process.env.WEB_DIR ?? '.build/web',
  publicUrl: process.env.EXPO_PUBLIC_API_URL,
  mailUrl: process.env.MAIL_URL,
  control: process.env.CONTROL === '1',
}).then(
  server => {
    console.log(`The backend answers on http://localhost:${server.port}`);
    const stop = () => server.close().then(() => process.exit(0));
    for (const event of ['SIGINT', 'SIGTERM', 'disconnect']) process.on(event, stop);
  },
  async error => {
    const reason = await explain(error);
    if (!reason) throw error;
    console.error(reason);
    process.exit(1);
  },
);

import { startServer } from './startServer';

const port = Number(process.env.PORT ?? 8080);
const dataFolder = process.env.DATA_DIR ?? 'data';

/** What went wrong, in words that tell what to do. */
const REASONS: Record<string, string> = {
  EADDRINUSE: `Port ${port} is taken by another program: choose one with the setting PORT.`,
  ERR_SOCKET_BAD_PORT: `PORT is "${process.env.PORT}", which is no port: choose a number from 1 to 65535.`,
  ERR_INVALID_URL: 'MAIL_URL is no address like smtps://name%40example.org:password@mail.example.org.',
  EACCES: `There is no right to use port ${port} or the data folder "${dataFolder}".`,
  SQLITE_BUSY: `Another Zendry is using the data folder "${dataFolder}": end it, or choose a folder with the setting DATA_DIR.`,
  ERR_DLOPEN_FAILED:
    'The packages were installed for another Node.js or another computer: "node tools/install.mjs" brings those for this one.',
  ENOSPC: `The disk that holds the data folder "${dataFolder}" is full.`,
  SQLITE_FULL: `The disk that holds the data folder "${dataFolder}" is full.`,
};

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
    process.on('SIGINT', stop);
    process.on('SIGTERM', stop);
  },
  (error: Error & { code?: string }) => {
    const reason = REASONS[error.code ?? ''] ?? `The data folder "${dataFolder}" can't be used: ${error.message}.`;
    console.error(reason);
    process.exit(1);
  },
);

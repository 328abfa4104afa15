import { deviceInfo } from './deviceInfo';
import { randomUuid } from './randomUuid';

/**
 * The project that receives crash reports, as "https://<public key>@<host>/<project id>". Without one nothing leaves
 * the device; failures are printed while the app is being worked on, so that none goes unseen.
 */
const DSN = process.env.EXPO_PUBLIC_CRASH_REPORTS_DSN;
const IS_PRINTED = __DEV__ || Boolean(process.env.EXPO_PUBLIC_PRINT_CRASHES);
const KEPT_BREADCRUMBS = 30;

interface Breadcrumb {
  type: string;
  data: object;
  timestamp: number;
}

let user: object | null = null;
let breadcrumbs: Breadcrumb[] = [];
let isIgnored: (error: unknown) => boolean = () => false;

/** Errors for which `check` gives true are never reported. */
export function ignoreErrors(check: (error: unknown) => boolean): void {
  isIgnored = check;
}

export function setCrashUser(next: object | null): void {
  user = next;
}

/** What led to a crash; sent along with it. */
export function addBreadcrumb(type: string, data: object): void {
  breadcrumbs = [...breadcrumbs, { type, data, timestamp: Date.now() / 1000 }].slice(-KEPT_BREADCRUMBS);
}

export function captureException(error: unknown, extra?: object): void {
  if (isIgnored(error)) return;
  if (IS_PRINTED) console.warn('[crash]', error, extra ?? '', user ? 'signed in' : '');
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  send({ level: 'error', exception: { values: [{ type: name, value: message }] }, extra: { ...extra, stack } });
}

export function captureMessage(text: string, extra?: object): void {
  if (IS_PRINTED) console.warn('[message]', text, extra ?? '');
  send({ level: 'info', message: text, extra });
}

function send(report: object): void {
  if (!DSN) return;
  const { protocol, username, host, pathname } = new URL(DSN);
  const event = {
    ...report,
    event_id: randomUuid().replaceAll('-', ''),
    timestamp: Date.now() / 1000,
    platform: 'javascript',
    release: deviceInfo.appVersion,
    tags: { system: `${deviceInfo.systemName} ${deviceInfo.systemVersion}`, model: deviceInfo.model },
    user,
    breadcrumbs,
  };
  const lines = [{ event_id: event.event_id }, { type: 'event' }, event].map(part => JSON.stringify(part));
  const address = `${protocol}//${host}/api${pathname}/envelope/?sentry_version=7&sentry_key=${username}`;
  // A report of a report that failed would never end.
  fetch(address, { method: 'POST', body: lines.join('\n') }).catch(() => {});
}

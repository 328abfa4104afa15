import { HttpError } from './HttpError';

/** Keys are snake_case on the wire and camelCase on both of its ends; this is the only place that knows. */
const toSnake = (key: string) => key.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`);
const toCamel = (key: string) => key.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase());

function convert(value: unknown, key: (name: string) => string, text: (value: string) => string): unknown {
  if (typeof value === 'string') return text(value);
  if (Array.isArray(value)) return value.map(item => convert(item, key, text));
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([name, item]) => [key(name), convert(item, key, text)]));
}

/** An answer as it leaves: addresses of our own media are made absolute, since phones load them from elsewhere. */
export function toWire(answer: unknown, origin: string): unknown {
  return convert(answer, toSnake, text => (text.startsWith('/media/') ? origin + text : text));
}

/** A body as the services read it. Keys that are camelCase already, as in some calls of the app, stay as they are. */
export function fromWire(body: unknown): unknown {
  return convert(body, toCamel, text => text);
}

/** A query as the services read it; lists arrive as `ids=1`, `ids[]=1&ids[]=2` or `ids[0]=1`. */
export function queryFromWire(query: Record<string, string | string[]>): Record<string, string | string[]> {
  const result: Record<string, string | string[]> = {};
  for (const [key, value] of Object.entries(query)) {
    const name = toCamel(key.replace(/\[\d*\]$/, ''));
    if (name in Object.prototype) throw new HttpError(400, `Nothing is called ${name}`);
    if (key.endsWith(']')) result[name] = [...((result[name] as string[] | undefined) ?? []), value].flat();
    else result[name] = value;
  }
  return result;
}

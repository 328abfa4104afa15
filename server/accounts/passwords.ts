import { randomBytes, type ScryptOptions, scrypt, timingSafeEqual } from 'node:crypto';

const COST: ScryptOptions = { N: 2 ** 15, r: 8, p: 1, maxmem: 64 * 2 ** 20 };

const deriveNow = (password: string, salt: Buffer) =>
  new Promise<Buffer>((resolve, reject) => {
    scrypt(password.normalize('NFKC'), salt, 32, COST, (error, key) => (error ? reject(error) : resolve(key)));
  });

let last: Promise<unknown> = Promise.resolve();

/**
 * Derives one key after another: many at once would take all of Node's threads, and files would have to wait for them.
 */
function derive(password: string, salt: Buffer): Promise<Buffer> {
  const key = last.then(() => deriveNow(password, salt));
  // The caller gets the error of this key. The next one is derived all the same.
  last = key.catch(() => {});
  return key;
}

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString('base64')}:${(await derive(password, salt)).toString('base64')}`;
}

/** Takes as long for an unknown account (no stored hash) as for a wrong password. */
export async function isPasswordRight(password: string, stored: string | null | undefined): Promise<boolean> {
  const [salt, key] = (stored ?? `${randomBytes(16).toString('base64')}:${randomBytes(32).toString('base64')}`).split(
    ':',
  );
  const derived = await derive(password, Buffer.from(salt, 'base64'));
  return timingSafeEqual(derived, Buffer.from(key, 'base64')) && Boolean(stored);
}

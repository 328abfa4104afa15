import { createHash, createHmac, randomBytes, randomInt, timingSafeEqual } from 'node:crypto';
import type { Clock } from '../Clock';
import type { Database } from '../storage/openDatabase';

/** The app renews a token 300 s before its end. */
const ACCESS_TOKEN_SECONDS = 3600;
const LINK_TOKEN_SECONDS = 24 * 3600;
const RECOVERY_LIFE = 3600_000;
/** How many letters for a new password an account gets within an hour. */
const MOST_RECOVERIES = 5;

const hash = (token: string) => createHash('sha256').update(token).digest('hex');
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
/** Letters and digits only: some tokens travel inside addresses. */
const randomToken = () => randomBytes(32).toString('hex');

export interface Identity {
  userId: number;
  sessionId: number;
  kind: 'access' | 'refresh';
}

/**
 * Tokens of signed-in devices. A refresh token is random and stored hashed; an access token is signed by this data
 * folder's own secret and dies with its session.
 */
export class Tokens {
  constructor(
    private readonly database: Database,
    private readonly clock: Clock,
  ) {}

  createSession(userId: number): string {
    const token = randomToken();
    // Not counted: after a return to an earlier copy of the database, an id could be given out a second time, and
    // access tokens of the lost session would open this one.
    const id = randomInt(2 ** 47);
    this.database
      .prepare('INSERT INTO sessions (id, refresh_token, user_id, created_at) VALUES (?, ?, ?, ?)')
      .run(id, hash(token), userId, this.clock.now());
    return token;
  }

  /** Both tokens of a new session. */
  signIn(userId: number): { refreshToken: string; accessToken: string } {
    const refreshToken = this.createSession(userId);
    const { sessionId } = this.identify(refreshToken)!;
    return { refreshToken, accessToken: this.createAccessToken(userId, sessionId) };
  }

  switchUser(sessionId: number, userId: number): void {
    this.database.prepare('UPDATE sessions SET user_id = ? WHERE id = ?').run(userId, sessionId);
  }

  endSession(sessionId: number): void {
    this.database.prepare('DELETE FROM sessions WHERE id = ?').run(sessionId);
  }

  createAccessToken(userId: number, sessionId: number): string {
    const now = Math.floor(this.clock.now() / 1000);
    const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({
      sub: String(userId),
      sid: sessionId,
      iat: now,
      exp: now + ACCESS_TOKEN_SECONDS,
    })}`;
    return `${content}.${this.sign(content)}`;
  }

  /** Whom a bearer token stands for, or null when it is unknown, forged or expired. */
  identify(token: string): Identity | null {
    return token.includes('.') ? this.identifyAccess(token) : this.identifyRefresh(token);
  }

  createLinkToken(userId: number): string {
    const token = randomToken();
    const now = this.clock.now();
    this.database.prepare('DELETE FROM link_tokens WHERE expires_at < ?').run(now);
    this.database
      .prepare('INSERT INTO link_tokens VALUES (?, ?, ?)')
      .run(hash(token), userId, now + LINK_TOKEN_SECONDS * 1000);
    return token;
  }

  findLinkUser(token: string): number | null {
    const row = this.database
      .prepare<[string, number], { user_id: number }>(
        'SELECT user_id FROM link_tokens WHERE token = ? AND expires_at > ?',
      )
      .get(hash(token), this.clock.now());
    return row?.user_id ?? null;
  }

  /** The code of a letter that lets the parent choose a new password; null if several letters were sent already. */
  createRecoveryCode(accountId: number): string | null {
    const now = this.clock.now();
    this.database.prepare('DELETE FROM recoveries WHERE expires_at <= ?').run(now);
    const sent = this.database.prepare('SELECT count(*) FROM recoveries WHERE account_id = ?').pluck().get(accountId);
    if (Number(sent) >= MOST_RECOVERIES) return null;
    const code = randomToken();
    this.database.prepare('INSERT INTO recoveries VALUES (?, ?, ?)').run(hash(code), accountId, now + RECOVERY_LIFE);
    return code;
  }

  findRecoveryAccount(code: string): number | null {
    const row = this.database
      .prepare<[string, number], { account_id: number }>(
        'SELECT account_id FROM recoveries WHERE code = ? AND expires_at > ?',
      )
      .get(hash(code), this.clock.now());
    return row?.account_id ?? null;
  }

  endRecoveries(accountId: number): void {
    this.database.prepare('DELETE FROM recoveries WHERE account_id = ?').run(accountId);
  }

  private identifyRefresh(token: string): Identity | null {
    const row = this.database
      .prepare<[string], { id: number; user_id: number }>('SELECT id, user_id FROM sessions WHERE refresh_token = ?')
      .get(hash(token));
    return row ? { userId: row.user_id, sessionId: row.id, kind: 'refresh' } : null;
  }

  private identifyAccess(token: string): Identity | null {
    const end = token.lastIndexOf('.');
    const content = token.slice(0, end);
    const signature = Buffer.from(token.slice(end + 1));
    const expected = Buffer.from(this.sign(content));
    if (signature.length !== expected.length || !timingSafeEqual(signature, expected)) return null;
    const claims = JSON.parse(Buffer.from(content.split('.')[1], 'base64url').toString()) as {
      sub: string;
      sid: number;
      exp: number;
    };
    if (claims.exp * 1000 <= this.clock.now()) return null;
    // The session may have switched to another child of the account since. The token still stands for the one it names.
    const alive = this.database
      .prepare(
        `SELECT 1 FROM sessions JOIN users AS current ON current.id = sessions.user_id
         JOIN users ON users.account_id = current.account_id WHERE sessions.id = ? AND users.id = ?`,
      )
      .get(claims.sid, Number(claims.sub));
    return alive ? { userId: Number(claims.sub), sessionId: claims.sid, kind: 'access' } : null;
  }

  private sign(content: string): string {
    return createHmac('sha256', this.secret()).update(content).digest('base64url');
  }

  private secret(): Buffer {
    const find = this.database.prepare<[], { value: Buffer }>("SELECT value FROM secrets WHERE name = 'access tokens'");
    const known = find.get();
    if (known) return known.value;
    this.database.prepare("INSERT OR IGNORE INTO secrets VALUES ('access tokens', ?)").run(randomBytes(32));
    return find.get()!.value;
  }
}

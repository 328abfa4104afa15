import { createCipheriv, createDecipheriv, createHash, hkdfSync, randomBytes } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { REPEATED_FOR_MS } from '../../contract/repeatedRequests';
import type { Clock } from '../Clock';
import { DAY } from '../dates';
import type { Database, Migrations } from '../storage/openDatabase';

const KEPT_FOR = REPEATED_FOR_MS + DAY;

export const answersMigrations: Migrations = {
  service: 'answers',
  steps: [
    `CREATE TABLE answers (key TEXT PRIMARY KEY, answer BLOB NOT NULL, created_at INTEGER NOT NULL) STRICT;
     CREATE INDEX answers_by_age ON answers (created_at);`,
  ],
};

/**
 * Runs each changing request as one transaction, and only once: a request that comes again under the same
 * `Idempotency-Key` gets the answer that the first one got. The answer to a request that changed nothing isn't stored,
 * which saves the wait for the disk: such a request may as well run again.
 *
 * Answers may hold tokens, so they are stored encrypted under their own key, of which only a hash is kept.
 */
export class AnswerOnce {
  constructor(
    private readonly database: Database,
    private readonly clock: Clock,
  ) {}

  run(request: FastifyRequest, change: () => unknown): unknown {
    const work = () => change() ?? {};
    const key = request.headers['idempotency-key'];
    const once = this.database.transaction(() => {
      if (typeof key !== 'string' || key.length < 16) return work();
      const scope = `${request.method} ${request.url.split('?')[0]} ${request.userId} ${key}`;
      const id = createHash('sha256').update(scope).digest('hex');
      const known = this.database
        .prepare<[string], { answer: Buffer }>('SELECT answer FROM answers WHERE key = ?')
        .get(id);
      if (known) return JSON.parse(decrypt(known.answer, scope));
      const countChanges = this.database.prepare<[], number>('SELECT total_changes()').pluck();
      const before = countChanges.get();
      const answer = work();
      if (countChanges.get() === before) return answer;
      const now = this.clock.now();
      this.database.prepare('DELETE FROM answers WHERE created_at < ?').run(now - KEPT_FOR);
      this.database
        .prepare('INSERT INTO answers VALUES (?, ?, ?)')
        .run(id, encrypt(JSON.stringify(answer), scope), now);
      return answer;
    });
    // Takes the write lock at once: after the first reading it could be refused.
    return once.immediate();
  }
}

const secretOf = (scope: string) => Buffer.from(hkdfSync('sha256', scope, '', 'stored answer', 32));

function encrypt(text: string, scope: string): Buffer {
  const nonce = randomBytes(12);
  const cipher = createCipheriv('aes-256-gcm', secretOf(scope), nonce);
  const data = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
  return Buffer.concat([nonce, cipher.getAuthTag(), data]);
}

function decrypt(stored: Buffer, scope: string): string {
  const decipher = createDecipheriv('aes-256-gcm', secretOf(scope), stored.subarray(0, 12));
  decipher.setAuthTag(stored.subarray(12, 28));
  return Buffer.concat([decipher.update(stored.subarray(28)), decipher.final()]).toString('utf8');
}

import { CHILD_EXPERIMENTS } from '../../contract/experiments';
import type { ProfileRecord, PupilRecord } from '../../contract/profile';
import type { Clock } from '../Clock';
import { findTimezone } from '../dates';
import { HttpError } from '../http/HttpError';
import type { Database } from '../storage/openDatabase';

/** The part of a profile that the child or the parent chose. */
export type StoredProfile = Pick<
  ProfileRecord,
  | 'names'
  | 'displayName'
  | 'locale'
  | 'role'
  | 'perms'
  | 'targetLessons'
  | 'goal'
  | 'gradeId'
  | 'region'
  | 'cityCode'
  | 'cityOther'
  | 'timezone'
  | 'audio'
  | 'withProblemsTextsApp'
  | 'webAutoAnswerEnabled'
  | 'registrationType'
  | 'devices'
> & {
  avatarId: number;
  avatarBorderId: number | null;
  /** Set by tests alone, to try what no family's app has. */
  experiments?: Partial<ProfileRecord['experiments']>;
};

export interface UserRow {
  id: number;
  accountId: number;
  stars: number;
  starsOnBalance: number;
  completedChapters: number;
  completedProblems: number;
  profile: StoredProfile;
}

type Counter = 'stars' | 'starsOnBalance' | 'completedChapters' | 'completedProblems';

const USER_COLUMNS = `id, account_id AS accountId, stars, stars_on_balance AS starsOnBalance,
  completed_chapters AS completedChapters, completed_problems AS completedProblems, profile`;

const DEFAULT_PROFILE: StoredProfile = {
  names: { first: '', last: '', middle: '' },
  displayName: '',
  locale: 'en',
  role: 'user',
  perms: [],
  targetLessons: 1,
  goal: 0,
  gradeId: null,
  region: { id: 0, countryCode: '' },
  cityCode: '',
  cityOther: '',
  timezone: 'UTC',
  audio: { autoplay: true, sound: true, music: true, appMusic: true },
  withProblemsTextsApp: false,
  webAutoAnswerEnabled: false,
  // The account was made in the app.
  registrationType: 24,
  devices: [],
  avatarId: 1,
  avatarBorderId: null,
};

export const avatarUrl = (id: number) => `/media/avatars/${id}.svg`;
export const avatarBorderUrl = (id: number) => `/media/borders/${id}.svg`;
const fullName = ({ names }: StoredProfile) => [names.first, names.last].filter(Boolean).join(' ');

/** Accounts, their children and what is known about them. */
export class Accounts {
  /**
   * Called when a child's progress is reset. Each service that keeps some of it adds a function that deletes its part.
   */
  readonly onProgressReset: ((userId: number) => void)[] = [];

  constructor(
    private readonly database: Database,
    private readonly clock: Clock,
  ) {}

  /** Makes an account and its first child, and gives the child's id. */
  addFamily(profile: Partial<StoredProfile> = {}): number {
    const account = this.database.prepare('INSERT INTO accounts (created_at) VALUES (?)').run(this.clock.now());
    return this.addChild(Number(account.lastInsertRowid), profile);
  }

  addChild(accountId: number, profile: Partial<StoredProfile>): number {
    const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
    const row = this.database
      .prepare('INSERT INTO users (account_id, profile, created_at) VALUES (?, ?, ?)')
      .run(accountId, JSON.stringify({ ...DEFAULT_PROFILE, timezone, ...profile }), this.clock.now());
    return Number(row.lastInsertRowid);
  }

  getUser(userId: number): UserRow {
    const row = this.database
      .prepare<[number], UserRow & { profile: string }>(`SELECT ${USER_COLUMNS} FROM users WHERE id = ?`)
      .get(userId);
    if (!row) throw new Error(`User ${userId} is gone`);
    return { ...row, profile: JSON.parse(row.profile) };
  }

  getSiblings(user: UserRow): UserRow[] {
    return this.database
      .prepare<[number, number], UserRow & { profile: string }>(
        `SELECT ${USER_COLUMNS} FROM users WHERE account_id = ? AND id <> ? ORDER BY id`,
      )
      .all(user.accountId, user.id)
      .map(row => ({ ...row, profile: JSON.parse(row.profile) }));
  }

  isOfSameAccount(userId: number, otherId: number): boolean {
    const query = 'SELECT 1 FROM users a JOIN users b ON a.account_id = b.account_id WHERE a.id = ? AND b.id = ?';
    return this.database.prepare(query).get(userId, otherId) !== undefined;
  }

  /** Refuses a request about somebody else's child. */
  checkOwn(userId: number, askedId: number): void {
    if (!this.isOfSameAccount(userId, askedId)) throw new HttpError(403, 'Not your account');
  }

  updateProfile(userId: number, changes: Partial<StoredProfile>): void {
    const profile = { ...this.getUser(userId).profile, ...changes };
    this.database.prepare('UPDATE users SET profile = ? WHERE id = ?').run(JSON.stringify(profile), userId);
  }

  /**
   * Notes when a setting was chosen, and tells whether the choice holds. It doesn't if the setting was chosen again
   * since: then this choice has waited for a network while another device was faster. If the noted moment lies in the
   * future, a clock was wrong, and the new choice holds.
   */
  choose(userId: number, setting: string, chosenAt: number): boolean {
    const note = this.database.prepare(
      `INSERT INTO choices VALUES (?, ?, ?) ON CONFLICT (user_id, setting) DO UPDATE SET chosen_at = excluded.chosen_at
       WHERE excluded.chosen_at >= choices.chosen_at OR choices.chosen_at > ?`,
    );
    return note.run(userId, setting, chosenAt, this.clock.now()).changes > 0;
  }

  /**
   * Takes over the time zone of the child's device, which decides when the child's days begin. A name that isn't known
   * here changes nothing. A new child has the time zone of the backend.
   */
  followTimezone(userId: number, name: string): void {
    const { timezone } = this.getUser(userId).profile;
    if (name === timezone) return;
    const found = findTimezone(name);
    if (found && found !== timezone) this.updateProfile(userId, { timezone: found });
  }

  /** Adds to a child's counters; a balance never falls below zero. */
  add(userId: number, counters: Partial<Record<Counter, number>>): void {
    const { stars = 0, starsOnBalance = 0, completedChapters = 0, completedProblems = 0 } = counters;
    this.database
      .prepare(
        `UPDATE users SET stars = stars + ?, stars_on_balance = max(0, stars_on_balance + ?),
         completed_chapters = completed_chapters + ?, completed_problems = completed_problems + ? WHERE id = ?`,
      )
      .run(stars, starsOnBalance, completedChapters, completedProblems, userId);
  }

  resetProgress(userId: number): void {
    this.database
      .prepare(
        'UPDATE users SET stars = 0, stars_on_balance = 0, completed_chapters = 0, completed_problems = 0 WHERE id = ?',
      )
      .run(userId);
    for (const forget of this.onProgressReset) forget(userId);
  }

  /** Deletes a child with all that belongs to it, and with the last child the account. */
  removeUser(userId: number): void {
    const { accountId } = this.getUser(userId);
    this.database.prepare('DELETE FROM users WHERE id = ?').run(userId);
    this.database
      .prepare('DELETE FROM accounts WHERE id = ? AND NOT EXISTS (SELECT 1 FROM users WHERE account_id = accounts.id)')
      .run(accountId);
  }

  getEmail(accountId: number): string | null {
    return this.database
      .prepare<[number], { email: string | null }>('SELECT email FROM accounts WHERE id = ?')
      .get(accountId)!.email;
  }

  setEmail(accountId: number, email: string): void {
    this.database.prepare('UPDATE accounts SET email = ? WHERE id = ?').run(email, accountId);
  }

  setPassword(accountId: number, hash: string): void {
    this.database.prepare('UPDATE accounts SET password = ? WHERE id = ?').run(hash, accountId);
  }

  /** By e-mail, or by the number that the parent zone shows as the child's id. */
  findByLogin(
    login: string,
  ): { accountId: number; userId: number; email: string | null; password: string | null } | null {
    return (
      this.database
        .prepare<
          [string, string],
          { accountId: number; userId: number; email: string | null; password: string | null }
        >(
          `SELECT accounts.id AS accountId, users.id AS userId, email, password FROM accounts
           JOIN users ON users.account_id = accounts.id
           WHERE accounts.email = ? OR CAST(users.id AS TEXT) = ? ORDER BY users.id LIMIT 1`,
        )
        .get(login.trim(), login.trim()) ?? null
    );
  }

  getSignIns(accountId: number): string[] {
    return this.database
      .prepare<[number], { network: string }>(
        'SELECT DISTINCT network FROM sign_ins WHERE account_id = ? ORDER BY network',
      )
      .all(accountId)
      .map(row => row.network);
  }

  getProperties(userId: number, kind: 'user' | 'app'): Record<string, unknown> {
    const rows = this.database
      .prepare<[number, string], { name: string; value: string }>(
        'SELECT name, value FROM user_properties WHERE user_id = ? AND kind = ?',
      )
      .all(userId, kind);
    return Object.fromEntries(rows.map(row => [row.name, JSON.parse(row.value)]));
  }

  setProperty(userId: number, kind: 'user' | 'app', name: string, value: unknown): void {
    this.database
      .prepare('INSERT OR REPLACE INTO user_properties VALUES (?, ?, ?, ?)')
      .run(userId, kind, name, JSON.stringify(value ?? null));
  }

  getProfile(userId: number): ProfileRecord {
    const user = this.getUser(userId);
    const { avatarId, avatarBorderId, ...profile } = user.profile;
    const email = this.getEmail(user.accountId);
    const signIns = this.getSignIns(user.accountId);
    const anonymous = !email && signIns.length === 0;
    return {
      ...profile,
      experiments: { ...CHILD_EXPERIMENTS, ...profile.experiments },
      userId,
      username: String(userId),
      email: email ?? '',
      name: fullName(user.profile),
      avatar: avatarUrl(avatarId),
      avatarBorderUrl: avatarBorderId ? avatarBorderUrl(avatarBorderId) : null,
      stars: user.stars,
      starsOnBalance: user.starsOnBalance,
      completedChapters: user.completedChapters,
      completedProblems: user.completedProblems,
      cardId: userId,
      anonymous,
      globalPopup: { saveProgress: anonymous, socialNetworkIsAttached: false },
      socialNetworks: signIns.map(name => ({ name })),
      availableUsers: this.getSiblings(user).map(toPupil),
    };
  }
}

const toPupil = ({ id, stars, profile }: UserRow): PupilRecord => ({
  userId: id,
  username: String(id),
  name: fullName(profile),
  names: profile.names,
  avatar: avatarUrl(profile.avatarId),
  avatarBorderUrl: profile.avatarBorderId ? avatarBorderUrl(profile.avatarBorderId) : null,
  stars,
  targetLessons: profile.targetLessons,
});

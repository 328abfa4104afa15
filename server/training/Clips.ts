import type { AnimationRecord } from '../../contract/problem';
import { REWARD_CLIPS, TRACING_CLIPS } from '../../contract/rewardClips';
import type { Database } from '../storage/openDatabase';

type Clip = (typeof REWARD_CLIPS)[number];

export function toClipRecord({ id, encodeId }: Clip): AnimationRecord {
  const previewUrl = `/media/clips/${id}.webp`;
  return { id, encodedId: encodeId, previewUrl, file: { id, url: `/media/clips/${id}.mp4`, previewUrl } };
}

const NUMBERS = new Map([...REWARD_CLIPS, ...TRACING_CLIPS].map(({ id, encodeId }) => [encodeId, id]));

/** The short films that each child has won. They are won by their content id and looked up by their number. */
export class Clips {
  constructor(private readonly database: Database) {}

  getWon(userId: number): (number | string)[] {
    return this.database
      .prepare<[number], { id: string }>('SELECT clip_id AS id FROM watched_clips WHERE user_id = ?')
      .all(userId)
      .map(({ id }) => NUMBERS.get(id) ?? id);
  }

  /** The next reward: one that the child doesn't have yet, while there is any. */
  findNext(userId: number): Clip | undefined {
    const won = new Set(this.getWon(userId));
    return REWARD_CLIPS.find(({ id }) => !won.has(id));
  }

  win(userId: number, encodeId: string): void {
    this.database.prepare('INSERT OR IGNORE INTO watched_clips VALUES (?, ?)').run(userId, encodeId);
  }
}

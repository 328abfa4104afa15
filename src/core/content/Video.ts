import type { ActivityRecord } from '#contract/course';
import { fill } from './fill';

/** The id of a film at YouTube or Vimeo, as the player needs it. */
export type VideoMedia = Pick<NonNullable<ActivityRecord['item']>, 'youtubeId' | 'vimeoId'>;

/** A video of the dashboard. */
export class Video {
  id: number | string = '';
  goals: number[] = [];
  grades: number[] = [];
  isBanned = false;
  name = '';
  type = 'video';
  vimeoId = '';
  youtubeId = '';
  /** The media record that the player is given. */
  item?: ActivityRecord['item'];
  itemInternalId?: number | string;
  topicId?: number;
  view?: ActivityRecord['view'];

  constructor(record: Partial<ActivityRecord>) {
    fill(this, record);
  }
}

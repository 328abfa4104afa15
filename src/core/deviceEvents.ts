import type { ActivityRecord } from '#contract/course';
import type { ProblemPageInput } from '#contract/pageMessages';
import { EventEmitter } from './EventEmitter';
import type { DressUpSkin } from './store/records';

/** Events that any part of the app can send to all others, each with its data. */
export interface DeviceEvents {
  /** A finger touched the screen anywhere, or pressed a key. A film that plays sends it, too, as the child is there. */
  'user:tap': undefined;
  /** Start again from the splash. */
  'app:reset': undefined;
  /** The course changed: topics and tracks load anew. */
  'refresh-course': undefined;
  'thread-progresses:updated': undefined;

  'game:open': Partial<ActivityRecord>;
  'video:open': Partial<ActivityRecord>;
  'course:open': { id: number | string; topicId?: number };
  'art:open': { id: number | string };
  /** `LeftDrawings` has finished the picture of a drawing that the child has left. */
  'art:drawn': { id: string };

  /** The present at this place of the track starts to open. */
  'present:state-changed': { index: number; exerciseId: number };
  /** Part of a `DressUpSkin`: what the character puts on. */
  'skin:change': Partial<DressUpSkin>;
  'animation:play': undefined;
  'animation:stop': undefined;

  'training:open': object;
  'training:click': undefined;
  /** Passed on to the page that draws the puzzle. */
  'training:send-data': ProblemPageInput;
  'problem:opened': { problemId: number };
  /** The last puzzle of a card of the track was solved outside of the card: among the categories, for example. */
  'card:solved-elsewhere': { problemId: number };
  'variants:selected': undefined;
  'variants:deselected': undefined;
  'multi-variants:selected': undefined;
  'multi-variants:deselected': undefined;
  'graphic:filled': undefined;
  'solution-narration:played': undefined;
  completeBlock: undefined;
  'give-up': undefined;
}

export const deviceEvents = new EventEmitter<DeviceEvents>();

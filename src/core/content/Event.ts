import type { EventRecord, ThreadRecord } from '#contract/course';
import type { FileRecord } from '#contract/file';
import { File } from './File';
import { fill } from './fill';
import { Thread } from './Thread';

/** What the child has done in an event. */
export class EventResult {
  id = 0;
  requestedAt = '';
  /** By the ids of the problems already answered. */
  passings: Record<string, unknown> = {};

  constructor(record: Partial<EventRecord['result']>) {
    fill(this, record);
  }
}

/** The problems of an event. */
export class Test {
  id = 1;
  from = '';
  to = '';
  grades: number[] = [];
  thread?: Thread;

  constructor(record: Partial<Omit<EventRecord['test'], 'thread'>> & { thread?: Partial<ThreadRecord> } = {}) {
    this.fill(record);
  }

  fill(record: ConstructorParameters<typeof Test>[0] = {}): void {
    fill(this, record);
    if (record.thread) this.thread = new Thread(record.thread);
  }
}

export class EventView {
  dashboardImage?: File;

  constructor(record: { dashboardImage?: FileRecord } = {}) {
    this.fill(record);
  }

  fill(record: { dashboardImage?: FileRecord }): void {
    fill(this, record);
    if (record.dashboardImage) this.dashboardImage = new File(record.dashboardImage);
  }
}

type EventInput = Partial<Omit<EventRecord, 'test' | 'view'>> & {
  test?: ConstructorParameters<typeof Test>[0];
  view?: EventRecord['view'] | EventView;
};

/** A quest: a row of problems solved once, with a closing text and a reward. */
export class Event {
  id = 0;
  name = '';
  description = '';
  resultText = '';
  topbarText = '';
  rewardLink = '';
  enabled = false;
  test?: Test;
  result?: EventResult;
  view?: EventView;

  constructor(record: EventInput = {}) {
    this.fill(record);
  }

  fill(record: EventInput): void {
    fill(this, record);
    if (record.test) this.test = new Test(record.test);
    if (record.result) this.result = new EventResult(record.result);
    if (record.view) {
      this.view = record.view instanceof EventView ? record.view : new EventView(record.view as EventRecord['view']);
    }
  }
}

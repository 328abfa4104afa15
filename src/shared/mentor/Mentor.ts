import { EventEmitter } from '#/core/EventEmitter';
import { timeout } from '#/core/utilities/timeout';
import type { AnySource } from '../getSource';
import { SoundService } from '../SoundService';
import { LipSync, type PhonemeMark } from './LipSync';

const GROUP = 'mentorSounds';

/** A recording that isn't loaded after this time is left out. */
const PATIENCE_MS = 3000;

/** A recording of the mentor's, or an effect. Offsets and pauses are in milliseconds. */
interface SoundPart {
  name: string;
  offset?: number;
  src?: AnySource;
}

/** Parts that begin together. The next item follows when all of them are over. */
export interface MentorActionItem {
  voiceover?: SoundPart & { phonemes?: readonly PhonemeMark[] };
  sound?: SoundPart;
  /** A movement of the figure. */
  animation?: { input: string; offset?: number };
  pause?: number;
}

export interface MentorAction {
  name: string;
  active: boolean;
  /** Actions for "idle" and "click" are played in turn, by `playIdle` and `click`. The others are played by name. */
  trigger: { type: 'manual' | 'idle' | 'click' };
  items: readonly MentorActionItem[];
  after?: (mentor: Mentor) => void;
}

interface MentorEvents {
  'start-action': MentorAction;
  'stop-action': MentorAction;
  'complete-action': MentorAction;
}

/** Plays what the mentor says and does, one action at a time. The figure itself belongs to the screen. */
export class Mentor {
  readonly actions = new Map<string, MentorAction>();
  private readonly events = new EventEmitter<MentorEvents>();
  private readonly lipSync: LipSync;
  private readonly loads = new Map<string, Promise<void>>();
  private activeAction: MentorAction | undefined;
  private lastActiveAction: MentorAction | undefined;
  private turns = { idle: 0, click: 0 };

  constructor(private readonly fire: (input: string) => void) {
    this.lipSync = new LipSync(fire);
  }

  on<Name extends keyof MentorEvents>(name: Name, listener: (action: MentorAction) => void): () => void {
    return this.events.subscribe(name, listener);
  }

  /** Loads their sounds, too, so that they start without a delay. */
  registerActions(actions: readonly MentorAction[]): void {
    this.resetTurns();
    for (const action of actions) {
      this.unregisterActions([action.name]);
      this.actions.set(action.name, { ...action });
      for (const sound of soundsOf(action)) this.loads.set(sound.name, load(sound));
    }
  }

  unregisterActions(names: readonly string[]): void {
    for (const name of names) {
      if (this.activeAction?.name === name) this.stopActiveAction();
      const action = this.actions.get(name);
      if (!action) continue;
      SoundService.releaseSounds(soundsOf(action).map(sound => sound.name));
      this.actions.delete(name);
    }
  }

  destroy(): void {
    this.resetTurns();
    this.unregisterActions([...this.actions.keys()]);
  }

  /** Resolves when the action is over, however it ended. */
  async playAction(asked: string | MentorAction, stopCurrent = true): Promise<void> {
    if (stopCurrent) this.stopActiveAction();
    const action = this.getAction(asked);
    if (!action?.active) return;
    // A copy, so that `stopActiveAction` can end this run by its `active` without a change to the action.
    const run = { ...action };
    this.activeAction = run;
    this.lastActiveAction = run;
    this.events.emit('start-action', run);
    for (const item of run.items) {
      if (run.active) await this.playItem(item, run);
    }
    if (this.activeAction === run) {
      this.activeAction = undefined;
      this.events.emit('stop-action', run);
      this.events.emit('complete-action', run);
    }
    run.after?.(this);
  }

  stopActiveAction(): void {
    const run = this.activeAction;
    if (!run) return;
    run.active = false;
    this.activeAction = undefined;
    for (const { name } of soundsOf(run)) SoundService.stopSound(GROUP, name);
    this.events.emit('stop-action', run);
  }

  /** Plays the next idle action. */
  async playIdle(): Promise<void> {
    await this.playNext('idle');
  }

  /** Plays the next action for a touch. */
  click(): void {
    this.playNext('click');
  }

  playLastAction(): void {
    if (this.lastActiveAction) this.playAction(this.lastActiveAction);
  }

  toggleAction(name: string, value?: boolean): void {
    const action = this.actions.get(name);
    if (action) action.active = value ?? !action.active;
  }

  getAction(action: string | MentorAction): MentorAction | undefined {
    return typeof action === 'string' ? this.actions.get(action) : action;
  }

  getActiveAction(): MentorAction | undefined {
    return this.activeAction;
  }

  getLastActiveAction(): MentorAction | undefined {
    return this.lastActiveAction;
  }

  resetTurns(): void {
    this.turns = { idle: 0, click: 0 };
  }

  private async playNext(type: 'idle' | 'click'): Promise<void> {
    if (this.activeAction) return;
    const candidates = [...this.actions.values()].filter(({ active, trigger }) => active && trigger.type === type);
    if (candidates.length === 0) return;
    const next = candidates[this.turns[type] % candidates.length];
    this.turns[type] += 1;
    await this.playAction(next);
  }

  private async playItem({ sound, voiceover, pause, animation }: MentorActionItem, run: MentorAction): Promise<void> {
    await Promise.all([
      sound && this.playSound(sound, run),
      voiceover && this.playSound(voiceover, run),
      pause && timeout(pause),
      animation && this.playAnimation(animation, run),
    ]);
  }

  private async playSound({ name, offset, phonemes }: NonNullable<MentorActionItem['voiceover']>, run: MentorAction) {
    if (offset) await timeout(offset);
    await Promise.race([this.loads.get(name), timeout(PATIENCE_MS)]);
    if (!run.active) return;
    await new Promise<void>(resolve => {
      let isOver = false;
      SoundService.playSound(GROUP, name, () => {
        isOver = true;
        if (phonemes) this.lipSync.reset();
        resolve();
      });
      // A sound that can't be played is over at once.
      if (phonemes && !isOver) this.lipSync.start(phonemes);
    });
  }

  private async playAnimation({ input, offset }: NonNullable<MentorActionItem['animation']>, run: MentorAction) {
    if (offset) await timeout(offset);
    if (run.active) this.fire(input);
  }
}

function load({ name, src }: SoundPart): Promise<void> {
  return new Promise(resolve => {
    SoundService.registerSound(name, { groupName: GROUP, sound: src, onFailed: resolve }, () => resolve());
  });
}

const soundsOf = ({ items }: MentorAction): SoundPart[] =>
  items.flatMap(({ voiceover, sound }) => [voiceover, sound].filter(part => part !== undefined));

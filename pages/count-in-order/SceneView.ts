import type { Point } from '#contract/arrange';
import type { CountInOrderPageInput, CountInOrderPageOutput } from '#contract/pageMessages';
import { showDrawing } from '../drawing';
import { drawText } from '../glyphs';
import { onPress } from '../onPress';
import { replay } from '../replay';
import { layOut } from './layOut';

type Scene = CountInOrderPageInput['data'];

/** Milliseconds from one target's appearance to the next. */
const ENTRANCE = 110;
const INTRO_ENTRANCE = 420;
/** Milliseconds in which the app says the last number. */
const LAST_WORD = 900;
/** After this many wrong presses in a row the right target waves. */
const PATIENCE = 2;

/** Targets with numbers, and a friend who goes from one to the next when they are pressed in order. */
export class SceneView {
  private readonly root = document.createElement('div');
  private readonly friend = document.createElement('div');
  private readonly friendBody = document.createElement('div');
  private readonly targets: HTMLButtonElement[];
  private readonly timers: number[] = [];
  private isIntroOver: boolean;
  private reached = 0;
  private mistakes = 0;
  private places: Point[] = [];
  private rest: Point = { x: 0, y: 0 };

  constructor(
    parent: HTMLElement,
    private readonly scene: Scene,
    private readonly send: (message: CountInOrderPageOutput) => void,
  ) {
    this.isIntroOver = !scene.isIntro;
    this.root.className = `scene ${scene.type}`;
    this.targets = scene.sequence.map(({ number }) => this.addTarget(number));
    this.friend.className = 'friend';
    this.friend.append(this.friendBody);
    this.friendBody.append(this.picture('friend'));
    this.root.append(this.friend);
    parent.append(this.root);
    this.place();
    window.addEventListener('resize', this.place);
    if (scene.isIntro) this.after(INTRO_ENTRANCE * (scene.sequence.length + 1), () => this.endIntro());
  }

  destroy(): void {
    for (const timer of this.timers) clearTimeout(timer);
    window.removeEventListener('resize', this.place);
    this.root.remove();
  }

  private addTarget(number: number): HTMLButtonElement {
    const target = document.createElement('button');
    target.className = 'target';
    target.setAttribute('aria-label', String(number));
    const pause = this.scene.isIntro ? INTRO_ENTRANCE : ENTRANCE;
    target.style.animationDelay = `${number * pause}ms`;
    target.append(this.picture('target'), drawText(String(number)));
    onPress(target, () => this.press(number, target));
    this.root.append(target);
    return target;
  }

  private picture(part: 'friend' | 'target'): HTMLImageElement {
    return showDrawing(import(`./art/${this.scene.type}-${part}.svg`));
  }

  /** Places the targets and the friend, again when the tablet is turned. What was counted stays. */
  private readonly place = (): void => {
    const { size, places, rest } = layOut(this.scene, window.innerWidth, window.innerHeight);
    this.root.style.setProperty('--size', `${size}px`);
    for (const [i, target] of this.targets.entries()) {
      target.style.left = `${places[i].x}px`;
      target.style.top = `${places[i].y}px`;
    }
    this.places = places;
    this.rest = rest;
    this.moveFriend();
  };

  private moveFriend(): void {
    const at = this.scene.sequence.findIndex(({ number }) => number === this.reached);
    const { x, y } = this.places[at] ?? this.rest;
    this.friend.style.transform = `translate(${x}px, ${y}px)`;
  }

  private press(number: number, target: HTMLElement): void {
    if (number <= this.reached) return;
    if (number !== this.reached + 1) {
      this.mistakes++;
      replay(target, 'wrong');
      if (this.mistakes >= PATIENCE) replay(this.find(this.reached + 1), 'hint');
      this.endIntro();
      this.send({ type: 'wrong' });
      return;
    }
    this.isIntroOver = true;
    this.mistakes = 0;
    this.reached = number;
    target.classList.add('done');
    this.moveFriend();
    replay(this.friendBody, 'hop');
    this.send({ type: 'number', number });
    if (number < this.targets.length) return;
    this.root.classList.add('solved');
    this.after(LAST_WORD, () => this.send({ type: 'finish' }));
  }

  /** Tells the app to say what the child should do. A child who has begun with the right target isn't told any more. */
  private endIntro(): void {
    if (this.isIntroOver) return;
    this.isIntroOver = true;
    this.send({ type: 'introFinished' });
  }

  private find(number: number): HTMLElement {
    return this.targets[this.scene.sequence.findIndex(target => target.number === number)];
  }

  private after(delay: number, step: () => void): void {
    this.timers.push(window.setTimeout(step, delay));
  }
}

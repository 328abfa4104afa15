import type { BlockProgressRecord } from '../../contract/exercise';
import type { HintRecord, ProblemRecord } from '../../contract/problem';
import type { ComplexityId, TargetLessonId } from '../../contract/targetLessons';
import type { Accounts } from '../accounts/Accounts';
import type { Clock } from '../Clock';
import type { Database } from '../storage/openDatabase';
import { Bans } from './Bans';
import { Clips } from './Clips';
import { type Card, getCards, hasClip, type Lesson } from './logicCourse';
import { Progress, type Tenant } from './Progress';

/** The logic course as each child sees it: its lesson, its cards and the clips that it can win. */
export class Training {
  readonly progress: Progress;
  readonly bans: Bans;
  readonly clips: Clips;

  constructor(
    database: Database,
    clock: Clock,
    private readonly accounts: Accounts,
  ) {
    this.progress = new Progress(database, clock, accounts);
    this.bans = new Bans(database);
    this.clips = new Clips(database);
  }

  /** Threads that the parent switched off. */
  getBanned(userId: number, tenant: Tenant = ''): ReadonlySet<number> {
    return new Set([...this.bans.get(userId, tenant)].map(id => Number(id.replace(/^(thread|course):/, ''))));
  }

  getLesson(userId: number, targetLesson: Lesson['targetLesson'], complexity: Lesson['complexity']): Lesson {
    return { targetLesson, complexity, number: this.progress.getReached(userId, targetLesson)[complexity] };
  }

  findCard(userId: number, lesson: Lesson, problemId: number): Card | undefined {
    return getCards(lesson, this.getBanned(userId)).find(({ problemIds }) => problemIds.includes(problemId));
  }

  /**
   * The problems that the child still has to solve to finish the card. If all of them were solved among the categories
   * before the child reached the card, the last one is solved again: an answer finishes each card, and brings what it earns.
   */
  getOpenProblems(userId: number, lesson: Lesson, { number, problemIds }: Card): number[] {
    if (this.progress.getFinishedCards(userId, lesson).has(number)) return [];
    const open = problemIds.filter(problemId => !this.progress.getFinal(userId, '', problemId));
    return open.length > 0 ? open : problemIds.slice(-1);
  }

  /** The card that the child finishes by solving this problem, if there is one. */
  findCardToFinish(userId: number, lesson: Lesson, problemId: number): Card | undefined {
    const card = this.findCard(userId, lesson, problemId);
    const [next, ...others] = card ? this.getOpenProblems(userId, lesson, card) : [];
    return next === problemId && others.length === 0 ? card : undefined;
  }

  getCardProgress(userId: number, lesson: Lesson, card: Card): BlockProgressRecord {
    const open = this.getOpenProblems(userId, lesson, card);
    const problems = card.problemIds.map(problemId => {
      const final = this.progress.getFinal(userId, '', problemId);
      const isFinal = !open.includes(problemId);
      return [
        problemId,
        { problemId, amountOfMistakes: final?.mistakes ?? 0, stars: final?.stars ?? 0, isFinal },
      ] as const;
    });
    return {
      finished: open.length === 0,
      amountOfMistakes: problems.reduce((sum, [, { amountOfMistakes }]) => sum + amountOfMistakes, 0),
      problems: Object.fromEntries(problems),
    };
  }

  /** The clip that the child wins by finishing this card. */
  findReward(userId: number, card: Card): ReturnType<Clips['findNext']> {
    return hasClip(card) ? this.clips.findNext(userId) : undefined;
  }

  /** For tests that need a child who has played: solves this many cards of a complexity. */
  solveCards(userId: number, count: number, complexity: ComplexityId = 1): void {
    const targetLesson = this.accounts.getUser(userId).profile.targetLessons as TargetLessonId;
    const banned = this.getBanned(userId);
    for (let left = count, number = 1; left > 0; number++) {
      const lesson: Lesson = { targetLesson, complexity, number };
      if (number > 1) this.progress.startNextLesson(userId, { ...lesson, number: number - 1 });
      const cards = getCards(lesson, banned).slice(0, left);
      if (cards.length === 0) return;
      for (const card of cards) {
        for (const problemId of card.problemIds) {
          const attempt = {
            tenant: '',
            threadId: card.threadId,
            problemId,
            isCorrect: true,
            isGivenUp: false,
            isQuiz: false,
          } as const;
          this.progress.add(userId, attempt);
        }
        this.progress.finishCard(userId, lesson, card);
      }
      left -= cards.length;
    }
  }
}

/** Lists the files that the app fetches when a block is opened. Pictures that the problems contain are left out. */
export function getHints(problems: ProblemRecord[]): HintRecord[] {
  const hints: HintRecord[] = [];
  for (const {
    id,
    graphic,
    contentImage,
    explanationImage,
    variants,
    narration,
    solutionNarration,
    theory,
  } of problems) {
    if (graphic && !graphic.content) hints.push({ id, type: 'graphicContent', link: graphic.url });
    const known = contentImage?.content && contentImage.url;
    for (const image of [contentImage, explanationImage, ...variants.map(variant => variant.image)]) {
      if (image && !image.content && image.url !== known) hints.push({ id: image.id, type: 'image', link: image.url });
    }
    for (const spoken of [narration, theory?.narration, solutionNarration]) {
      if (spoken) hints.push({ id: spoken.id, type: 'sound', link: spoken.audio[0] });
    }
  }
  // Problems with the same question share its recording, which is listed once.
  return [...new Map(hints.map(hint => [`${hint.type} ${hint.link}`, hint])).values()];
}

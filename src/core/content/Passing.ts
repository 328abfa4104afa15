import { modifyHtmlSpaces } from '#/core/utilities/modifyHtmlSpaces';
import type { GraphicState } from '#contract/graphic';
import type { PassingRecord, SolutionContent } from '#contract/problem';
import { File } from './File';
import { fill } from './fill';

/** What the problem page or a hand-built scene reports after each change of its graphic. */
export interface FillReport {
  state: { store: GraphicState };
  isFilled: boolean;
}

/**
 * The child's answer to one problem. While the child composes the answer, `id` is 0 and one object changes in place. A
 * new object means the judged answer of the server or another try: views, sounds and timers start anew with it.
 */
export class Passing {
  id = 0;
  isCorrect = false;
  isFinal = false;
  amountOfMistakes: number | null = null;
  attemptNumber: number | null = null;
  stars: number | null = null;
  userId = 0;
  correctCount = 0;
  voicoverEnd = false;
  problem: { explanationImage: File | null; solutionComment: string } = { explanationImage: null, solutionComment: '' };
  solution: { content: SolutionContent } = {
    content: { selectedVariants: [], graphicState: {}, autoValidateString: '' },
  };
  problemId: number;
  rightAnswerRequested = false;
  isDirty = false;
  isFilled = false;
  solvedHere: number[] = [];
  finishedCard: PassingRecord['finishedCard'] = null;
  starsInAll = 0;

  constructor(problemId: number, record?: Partial<PassingRecord>) {
    this.problemId = problemId;
    fill(this, record);
    if (record?.problem) {
      const { explanationImage, solutionComment } = record.problem;
      this.problem = {
        ...record.problem,
        explanationImage: explanationImage ? new File(explanationImage) : null,
        solutionComment: solutionComment ? modifyHtmlSpaces(solutionComment) : '',
      };
    }
  }

  isSolutionIsEmpty(): boolean {
    return this.solution.content.selectedVariants.length === 0;
  }

  isAutoValidateStringIsEmpty(): boolean {
    return !this.solution.content.autoValidateString;
  }

  setAutoValidateString(text: string): void {
    this.solution.content.autoValidateString = text;
  }

  /** Called when the child has changed the problem's drawing. */
  touch(): void {
    this.isDirty = true;
  }

  setVariants(variantIds: number[]): void {
    this.solution.content.selectedVariants = variantIds;
  }

  /** Takes over the graphic's state and tells whether the child has just completed it. */
  setGraphicState({ state: { store }, isFilled }: FillReport): boolean {
    this.solution.content.graphicState = store;
    const nodes = Object.values(store);
    const hasReplaceables = nodes.some(node => 'replaceable' in node);
    const isUntouched = nodes.every(node => 'replaceable' in node && node.replaceable.index < 0);
    const wasFilled = this.isFilled;
    this.isFilled = isFilled && !(hasReplaceables && isUntouched);
    return this.isFilled && !(hasReplaceables && wasFilled);
  }

  resetGraphicState(): void {
    this.solution.content.selectedVariants = [];
    this.solution.content.graphicState = {};
    this.isFilled = false;
  }
}

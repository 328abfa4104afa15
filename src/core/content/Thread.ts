import type { ThreadRecord, TrackProblemRecord } from '#contract/course';
import type { FileRecord } from '#contract/file';
import type { PassingStatsRecord } from '#contract/problem';
import { File } from './File';
import { fill } from './fill';
import type { Passing } from './Passing';
import type { SideProblem } from './SideProblem';
import type { Statistics } from './Statistics';

/** The child's answer to a problem of the thread, from the statistics or just judged by the server. */
export type ThreadPassing = Partial<PassingStatsRecord> & {
  problemId: number;
  stars?: number;
  rightAnswerRequested?: boolean;
  isFinal?: boolean;
};

export type ThreadProblem = Omit<TrackProblemRecord, 'preview'> & { preview: File | null; passing?: ThreadPassing };

interface ThreadView {
  dashboardColor?: string;
  backgroundColor?: string;
  headerBackground?: File;
  dashboardImage?: File;
  appDashboardImage?: File;
  background?: File;
  images?: File[];
}

type Illustrated = { id: number; name?: string; image: File };

/** A course with its problems and the child's answers to them. */
export class Thread {
  categoryId = 0;
  id = 0;
  timeSpent = 0;
  isCompleted = false;
  name = '';
  description = '';
  about = '';
  programme = '';
  isQuiz = false;
  progress = { total: 0, completed: 0 };
  preview: File | null = null;
  hasLanding = false;
  topics: Illustrated[] = [];
  isPopular = false;
  topicId = 0;
  problemExamples?: Illustrated[];
  category?: ThreadRecord['category'];
  targetLessonId?: number;
  grades?: number[];
  view?: ThreadView;
  /** By group and complexity. Only the problems of the first group are shown. */
  problems?: Record<string, Record<string, ThreadProblem[]>>;
  /** The boxes of a side course in the order of its track. */
  sideProblems?: SideProblem[];

  constructor(record?: Partial<ThreadRecord>) {
    if (!record) return;
    fill(this, record);
    if (record.preview) this.preview = new File(record.preview);
    if (record.topics) this.topics = record.topics.map(illustrate);
    if (record.problemExamples) this.problemExamples = record.problemExamples.map(illustrate);
    if (record.view) this.view = buildView(record.view);
    if (record.problems) this.problems = buildProblems(record.problems);
  }

  configurePassing({ stats }: Statistics): void {
    const passings = new Map(stats.map(passing => [passing.problemId, passing]));
    for (const group of Object.values(this.problems ?? {})) {
      for (const [complexity, problems] of Object.entries(group)) {
        for (const problem of problems) {
          problem.passing = passings.get(problem.id);
          problem.complexity = Number(complexity);
        }
      }
    }
  }

  /** All problems, the easy ones first. */
  getProblemsAsArray(): ThreadProblem[] {
    const [group = {}] = Object.values(this.problems ?? {});
    return Object.values(group).flat();
  }

  /** Stores a right answer as the `passing` of its problem. */
  applyPassing(answer: Passing): void {
    if (!answer.isCorrect || !this.problems) return;
    this.problems = mapProblems(this.problems, problem =>
      problem.id === answer.problemId ? { ...problem, passing: notePassing(problem.passing, answer) } : problem,
    );
  }

  /** The problem after the given one; the first when the given one isn't of this thread. */
  getEventProblem(problemId: number): ThreadProblem | undefined {
    const problems = this.getProblemsAsArray();
    return problems[problems.findIndex(({ id }) => id === problemId) + 1];
  }

  /** The problems of the same complexity that the child may move between: the solved ones and the next. */
  getAvailableProblems(problem: { id: number }): ThreadProblem[] {
    const problems = this.getProblemsAsArray();
    const given = problems.find(({ id }) => id === problem.id);
    if (!given) return [];
    const alike = problems.filter(({ complexity }) => complexity === given.complexity);
    const next = alike.find(({ passing }) => !passing);
    return alike.filter(other => other.passing || other === next);
  }
}

function illustrate<Item extends { id: number; image?: FileRecord }>(
  item: Item,
): Omit<Item, 'image'> & { image: File } {
  return { ...item, image: new File(item.image) };
}

function buildView(view: NonNullable<ThreadRecord['view']>): ThreadView {
  const images = view.images?.map(image => new File(image)).sort((a, b) => (a.pos ?? 0) - (b.pos ?? 0));
  return {
    ...view,
    headerBackground: view.headerBackground && new File(view.headerBackground),
    dashboardImage: view.dashboardImage && new File(view.dashboardImage),
    appDashboardImage: view.appDashboardImage && new File(view.appDashboardImage),
    background: view.background && new File(view.background),
    images,
  };
}

function notePassing(known: ThreadPassing | undefined, answer: Passing): ThreadPassing {
  if (known) {
    return {
      ...known,
      retriesAvailable: 0,
      rightAnswerRequested: answer.rightAnswerRequested || known.rightAnswerRequested,
    };
  }
  return {
    stars: answer.stars ?? 0,
    amountOfMistakes: answer.amountOfMistakes ?? 0,
    problemId: answer.problemId,
    rightAnswerRequested: answer.rightAnswerRequested,
    isFinal: true,
    retriesAvailable: 1,
  };
}

function buildProblems(groups: NonNullable<ThreadRecord['problems']>): Thread['problems'] {
  return mapProblems(groups, problem => ({ ...problem, preview: problem.preview && new File(problem.preview) }));
}

type ProblemGroups<Problem> = Record<string, Record<string, Problem[]>>;

function mapProblems<From, To>(groups: ProblemGroups<From>, change: (problem: From) => To): ProblemGroups<To> {
  return Object.fromEntries(
    Object.entries(groups).map(([group, byComplexity]) => [
      group,
      Object.fromEntries(
        Object.entries(byComplexity).map(([complexity, problems]) => [complexity, Object.values(problems).map(change)]),
      ),
    ]),
  );
}

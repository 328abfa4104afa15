import type { ThreadProblem } from '#/core/content/Thread';

export type Heading = 'solvedBefore' | 'solvedToday' | 'notSolved';

export interface TaskRow {
  heading?: Heading;
  problem?: ThreadProblem;
  /** The puzzle can be opened, as it is solved or the next to solve. */
  isOpen?: boolean;
  /** The puzzle was solved today, or is the next to solve. */
  isCurrent?: boolean;
}

function getKind({ passing }: ThreadProblem, today: string): Heading | undefined {
  if (!passing) return 'notSolved';
  const { finishedAt = today } = passing;
  if (finishedAt > today) return undefined;
  return finishedAt === today ? 'solvedToday' : 'solvedBefore';
}

/**
 * A thread's problems in their order, with a heading above those solved earlier, those solved today and the unsolved
 * ones.
 */
export function getTaskRows(problems: readonly ThreadProblem[], today: string): TaskRow[] {
  const begun = new Set<Heading>();
  return problems.flatMap(problem => {
    const kind = getKind(problem, today);
    const isFirst = kind !== undefined && !begun.has(kind);
    if (kind) begun.add(kind);
    const isNext = kind === 'notSolved' && isFirst;
    const row = {
      problem,
      isOpen: isNext || kind === 'solvedBefore' || kind === 'solvedToday',
      isCurrent: isNext || kind === 'solvedToday',
    };
    return isFirst ? [{ heading: kind }, row] : [row];
  });
}

/** The row to scroll to: the heading of the puzzles solved today, or else that of the unsolved ones. */
export function findCurrentRow(rows: readonly TaskRow[]): number {
  const find = (wanted: Heading) => rows.findIndex(({ heading }) => heading === wanted);
  return Math.max(find('solvedToday') >= 0 ? find('solvedToday') : find('notSolved'), 0);
}

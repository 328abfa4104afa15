import { BOX_STATE } from '#/core/content/boxState';
import { ApiClient } from '#/core/http/ApiClient';
import { SideCourseService } from './SideCourseService';

type Row = [id: number, connected?: boolean];

const makeThread = (id: number, problems: Record<number, Row[]>, fields: object = {}) => ({
  id,
  ...fields,
  problems: {
    any: Object.fromEntries(
      Object.entries(problems).map(([complexity, rows]) => [
        complexity,
        rows.map(([problemId, connected = false]) => ({
          id: problemId,
          complexity: Number(complexity),
          pivot: { connected },
        })),
      ]),
    ),
  },
});

async function load(threads: object, problems: object = {}) {
  jest.spyOn(ApiClient, 'get').mockImplementation(async address => {
    return { data: { data: address.endsWith('/progress') ? { progress: { problems } } : threads } } as never;
  });
  const thread = await SideCourseService.loadThread(1);
  SideCourseService.configureSideProblems(thread);
  return thread.sideProblems ?? [];
}

const { AVAILABLE, COMPLETED, UNAVAILABLE } = BOX_STATE;

test('shows the solved boxes first and opens the next one', async () => {
  const thread = makeThread(1, { 1: [[1], [2, true], [3]], 2: [[4]] });
  const boxes = await load(thread, { 2: { count: 2, correctCount: 1 }, 3: { count: 1, correctCount: 0 } });
  expect(boxes.map(({ id, boxState }) => [id, boxState])).toEqual([
    [2, COMPLETED],
    [1, AVAILABLE],
    [3, UNAVAILABLE],
    [4, UNAVAILABLE],
  ]);
  expect(boxes.map(box => [box.nextSideProblem?.id, box.nextConnectedSideProblem?.id])).toEqual([
    [1, 1],
    [3, undefined],
    [4, undefined],
    [undefined, undefined],
  ]);
});

test('a quiz asks each question once', async () => {
  const [solved] = await load(makeThread(1, { 1: [[1], [2]] }, { isQuiz: true }), { 2: { count: 1, correctCount: 0 } });
  expect([solved.id, solved.boxState]).toEqual([2, COMPLETED]);
});

test('makes one track of the courses of a category', async () => {
  const category = { category: { categoryId: 3 } };
  const boxes = await load([
    makeThread(1, { 1: [[11, true], [12], [13]], 2: [[14]] }, category),
    makeThread(2, { 1: [[21], [22]] }, category),
  ]);
  expect(boxes.map(({ id }) => id)).toEqual([11, 12, 21, 13, 22, 14]);
});

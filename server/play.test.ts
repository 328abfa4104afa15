import Database from 'better-sqlite3';
import { REWARD_CLIPS } from '../contract/rewardClips';
import { accountsMigrations } from './accounts/migrations';
import { getProblem } from './puzzles';
import { type Device, startBackend, type TestBackend } from './testing/startBackend';
import { findThread } from './training/courses';
import { trainingMigrations } from './training/migrations';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const EXERCISE = '/service/training/api/cabinet/exercise/1/1';
const NOTHING = { selected_variants: [], graphic_state: {}, auto_validate_string: '' };

function solutionOf(problemId: number) {
  const { selectedVariants, graphicState, autoValidateString } = getProblem(problemId)!.solution;
  return { selected_variants: selectedVariants, graphic_state: graphicState, auto_validate_string: autoValidateString };
}

function answer(device: Device, problemId: number, content: object, key?: string, age?: number) {
  const path = `/service/training/api/problem/${problemId}/passing?exercise_block_number=1&complexity=1&target_lesson=1`;
  return device.call('POST', path, { id: 0, solution: { content } }, { key, age });
}

test('a child opens a card, errs, solves it and finds the next one', async () => {
  const child = await backend.newDevice().register();
  const { exercise, seq_number } = await child.get(EXERCISE);
  expect(seq_number).toBe(1);

  const { problems, progress } = await child.post(`${EXERCISE}/1/buy?preload_problems=true`);
  const ids: number[] = exercise[0].items.map((item: { problem_id: number }) => item.problem_id);
  expect(problems.map((problem: { id: number }) => problem.id)).toEqual(ids);
  expect(progress.finished).toBe(false);
  expect(JSON.stringify(problems)).not.toContain('"is_right"');

  const wrong = await answer(child, ids[0], NOTHING);
  expect(wrong.body).toMatchObject({ attempt_number: 1, data: { is_correct: false, is_final: false, stars: 0 } });
  const right = await answer(child, ids[0], solutionOf(ids[0]));
  expect(right.body).toMatchObject({ attempt_number: 2, data: { is_correct: true, is_final: true, stars: 5 } });
  // Solving it again is practice and pays nothing.
  expect((await answer(child, ids[0], solutionOf(ids[0]))).body.data.stars).toBe(0);
  expect((await answer(child, ids[1], solutionOf(ids[1]))).body.data.stars).toBe(10);

  const { common_profile } = await child.get('/user/common-profile.json');
  expect(common_profile).toMatchObject({ stars: 15, stars_on_balance: 15, completed_problems: 2 });
  const track = (await child.get(EXERCISE)).exercise.map((box: { is_completed: boolean }) => box.is_completed);
  expect(track.slice(0, 2)).toEqual([true, false]);
  const { progress_of_threads } = await child.get('/service/training/api/cabinet/course/logic/progress');
  expect(progress_of_threads[exercise[0].thread_id].completed).toBe(2);
});

test('the next lesson follows a finished one, whose stars are paid once, with the answer that finishes it', async () => {
  const { body } = await backend.newDevice().call('POST', '/__control/user', { target_lessons: 1, solved: 8 });
  const child = await backend.newDevice().signIn(body.refresh_token);
  const { exercise } = await child.get(EXERCISE);
  const last = exercise[8];
  const block = `/service/training/api/cabinet/block/${last.block_id}`;
  expect((await child.call('POST', `${block}/${last.block_id}/complete`)).status).toBe(409);
  const getStars = async () => (await child.get('/user/common-profile.json')).common_profile.stars;
  const before = await getStars();
  const earned = [];
  // Answers from the parents' list of puzzles don't name a card.
  for (const { item } of (await child.get(block)).block.items) {
    const solution = { content: solutionOf(item.id) };
    await child.post(`/service/training/api/problem/${item.id}/passing`, { id: 0, solution });
    earned.push((await getStars()) - before);
  }
  expect(earned).toEqual([10, 40]);

  // Asked again without "regenerate", the finished lesson stays.
  expect((await child.get(`${EXERCISE}?regenerate=false`)).seq_number).toBe(1);
  for (const _ of [1, 2]) expect(await child.post(`${block}/${last.block_id}/complete`)).toEqual({ stars: 20 });
  expect(await getStars()).toBe(before + 40);
  const predicted = (await child.get(`${EXERCISE}/predict?limit=1&offset=0`)).exercises[0];
  const next = await child.get(`${EXERCISE}?regenerate=true`);
  expect(next.seq_number).toBe(2);
  expect(next.exercise).toEqual(predicted.exercise);
  expect((await child.get(`${EXERCISE}?regenerate=true`)).seq_number).toBe(2);
});

test('children who were never paid for a finished lesson get its stars with the update', () => {
  const database = new Database(':memory:');
  const run = (...steps: string[]) => database.exec(steps.join(''));
  run(...accountsMigrations.steps, ...trainingMigrations.steps.slice(0, 2));
  run(`INSERT INTO accounts VALUES (1, NULL, NULL, 0);
    INSERT INTO users SELECT value, 1, 500, 50, 0, 0, '{}', 0 FROM json_each('[1, 2, 3]');
    INSERT INTO finished_cards VALUES (1, 1, 1, 1, 8), (2, 1, 1, 1, 9), (2, 1, 1, 2, 9), (3, 1, 1, 1, 9), (3, 1, 2, 1, 9);
    INSERT INTO finished_blocks VALUES (2, 111), (2, 211), (3, 111);`);
  run(...trainingMigrations.steps.slice(2));
  const stars = database.prepare('SELECT stars, stars_on_balance FROM users').raw().all();
  expect(stars).toEqual([
    [500, 50],
    [500, 50],
    [520, 70],
  ]);
  database.close();
});

test('every third card ends with a clip that the child didn’t have, booked with the answer, until all are won', async () => {
  const { refresh_token } = await backend.newDevice().post('/__control/user', { target_lessons: 1, solved: 2 });
  const child = await backend.newDevice().signIn(refresh_token);
  const album = async () =>
    (await child.get('/service/training/api/user/animation')).data.map(({ id }: { id: number }) => id);
  const offers = async (card: number) => {
    const { problems } = await child.post(`${EXERCISE}/${card}/buy`);
    return problems.map((problem: { result_media?: { id: number } }) => problem.result_media?.id);
  };
  const { exercise } = await child.get(EXERCISE);
  const solve = async (card: number) => {
    for (const { problem_id } of exercise[card - 1].items) await answer(child, problem_id, solutionOf(problem_id));
  };

  const [first, second, ...others] = new Set(REWARD_CLIPS.map(({ id }) => id));
  expect(await offers(3)).toEqual([undefined, first]);
  await solve(3);
  expect(await album()).toEqual([first]);
  // To solve it once more wins nothing.
  expect(await offers(3)).toEqual([undefined, undefined]);
  await solve(3);
  await solve(4);
  expect(await album()).toEqual([first]);

  expect(await offers(6)).toEqual([undefined, second]);
  for (const id of [second, ...others]) {
    const { encodeId } = REWARD_CLIPS.find(clip => clip.id === id)!;
    await child.post('/service/training/api/user/animation', { id: encodeId });
  }
  expect(await offers(6)).toEqual([undefined, undefined]);
  await solve(6);
  expect((await album()).length).toBe(2 + others.length);
});

test('the answer that finishes a card brings all that the card earns, wherever its puzzles were solved before', async () => {
  const { refresh_token } = await backend.newDevice().post('/__control/user', { target_lessons: 1, solved: 8 });
  const child = await backend.newDevice().signIn(refresh_token);
  const solve = async (problemId: number) => (await answer(child, problemId, solutionOf(problemId))).body.data;
  const clipOf = (problem: { result_media?: { id: number } }) => problem.result_media?.id;
  const openAlone = async (id: number) => clipOf((await child.get(`/service/training/api/problem/${id}`)).data);
  const idsOf = ({ items }: { items: { problem_id: number }[] }) => items.map(({ problem_id }) => problem_id);

  // The puzzles of the next lesson already stand among the categories.
  const next = (await child.get(`${EXERCISE}/predict`)).exercises[0].exercise;
  const [third, sixth, last] = [next[2], next[5], next[8]].map(idsOf);
  for (const id of [...third, ...last]) expect((await solve(id)).finished_card).toBeNull();
  for (const id of idsOf((await child.get(EXERCISE)).exercise[8])) await solve(id);
  await child.get(`${EXERCISE}?regenerate=true`);

  // The child reaches the card, and its last puzzle is asked once more.
  const { problems, progress } = await child.post(`${EXERCISE}/3/buy`);
  expect(third.map(id => progress.problems[id].is_final)).toEqual([true, false]);
  expect(problems.map(clipOf)).toEqual([undefined, REWARD_CLIPS[0].id]);
  expect((await solve(third[0])).finished_card).toBeNull();
  expect((await answer(child, third[1], NOTHING)).body.data.finished_card).toBeNull();
  expect(await solve(third[1])).toMatchObject({ stars: 0, finished_card: { stars: 0 } });
  expect(await solve(last[1])).toMatchObject({ stars: 0, finished_card: { stars: 20 } });

  // Without its card, and in another order.
  expect(await openAlone(sixth[1])).toBeUndefined();
  await solve(sixth[1]);
  expect(await openAlone(sixth[0])).toBe(REWARD_CLIPS[1].id);
  await solve(sixth[0]);
  expect(await openAlone(sixth[0])).toBeUndefined();
  const album = (await child.get('/service/training/api/user/animation')).data;
  expect(album).toEqual([{ id: REWARD_CLIPS[0].id }, { id: REWARD_CLIPS[1].id }]);
});

test('each device hears of the cards that were solved on it, and of no others', async () => {
  const account = { email: 'two@example.com', password: 'two tablets' };
  await backend.newDevice().post('/__control/user', { ...account, target_lessons: 1, solved: 7 });
  const logIn = async () => {
    const login = { login: account.email, password: account.password };
    const { refresh_token } = await backend.newDevice().post('/auth/authenticate.json', login);
    return backend.newDevice().signIn(refresh_token);
  };
  const [phone, tablet] = [await logIn(), await logIn()];
  const { exercise } = await phone.get(EXERCISE);
  const solve = async (device: Device, card: number) => {
    const verdicts = [];
    for (const { problem_id } of exercise[card - 1].items) {
      verdicts.push((await answer(device, problem_id, solutionOf(problem_id))).body.data);
    }
    return verdicts.map(({ finished_card, solved_here }) => [finished_card, solved_here]);
  };

  const [begun, [finished, [eighth]]] = await solve(phone, 8);
  expect([begun, finished]).toEqual([[null, []], { stars: 0 }]);
  // The computer's clock is put back.
  await phone.post('/__control/clock', { offsetMs: -60_000 });
  const [, [last, [ninth]]] = await solve(tablet, 9);
  await phone.post('/__control/clock', { offsetMs: 0 });
  expect(last).toEqual({ stars: 20 });
  expect(ninth).toBeGreaterThan(eighth);
  // Solved again on another device, a card stays with the first one.
  expect((await solve(tablet, 8)).at(-1)).toEqual([null, [ninth]]);
  // The lesson is over before the phone asks again.
  await tablet.get(`${EXERCISE}?regenerate=true`);
  const devices = [phone, await phone.signIn(phone.refreshToken), tablet, await logIn()];
  const told = await Promise.all(devices.map(async device => (await device.get(EXERCISE)).solved_here));
  expect(told).toEqual([[eighth], [eighth], [ninth], []]);
});

test('no card is finished before its puzzles are', async () => {
  const child = await backend.newDevice().register();
  expect((await child.call('PUT', `${EXERCISE}/1/force-complete`)).status).toBe(409);
  expect((await child.get(EXERCISE)).exercise[0].is_completed).toBe(false);
});

test('each complexity ends with its last lesson, but the hardest one of the oldest children goes on', async () => {
  const ways = { '1/1': [0, true], '2/3': [9, false] } as const;
  for (const [level, [cards, isLast]] of Object.entries(ways)) {
    const [targetLesson, complexity] = level.split('/').map(Number);
    const solved = [1, 2, 3].map(other => (other === complexity ? 24 * 9 : 0));
    const { body } = await backend
      .newDevice()
      .call('POST', '/__control/user', { target_lessons: targetLesson, solved });
    const child = await backend.newDevice().signIn(body.refresh_token);
    const path = `/service/training/api/cabinet/exercise/${level}`;
    expect((await child.get(`${path}/predict?limit=1&offset=0`)).is_last).toBe(isLast);
    expect((await child.get(`${path}?regenerate=true`)).exercise).toHaveLength(cards);
  }
});

test('a request that comes again changes nothing and gets the same answer', async () => {
  const device = backend.newDevice();
  const register = () => device.call('POST', '/user/registration', { type: 24 }, { key: 'registration-0000001' });
  const first = await register();
  expect(await register()).toEqual(first);
  // The device may have been without a network for a summer, while others went on.
  await device.post('/__control/clock', { offset_ms: 99 * 24 * 3600_000 });
  await backend.newDevice().register();
  expect(await register()).toEqual(first);
  await device.post('/__control/clock', { offset_ms: 0 });

  const child = await device.signIn(first.body.authorization);
  const problemId = (await child.get(EXERCISE)).exercise[0].items[0].problem_id;
  const answers = await Promise.all(
    Array.from({ length: 5 }, () => answer(child, problemId, solutionOf(problemId), 'an-answer-00000000001')),
  );
  expect(new Set(answers.map(({ body }) => JSON.stringify(body))).size).toBe(1);
  expect((await child.get('/user/common-profile.json')).common_profile.stars).toBe(10);
  // The same key of another child belongs to another request.
  const other = await backend.newDevice().register();
  expect((await answer(other, problemId, solutionOf(problemId), 'an-answer-00000000001')).body).not.toEqual(
    answers[0].body,
  );
});

test('an answer that waited for a network counts on the day on which it was given', async () => {
  const child = await backend.newDevice().register();
  const { problem_id, thread_id } = (await child.get(EXERCISE)).exercise[0].items[0];
  const givenAt = Date.now() - 12 * 24 * 3600_000;
  await answer(child, problem_id, solutionOf(problem_id), undefined, Date.now() - givenAt);
  const { data } = await child.get(`/service/training/api/passing/stats?thread=${thread_id}`);
  expect(Math.abs(Date.parse(data[0].finished_at) - givenAt)).toBeLessThan(60_000);
});

test('a quiz counts the first answer and shows which cards were right', async () => {
  const child = await backend.newDevice().register();
  const path = '/service/training/side-courses/api';
  const { data: quiz } = await child.get(`${path}/thread/1011?with_view=true`);
  expect(quiz.is_quiz).toBe(true);
  const [{ id }] = quiz.problems['1011']['1'];
  const { data: problem } = await child.get(`${path}/problem/${id}?thread_id=1011`);
  expect(problem.variants.some((variant: { is_right: boolean }) => variant.is_right)).toBe(true);

  const { data } = await child.post(`${path}/problem/${id}/passing?thread_id=1011`, { solution: { content: NOTHING } });
  expect(data).toMatchObject({ is_correct: false, is_final: true });
  expect((await child.get(`${path}/thread/1011/progress`)).data.progress.problems).toEqual({
    [id]: { count: 1, correct_count: 0 },
  });

  const stars: number[] = [];
  for (const _ of ['the second round', 'the third']) {
    await child.post(`${path}/cabinet/course/reset-progress`, { thread_id: 1011 });
    expect((await child.get(`${path}/thread/1011/progress`)).data.progress.problems).toEqual({});
    const right = { solution: { content: solutionOf(id) } };
    stars.push((await child.post(`${path}/problem/${id}/passing?thread_id=1011`, right)).data.stars);
  }
  expect(stars).toEqual([10, 0]);
});

test.each([
  { puzzles: 49, cups: 0 },
  { puzzles: 51, cups: 1 },
])('to begin a quiz anew takes nothing back and pays nothing again: $puzzles puzzles, $cups cups', async known => {
  const { refresh_token } = await backend.newDevice().post('/__control/user', { solved: (known.puzzles - 9) / 2 });
  const child = await backend.newDevice().signIn(refresh_token);
  const path = '/service/training/side-courses/api';
  const answerAll = async (isRight = true) => {
    const judged = [];
    for (const problemId of Object.values(findThread('side-courses', 1011)!.getProblems({ 1: 1, 2: 1, 3: 1 })).flat()) {
      const solution = { content: isRight ? solutionOf(problemId) : NOTHING };
      judged.push((await child.post(`${path}/problem/${problemId}/passing?thread_id=1011`, { solution })).data);
    }
    return judged;
  };
  const getCourse = async () => (await child.get(`${path}/cabinet/course/logic/progress`)).progress_of_threads[1011];
  const getStats = async (query: string) => (await child.get(`${path}/passing/stats?${query}`)).data;
  const getEarned = async () => {
    const { stars, completed_problems: puzzles } = (await child.get('/user/common-profile.json')).common_profile;
    const cards: { purchase: unknown }[] = (await child.get('/collection/list.json')).collections.at(-1).cards;
    return { stars, puzzles, cups: cards.filter(({ purchase }) => purchase).length };
  };
  const getDay = () => getStats('from=2000-01-01&to=2099-01-01');

  await answerAll();
  const earned = await getEarned();
  expect(earned).toMatchObject(known);
  for (const solved of [0, 9]) {
    await child.post(`${path}/cabinet/course/reset-progress`, { thread_id: 1011 });
    expect(await getCourse()).toEqual({ completed: 0, ever_completed: 9, total: 9 });
    expect(await getStats('thread=1011')).toEqual([]);
    expect(await getDay()).toHaveLength(9);

    const [first] = await answerAll(solved > 0);
    expect(first).toMatchObject({
      attempt_number: 1,
      is_final: true,
      amount_of_mistakes: solved ? 0 : 1,
      stars: 0,
    });
    expect(await getCourse()).toEqual({ completed: solved, ever_completed: 9, total: 9 });
    expect(await getStats('thread=1011')).toMatchObject(Array(solved).fill({ retries_available: 1 }));
    expect(await getDay()).toHaveLength(9 + solved);
    expect(await getEarned()).toEqual(earned);
  }
});

test('a quest is finished by answers that name only the quest', async () => {
  const child = await backend.newDevice().register();
  const path = '/service/training/events/api';
  const { data: quest } = await child.get(`${path}/event/2?solving=true`);
  const [group] = Object.values<{ 1: { id: number }[] }>(quest.test.thread.problems);
  for (const { id } of group['1']) {
    await child.post(`${path}/problem/${id}/passing?event_id=2`, { solution: { content: solutionOf(id) } });
  }
  const { data } = await child.get(`${path}/event/2`);
  expect(data.test.thread.is_completed).toBe(true);
  expect(Object.keys(data.result.passings)).toEqual(group['1'].map(({ id }) => String(id)));
});

/*
 * Lets ten children solve cards at the same time against one backend and reports how long its
 * answers take. Each child runs through play, which adds its times to one array that they all
 * share. The statistics are taken only after the last child has finished.
 */
import { Backend } from '../../../e2e/backend';
import { getProblem } from '../../../server/puzzles';
import { Device } from '../../../server/testing/startBackend';
import { median, ms, type Row } from '../Row';

const CHILDREN = 10;
const CARDS = 8;
const EXERCISE = '/service/training/api/cabinet/exercise/1/1';
/** Milliseconds that a child looks at a puzzle before it answers. */
const THINKING = 200;

/** One child who solves card after card, with the requests that the app makes for it. */
async function play(backend: Backend, times: number[]): Promise<void> {
  const device = new Device(backend.url);
  const call = async (method: string, path: string, body?: object) => {
    const start = performance.now();
    const answer = await device.call(method, path, body);
    // The time is noted before the status is checked. Adding the user and signing in do not go
    // through this function, so they are not counted.
    times.push(performance.now() - start);
    if (answer.status !== 200) throw new Error(`${method} ${path}: ${answer.status}`);
    return answer.body;
  };
  const { refresh_token } = await backend.addUser({ targetLessons: 1 });
  await device.signIn(refresh_token);
  const { exercise } = await call('GET', EXERCISE);
  // Cards are numbered from 1 in the address, but their place in the exercise array counts from 0.
  for (let card = 1; card <= CARDS; card += 1) {
    await call('POST', `${EXERCISE}/${card}/buy?preload_problems=true&preload_hints=true`, {});
    for (const { problem_id: id } of exercise[card - 1].items) {
      // A random pause of up to 200 ms keeps the children from sending their answers in step. It
      // lies outside the measured time.
      await new Promise(resolve => setTimeout(resolve, Math.random() * THINKING));
      const { selectedVariants, graphicState, autoValidateString } = getProblem(id)!.solution;
      const content = {
        selected_variants: selectedVariants,
        graphic_state: graphicState,
        auto_validate_string: autoValidateString,
      };
      const place = `exercise_block_number=${card}&complexity=1&target_lesson=1`;
      await call('POST', `/service/training/api/problem/${id}/passing?${place}`, { id: 0, solution: { content } });
    }
    await call('GET', '/user/common-profile.json');
  }
}

export async function measure(): Promise<Row[]> {
  const backend = await Backend.start();
  const times: number[] = [];
  try {
    await Promise.all(Array.from({ length: CHILDREN }, () => play(backend, times)));
  } finally {
    // Runs also when a child's request has failed, as the first failure ends the wait for the
    // others.
    await backend.stop();
  }
  // Of 500 sorted times, for example, the one at index 495 is reported.
  const sorted = times.toSorted((a, b) => a - b);
  return [
    [
      `The backend's answers to ${CHILDREN} children at once, 99 of 100`,
      ms(sorted[Math.floor(sorted.length * 0.99)]),
      '< 50 ms',
    ],
    ['  half of them', `${median(times).toFixed(1)} ms`],
  ];
}

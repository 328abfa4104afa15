import type { Page } from '@playwright/test';
import { SIDE_THREADS } from '../server/training/courses';
import type { Backend } from './backend';
import { expect } from './fixtures';

const NUMBERS = SIDE_THREADS.find(({ isQuiz, targetLesson }) => !isQuiz && targetLesson === 1)!;
export const PROBLEMS = Object.values(NUMBERS.getProblems({ 1: 1, 2: 1, 3: 1 })).flat();
const SIDE = '/service/training/side-courses/api';

/** Has the first problems of the numbers course solved by giving them up, as the signed-in child. */
export async function solveNumbers(page: Page, backend: Backend, count = PROBLEMS.length): Promise<void> {
  const refreshToken = await page.evaluate(() => JSON.parse(localStorage.getItem('authToken')!));
  const ask = (path: string, token: string, body?: object) =>
    fetch(backend.url + path, {
      method: body ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    });
  const { token } = await (await ask('/api/user/gettoken?type=jwt', refreshToken)).json();
  const solution = { content: { selectedVariants: [], autoValidateString: '', graphicState: {} } };
  for (const id of PROBLEMS.slice(0, count)) {
    const path = `${SIDE}/problem/${id}/passing?thread_id=${NUMBERS.id}`;
    const answer = await ask(path, token, { rightAnswerRequested: true, solution });
    expect(answer.ok).toBe(true);
  }
}

import { appStore } from '#/core/store/appStore';
import { setTlAction } from '#/core/store/courseActions';
import { MAIN_ROUTES } from './routes';

test.each([
  ['a side course', { tenant: 'side-courses', threadId: 42 }, 'course:42'],
  ['an exercise', { exerciseBlockNumber: 3 }, 'course:logic:exercises:2'],
  ['a logic block', { threadId: 7 }, 'course:logic:threads:7'],
  ['a puzzle that a parent opens', { threadId: 7, fromPersonal: true }, 'parentZone'],
])('the time spent on %s is booked to it', (_what, params, idleType) => {
  appStore.dispatch(setTlAction(2));
  const getIdleType = MAIN_ROUTES.Training?.idleType as (params: object) => string;
  expect(getIdleType(params)).toBe(idleType);
});

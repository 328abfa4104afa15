import { readTrainingParams } from './trainingParams';

test('of parameters from outside only known ones of the right form are kept', () => {
  const asked = { problemId: '77', threadId: 0, tenant: 'side-courses', fromPersonal: 'true', eventId: '3' };
  expect(readTrainingParams(asked)).toEqual({ ...asked, problemId: 77, fromPersonal: true, eventId: 3 });

  const hostile = { tenant: '../../user', problemId: '7/../8', threadId: '-1', screen: 'Settings', constructor: 'x' };
  const { tenant, problemId, threadId, ...others } = readTrainingParams(hostile);
  expect([tenant, problemId, threadId, others]).toEqual([undefined, undefined, undefined, {}]);
});

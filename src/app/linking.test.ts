import { findFocusedRoute } from '@react-navigation/native';
import { getLinkedState } from './linking';
import { getLinkedActivity } from './openLinkedActivity';

/** The names from the outer stack to the innermost, each stack's screens from the lowest up. */
function getStacks(state: ReturnType<typeof getLinkedState>): string[][] {
  if (!state) return [];
  return [state.routes.map(({ name }) => name), ...getStacks(state.routes.at(-1)?.state as typeof state)];
}

test.each([
  ['music/free/piano/', ['Dashboard', 'Music'], { mode: 'free', instrument: 'piano' }],
  ['topic/14', ['Dashboard'], { activeTopicId: 14 }],
  ['traces/digits', ['Dashboard', 'TracesListScreen'], { type: 'digits' }],
  ['training?threadId=7&tenant=side-courses', ['Dashboard', 'Training'], { threadId: 7, tenant: 'side-courses' }],
])('%s opens above the dashboard', (path, stack, params) => {
  const state = getLinkedState(path);
  expect(getStacks(state)).toEqual([['Content'], ['Main'], stack]);
  expect(state && findFocusedRoute(state)?.params).toEqual(params);
});

test.each([
  ['parent/program', 'Program'],
  ['invite', 'InviteModal'],
  ['social/google', 'Webview'],
  ['experiments-settings-screen', 'Experiments'],
  ['update-app-screen', 'Update'],
])('%s leads to %s', (path, name) => {
  const state = getLinkedState(path);
  expect(state && findFocusedRoute(state)?.name).toBe(name);
});

test.each([
  ['traces/digits', 'game:trace:digits'],
  ['traces/smallLetters', 'game:trace:smallLetters:en'],
  ['traces/capitalLetters?locale=de', 'game:trace:capitalLetters:en'],
  ['training?threadId=102', 'thread:102'],
  ['training?threadId=1001&tenant=side-courses', 'course:1001'],
])('%s opens what a parent can switch off as %s', (path, id) => {
  expect(getLinkedActivity(getLinkedState(path)!)).toBe(id);
});

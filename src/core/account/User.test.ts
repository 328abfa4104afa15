import { User } from './User';

it.each([
  [{ names: { first: 'Mia', last: '', middle: '' }, name: 'Anna Smith' }, 'Mia'],
  [{ name: 'Anna Smith' }, 'Anna'],
  [{}, 'Learner'],
])('%j is called %s', (record, name) => {
  expect(new User(record).getFirstName()).toBe(name);
});

it.each([
  [{ anonymous: true }, false],
  [{ globalPopup: { saveProgress: true } }, false],
  [{}, true],
])('an account with %j is saved: %s', (record, isSaved) => {
  expect(new User(record).isAccountSaved()).toBe(isSaved);
});

it('tells a newly linked sign-in once', () => {
  const globalPopup = { socialNetworkIsAttached: true };
  const user = new User({ targetLessons: 2, globalPopup, socialNetworks: [{ name: 'google' }] });
  expect(user.getAnalyticsParams()).toEqual({ goal: 0, tl: 2, grade_id: null, save_type: 'google' });
  expect(user.getAnalyticsParams()).toEqual({ goal: 0, tl: 2, grade_id: null });
});

/*
 * Runs the push service against a faked phone and a faked `ApiClient.post`, then compares the
 * request bodies that result. The store is real and shared by the steps, so their order matters.
 */
import * as Notifications from 'expo-notifications';
import { User } from '#/core/account/User';
import { ApiClient } from '#/core/http/ApiClient';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { OneSignal } from './OneSignal';

const opened = (data: object | null) => ({ notification: { request: { content: { data } } } }) as never;

test('an account learns each id of its phones once, and the sender which notification was opened', async () => {
  const post = jest.spyOn(ApiClient, 'post').mockResolvedValue({ data: {} });
  const getBodies = () => post.mock.calls.map(([, body]) => body);
  jest.spyOn(Notifications, 'getDevicePushTokenAsync').mockResolvedValue({ type: 'ios', data: 'phone-1' });
  const listen = jest.spyOn(Notifications, 'addNotificationResponseReceivedListener');

  // With no user in the store the id is dropped, so nothing is posted yet.
  await OneSignal.init();
  expect(post).not.toHaveBeenCalled();
  appStore.dispatch(setUser(new User({ userId: 7 })));
  await OneSignal.sync();
  // The first `sync` has put "phone-1" among the user's devices; this one finds it there and posts
  // nothing.
  await OneSignal.sync();
  expect(getBodies()).toEqual([expect.objectContaining({ userId: 'phone-1' })]);
  post.mockClear();

  // This notification was opened while the app was closed. The second `init` must not report it again.
  jest.spyOn(Notifications, 'getLastNotificationResponse').mockReturnValueOnce(opened({ request_id: 'r1' }));
  await OneSignal.init();
  await OneSignal.init();
  // Plays three taps into the newest listener. Of these, just "r2" carries a `request_id`, so the
  // other two must add no report.
  for (const data of [{ request_id: 'r2' }, { other: 1 }, null]) listen.mock.lastCall?.[0](opened(data));
  // The reports are sent without being awaited; this lets their promises settle first.
  await new Promise(setImmediate);
  expect(getBodies()).toEqual(
    ['r1', 'r2'].map(request_id => ({ data: { request_id }, event: 'notification.clicked', userId: 'phone-1' })),
  );
});

import { ApiClient } from '#/core/http/ApiClient';
import { appStore } from '#/core/store/appStore';
import { webSocketClient } from '../http/webSocketClient';
import { AchievementService } from './AchievementService';

test('keeps announced achievements until the dashboard shows, and counts each once', () => {
  const post = jest.spyOn(ApiClient, 'post').mockRejectedValue(new Error('500'));
  const listen = jest.spyOn(webSocketClient, 'listen');
  const ask = jest.spyOn(webSocketClient, 'sendRequest').mockReturnValue();
  AchievementService.watch();
  expect(ask).toHaveBeenCalledWith('getNewAchievements');

  const announce = listen.mock.calls[0][1] as (params: object) => void;
  announce({ newAchievements: [{ id: 3 }, { id: 5 }, { id: 3 }] });
  announce({ newAchievements: [{ id: 5 }, { id: '../../remove' }] });
  announce({});

  AchievementService.showAchievements();
  AchievementService.showAchievements();
  expect(post.mock.calls.map(([address]) => address)).toEqual([
    '/user/achievement/look/3.json',
    '/user/achievement/look/5.json',
  ]);
  expect(appStore.getState().global.sessionAwards.achievements).toBe(2);
});

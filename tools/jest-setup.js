require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));
// Push messages can't be had, as in a build without an account at Google or Apple.
jest.mock('expo-notifications', () => ({
  __esModule: true,
  addPushTokenListener: () => ({ remove() {} }),
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse() {},
  getDevicePushTokenAsync: () => Promise.reject(new Error('No account')),
  getPermissionsAsync: async () => ({ status: 'undetermined', canAskAgain: true }),
  requestPermissionsAsync: async () => ({ status: 'granted', canAskAgain: true }),
}));
jest.mock('expo-secure-store', () => {
  const mockStore = new Map();
  return {
    getItem: key => mockStore.get(key) ?? null,
    setItem: (key, text) => void mockStore.set(key, text),
    getItemAsync: async key => mockStore.get(key) ?? null,
    setItemAsync: async (key, text) => void mockStore.set(key, text),
    deleteItemAsync: async key => void mockStore.delete(key),
  };
});
jest.mock('react-native-audio-api', () => {
  const audio = require('react-native-audio-api/mock');
  // The library's mock lacks this function.
  audio.AudioManager.setAudioSessionOptions = () => {};
  return audio;
});

const { withPlugins } = require('expo/config-plugins');

const isHttp = process.env.EXPO_PUBLIC_API_URL?.startsWith('http://');

/** Android speaks plain http only when it is told to: for a backend at home, never beside one with https. */
module.exports = config =>
  withPlugins(config, isHttp ? [['expo-build-properties', { android: { usesCleartextTraffic: true } }]] : []);

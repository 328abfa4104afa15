const { withPlugins } = require('expo/config-plugins');

const isHttp = process.env.EXPO_PUBLIC_API_URL?.startsWith('http://');

/** Allows the Android app plain http if the backend's address has no https, as at home. */
module.exports = config =>
  withPlugins(config, isHttp ? [['expo-build-properties', { android: { usesCleartextTraffic: true } }]] : []);

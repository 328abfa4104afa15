const { withPlugins } = require('expo/config-plugins');

const clientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;

/**
 * Registers the address by which Google's sign-in page leads back into the iOS app. Without it, a sign-in would end the
 * app.
 */
module.exports = config =>
  withPlugins(
    config,
    clientId
      ? [['@react-native-google-signin/google-signin', { iosUrlScheme: clientId.split('.').reverse().join('.') }]]
      : [],
  );

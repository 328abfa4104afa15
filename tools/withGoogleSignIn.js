const { withPlugins } = require('expo/config-plugins');

const clientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;

/** Google's page leads back into the iOS app by an address of the client's own. Without it a sign-in ends the app. */
module.exports = config =>
  withPlugins(
    config,
    clientId
      ? [['@react-native-google-signin/google-signin', { iosUrlScheme: clientId.split('.').reverse().join('.') }]]
      : [],
  );

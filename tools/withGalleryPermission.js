const { withAndroidManifest } = require('expo/config-plugins');

/**
 * Asks for access to the storage on Android 10 and older only. Newer ones let an app save pictures to the gallery
 * without it.
 */
module.exports = config =>
  withAndroidManifest(config, modified => {
    const permissions = modified.modResults.manifest['uses-permission'];
    const storage = permissions.find(({ $ }) => $['android:name'] === 'android.permission.WRITE_EXTERNAL_STORAGE');
    storage.$['android:maxSdkVersion'] = '29';
    return modified;
  });

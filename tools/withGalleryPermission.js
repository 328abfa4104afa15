const { withAndroidManifest } = require('expo/config-plugins');

/** From Android 11 on an app puts its pictures into the gallery without a question, so none is asked there. */
module.exports = config =>
  withAndroidManifest(config, modified => {
    const permissions = modified.modResults.manifest['uses-permission'];
    const storage = permissions.find(({ $ }) => $['android:name'] === 'android.permission.WRITE_EXTERNAL_STORAGE');
    storage.$['android:maxSdkVersion'] = '29';
    return modified;
  });

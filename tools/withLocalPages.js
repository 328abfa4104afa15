const { cpSync, rmSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Puts the local pages among the Android app's assets, where its web view loads them from. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    modified => {
      const { projectRoot, platformProjectRoot } = modified.modRequest;
      const target = path.join(platformProjectRoot, 'app/src/main/assets/Web.bundle');
      rmSync(target, { recursive: true, force: true });
      cpSync(path.join(projectRoot, 'Web.bundle'), target, { recursive: true });
      return modified;
    },
  ]);

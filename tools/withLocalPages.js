const { cpSync, rmSync } = require('node:fs');
const path = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

const PAGES = 'Web.bundle';

/** Among the Android app's assets. */
const withAndroidPages = config =>
  withDangerousMod(config, [
    'android',
    modified => {
      const { projectRoot, platformProjectRoot } = modified.modRequest;
      const target = path.join(platformProjectRoot, 'app/src/main/assets', PAGES);
      rmSync(target, { recursive: true, force: true });
      cpSync(path.join(projectRoot, PAGES), target, { recursive: true });
      return modified;
    },
  ]);

/** Xcode takes the folder as it is into the iOS app. */
const withIosPages = config =>
  withXcodeProject(config, modified => {
    const { platformProjectRoot, projectRoot, projectName } = modified.modRequest;
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: path.relative(platformProjectRoot, path.join(projectRoot, PAGES)),
      groupName: projectName,
      isBuildFile: true,
      project: modified.modResults,
    });
    return modified;
  });

/** Puts the local pages into the phones' apps, where their web views load them from. */
module.exports = config => withIosPages(withAndroidPages(config));

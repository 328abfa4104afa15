const { cpSync, rmSync } = require('node:fs');
const path = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

const PAGES = 'Web.bundle';

/** Copies the local pages to the assets of the Android app. */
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

/** Adds the folder of the local pages to the Xcode project, which puts it into the iOS app as it is. */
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

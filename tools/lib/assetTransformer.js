/**
 * Metro's own transformer names only the smallest version of a picture to browsers, which blurs it on dense displays.
 * This one lets the browser choose: "@3x" on the densest displays, else "@2x", since the stage may enlarge the app.
 */
const { existsSync } = require('node:fs');
const path = require('node:path');
const worker = require('@expo/metro-config/build/transform-worker/transform-worker');

const PICTURE_ADDRESS = /"([^"]+\.[0-9a-f]{32})(\.(?:png|webp|jpe?g))"/;
const CHOICE = '(window.devicePixelRatio>2?"@3x":"@2x")';

/** Whether a picture has a larger version than this one, which is the smallest. */
const hasLarger = file => file.includes('@2x.') && existsSync(file.replace('@2x.', '@3x.'));

async function transform(config, projectRoot, filename, data, options) {
  const result = await worker.transform(config, projectRoot, filename, data, options);
  if (options.type !== 'asset' || options.platform !== 'web') return result;
  if (!hasLarger(path.resolve(projectRoot, filename))) return result;
  for (const { data: module } of result.output) {
    module.code = module.code.replace(PICTURE_ADDRESS, `"$1"+${CHOICE}+"$2"`);
  }
  return result;
}

module.exports = { ...worker, transform };

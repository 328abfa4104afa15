const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const ASSET_TRANSFORMER = require.resolve('./tools/lib/assetTransformer.js');

/**
 * A hash of files that Metro's cache doesn't watch: our transformer, and the larger versions of pictures. A picture's
 * address depends on all of its versions. If only the larger one was drawn anew, the app would look for the picture at
 * its old address.
 */
function hashUnwatched() {
  const folder = path.join(__dirname, 'src');
  const hash = createHash('md5').update(readFileSync(ASSET_TRANSFORMER));
  for (const file of readdirSync(folder, { recursive: true }).sort()) {
    if (/@3x\.\w+$/.test(file)) hash.update(file).update(readFileSync(path.join(folder, file)));
  }
  return hash.digest('hex');
}

/** Parts of libraries that never run in a browser, but would be loaded at each start. The build leaves them out. */
const UNUSED_IN_BROWSERS = [
  // An old way to read gestures, and two ready-made controls.
  'react-native-gesture-handler/lib/module/web_hammer/',
  'react-native-gesture-handler/lib/module/components/DrawerLayout.js',
  'react-native-gesture-handler/lib/module/components/Swipeable.js',
  // Has an effect on old phones only, and imports all of React Native.
  '@react-navigation/stack/lib/module/views/InteractionManager.js',
  'react-native-reanimated/lib/module/component/PerformanceMonitor.js',
  // Animations of views that appear or disappear. The app's own fade, slide or zoom. To use another one, delete its
  // name here.
  ...['Bounce', 'Flip', 'Lightspeed', 'Pinwheel', 'Roll', 'Rotate', 'Stretch'].flatMap(way => [
    `react-native-reanimated/lib/module/layoutReanimation/defaultAnimations/${way}.js`,
    `react-native-reanimated/lib/module/layoutReanimation/web/animation/${way}.web.js`,
  ]),
];

/** Needed in development only. */
const UNUSED_IN_RELEASES = ['react-native-reanimated/scripts/validate-worklets-version.js'];

/** While developing, this part of a library takes declared animations for mistakes and deletes them from their styles. */
const STYLE_CHECK = 'react-native-web/dist/exports/StyleSheet/validate.js';
const NO_STYLE_CHECK = require.resolve('./tools/lib/noStyleCheck.js');

function resolveRequest(context, name, platform) {
  const found = context.resolveRequest(context, name, platform);
  if (platform !== 'web') return found;
  const file = found.filePath?.replaceAll(path.sep, '/');
  if (file?.endsWith(STYLE_CHECK)) return { type: 'sourceFile', filePath: NO_STYLE_CHECK };
  const unused = context.dev ? UNUSED_IN_BROWSERS : [...UNUSED_IN_BROWSERS, ...UNUSED_IN_RELEASES];
  return unused.some(part => file?.includes(part)) ? { type: 'empty' } : found;
}

const config = getDefaultConfig(__dirname);
config.resolver.resolveRequest = resolveRequest;
config.cacheVersion = hashUnwatched();
config.resolver.assetExts.push('woff2');
config.transformerPath = ASSET_TRANSFORMER;

module.exports = config;

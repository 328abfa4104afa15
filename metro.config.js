const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const ASSET_TRANSFORMER = require.resolve('./tools/lib/assetTransformer.js');

/**
 * A picture's address comes from both its densities, but Metro's cache only asks whether the smaller has changed:
 * without this, one whose larger version was drawn anew would be looked for at its old address. Nor does it ask for our
 * transformer.
 */
function hashUnwatched() {
  const folder = path.join(__dirname, 'src');
  const hash = createHash('md5').update(readFileSync(ASSET_TRANSFORMER));
  for (const file of readdirSync(folder, { recursive: true }).sort()) {
    if (/@3x\.\w+$/.test(file)) hash.update(file).update(readFileSync(path.join(folder, file)));
  }
  return hash.digest('hex');
}

/** Parts of libraries that come along with each start in a browser, though none of them ever runs there. */
const UNUSED_IN_BROWSERS = [
  // Gestures as they were read before, and two ready-made controls.
  'react-native-gesture-handler/lib/module/web_hammer/',
  'react-native-gesture-handler/lib/module/components/DrawerLayout.js',
  'react-native-gesture-handler/lib/module/components/Swipeable.js',
  // Does something on old phones only, and asks for every view that there is.
  '@react-navigation/stack/lib/module/views/InteractionManager.js',
  'react-native-reanimated/lib/module/component/PerformanceMonitor.js',
  // Ways to come and go. The app's views fade, slide or zoom: who wants another one takes its line away.
  ...['Bounce', 'Flip', 'Lightspeed', 'Pinwheel', 'Roll', 'Rotate', 'Stretch'].flatMap(way => [
    `react-native-reanimated/lib/module/layoutReanimation/defaultAnimations/${way}.js`,
    `react-native-reanimated/lib/module/layoutReanimation/web/animation/${way}.web.js`,
  ]),
];

/** Asked while developing, but never after. */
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

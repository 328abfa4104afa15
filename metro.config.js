const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

/**
 * A picture's address comes from all its densities, but Metro's cache only asks whether the smallest has changed:
 * without this, one whose larger versions were drawn anew would be looked for at its old address.
 */
function hashLargePictures() {
  const folder = path.join(__dirname, 'src');
  const hash = createHash('md5');
  for (const file of readdirSync(folder, { recursive: true }).sort()) {
    if (/@[23]x\.\w+$/.test(file)) hash.update(file).update(readFileSync(path.join(folder, file)));
  }
  return hash.digest('hex');
}

const config = getDefaultConfig(__dirname);
config.cacheVersion = hashLargePictures();
config.resolver.assetExts.push('woff2');
config.transformerPath = require.resolve('./tools/lib/assetTransformer.js');

module.exports = config;

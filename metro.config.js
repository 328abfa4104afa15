const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.transformerPath = require.resolve('./tools/lib/assetTransformer.js');

module.exports = config;

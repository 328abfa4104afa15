const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// It uses the packages of the real app.
config.watchFolders = [path.resolve(__dirname, '../../../node_modules')];

module.exports = config;

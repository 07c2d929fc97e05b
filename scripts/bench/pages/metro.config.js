const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = join(__dirname, '../../..');

// Built as a new project is: what the app's own build settings gain counts for the app.
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver.nodeModulesPaths = [join(root, 'node_modules')];
config.resolver.assetExts.push('wasm');

module.exports = config;

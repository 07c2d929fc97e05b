const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../../metro.config');

const root = join(__dirname, '../../..');

// These are the app's own settings, so that only the content of the pages makes a difference.
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver = { ...app.resolver, nodeModulesPaths: [join(root, 'node_modules')] };
config.transformer.getTransformOptions = app.transformer.getTransformOptions;

module.exports = config;

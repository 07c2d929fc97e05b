const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../../metro.config');

const root = join(__dirname, '../../..');

// Built as the app is, so that only what is in it makes the difference.
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
config.resolver = { ...app.resolver, nodeModulesPaths: [join(root, 'node_modules')] };
config.transformer.getTransformOptions = app.transformer.getTransformOptions;

module.exports = config;

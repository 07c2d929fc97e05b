const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's SQLite is a WebAssembly file.
config.resolver.assetExts.push('wasm');

// A module runs when something of it is first used: the first screen waits for half as many.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Apollo only reads and writes queries, while the whole package could answer them, too.
const apollo = /node_modules\/(@apollo\/client|graphql-tag)\//;
config.resolver.resolveRequest = (context, name, platform) => {
  const isApollos = name === 'graphql' && apollo.test(context.originModulePath);
  return context.resolveRequest(context, isApollos ? 'graphql/language' : name, platform);
};

// The build settings are written into the bundle, so a bundle cached with others is stale.
const { version, extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
config.cacheVersion = createHash('sha256').update(JSON.stringify({ version, extra })).digest('hex');

module.exports = config;

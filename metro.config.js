const { createHash } = require('node:crypto');
const { join, resolve } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { resolveByName } = require('./scripts/lib/indexFiles');

const config = getDefaultConfig(__dirname);

// The browser's SQLite is a WebAssembly file.
config.resolver.assetExts.push('wasm');

// A module runs when something of it is first used: the first screen waits for half as many.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// In browsers, what the scripts of lazy screens share comes with the first of them.
const expoAsyncRequire = config.transformer.asyncRequireModulePath;
const asyncRequire = join(__dirname, 'src/platform/async-require/asyncRequire.js');

// Apollo only reads and writes queries, while the whole package could answer them, too.
const apollo = /node_modules\/(@apollo\/client|graphql-tag)\//;
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && name === expoAsyncRequire)
    return { type: 'sourceFile', filePath: asyncRequire };
  if (name.startsWith('@/') && name.includes('?')) return resolveByName(context, name, platform);
  const { originModulePath, resolveRequest } = context;
  if (name === 'graphql' && apollo.test(originModulePath)) {
    return resolveRequest(context, 'graphql/language', platform);
  }
  return resolveRequest(
    context,
    platform === 'web' ? nameInBrowsers(name, originModulePath) : name,
    platform,
  );
};

// Browsers have no back key, so libraries leave it out for them; the simulated phone has one.
const backHandler = resolve(__dirname, 'src/platform/simulated-device/backHandler.ts');
const animationHelper = resolve(__dirname, 'src/platform/animation/browserHelper.js');
const nameInBrowsers = (name, origin) => {
  if (name.endsWith('/exports/BackHandler')) return backHandler;
  if (/^\.+\/NativeAnimatedHelper$/.test(name)) return animationHelper;
  const isLeftOut = /\/(useBackButton|BackHandler\/BackHandler)$/.test(name);
  return isLeftOut && origin.includes('/node_modules/') ? `${name}.native` : name;
};

// The build settings are written into the bundle, so a bundle cached with others is stale.
const { version, extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
config.cacheVersion = createHash('sha256').update(JSON.stringify({ version, extra })).digest('hex');

module.exports = config;

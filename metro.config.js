const { createHash } = require('node:crypto');
const { join, resolve } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
// Lets Node.js load the next file, which is TypeScript.
require('tsx/cjs');
const { refuseMadeUpFile } = require('./native/firebase');
const { resolveByName } = require('./scripts/lib/indexFiles');

const config = getDefaultConfig(__dirname);

// The browser's SQLite is a WebAssembly file.
config.resolver.assetExts.push('wasm');

config.transformer.getTransformOptions = async (_files, { dev, platform }) => {
  if (!dev && platform !== 'web' && !extra.deviceSimulatorUrl) refuseMadeUpFile(platform);
  // Runs each module only when it is first used. So the first screen waits for half as many modules.
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

// In browsers, the code that several lazy screens share is loaded together with the first lazy screen.
const expoAsyncRequire = config.transformer.asyncRequireModulePath;
const asyncRequire = join(__dirname, 'src/platform/async-require/asyncRequire.js');

// Apollo only needs the part of `graphql` that reads and writes queries, not the part that answers them.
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

// Libraries leave out the back key in browsers. The simulated phone has a back key, so it is put back.
const backHandler = resolve(__dirname, 'src/platform/simulated-device/backHandler.ts');
const animationHelper = resolve(__dirname, 'src/platform/animation/browserHelper.js');
const databaseDisk = resolve(__dirname, 'src/platform/sqlite/browserDisk.js');
const nameInBrowsers = (name, origin) => {
  if (name.endsWith('/exports/BackHandler')) return backHandler;
  if (/^\.+\/NativeAnimatedHelper$/.test(name)) return animationHelper;
  if (name === './wa-sqlite/AccessHandlePoolVFS') return databaseDisk;
  // The package hides these files from others.
  if (name.startsWith('expo-sqlite/web/'))
    return join(require.resolve('expo-sqlite/package.json'), '../..', name);
  const isLeftOut = /\/(useBackButton|BackHandler\/BackHandler)$/.test(name);
  return isLeftOut && origin.includes('/node_modules/') ? `${name}.native` : name;
};

// Phones load the whole app at once. Otherwise the development server would send all libraries again with
// each `import()`.
const { rewriteRequestUrl } = config.server;
config.server.rewriteRequestUrl = (url) =>
  rewriteRequestUrl(
    /platform=(android|ios)/.test(url) ? url.replace('lazy=true', 'lazy=false') : url,
  );

// The bundle contains the build settings, so it has to be built again when they change.
const { version, extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;
config.cacheVersion = createHash('sha256').update(JSON.stringify({ version, extra })).digest('hex');

module.exports = config;

const { askByName } = require('./scripts/lib/indexFiles');

module.exports = (api) => {
  const isTest = api.env('test');
  const isForBrowsers = api.caller((caller) => caller?.platform === 'web' && !caller.isDev);
  // The first plugin leaves components of the material library that the app doesn't use out of bundles.
  const forBundles = ['react-native-paper/babel', ...(isForBrowsers ? [askByName] : [])];
  return {
    presets: ['babel-preset-expo'],
    // Jest can't load modules later, so in tests `import()` becomes `require`.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : forBundles,
  };
};

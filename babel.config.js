const { askByName } = require('./scripts/lib/indexFiles');

module.exports = (api) => {
  const isTest = api.env('test');
  const isForBrowsers = api.caller((caller) => caller?.platform === 'web' && !caller.isDev);
  // A bundle takes from the material library only the components that the app names.
  const forBundles = ['react-native-paper/babel', ...(isForBrowsers ? [askByName] : [])];
  return {
    presets: ['babel-preset-expo'],
    // Jest loads everything at once: there `import()` becomes a `require`.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : forBundles,
  };
};

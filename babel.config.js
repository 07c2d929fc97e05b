module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest loads everything at once: there `import()` becomes a `require`. A bundle takes from the
    // material library only the components that the app names.
    plugins: [isTest ? '@babel/plugin-transform-dynamic-import' : 'react-native-paper/babel'],
  };
};

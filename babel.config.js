// Our own modules are loaded when they are first used, in the app as in tests: start-up stays short, and
// stores that need each other do not depend on who was imported first.
const isOwnModule = (specifier) => specifier.startsWith('@/') || specifier.startsWith('.');
const isInstalled = (filename) => Boolean(filename?.includes('node_modules'));

module.exports = (api) => {
  api.cache(true);
  return {
    plugins: [['@babel/plugin-proposal-decorators', { version: '2023-11' }]],
    overrides: [
      { test: isInstalled, presets: [['babel-preset-expo', { decorators: false }]] },
      {
        exclude: isInstalled,
        presets: [['babel-preset-expo', { decorators: false, lazyImports: isOwnModule }]],
      },
    ],
  };
};

const { importSingleTools } = require('./scripts/bundling/onlyWhatIsUsed');

// Our own modules are loaded when they are first used, in the app as in tests: start-up stays short.
const isOwnModule = (specifier) => specifier.startsWith('@/') || specifier.startsWith('.');
const isInstalled = (filename) => Boolean(filename?.includes('node_modules'));

// Tests run without a bundler: what loads later is required there.
const requireForImport = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const module = parentPath.node.arguments[0];
      parentPath.replaceWith(
        template.expression('Promise.resolve().then(() => require(%%module%%))')({ module }),
      );
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    plugins: [
      ['@babel/plugin-proposal-decorators', { version: '2023-11' }],
      isTest ? requireForImport : importSingleTools,
    ],
    overrides: [
      { test: isInstalled, presets: [['babel-preset-expo', { decorators: false }]] },
      {
        exclude: isInstalled,
        presets: [['babel-preset-expo', { decorators: false, lazyImports: isOwnModule }]],
      },
    ],
  };
};

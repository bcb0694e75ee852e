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

// React and its companions warn of mistakes in development alone, and so in no exported build but this one.
const keepWarnings = ({ types }) => ({
  visitor: {
    MemberExpression(path) {
      if (path.matchesPattern('process.env.NODE_ENV')) path.replaceWith(types.stringLiteral('development'));
    },
  },
});
const isWarning = (filename) =>
  process.env.EXPO_PUBLIC_WARNINGS === 'on' && isInstalled(filename) && !/node_modules.@?expo/.test(filename);

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    plugins: [
      ['@babel/plugin-proposal-decorators', { version: '2023-11' }],
      isTest ? requireForImport : importSingleTools,
    ],
    overrides: [
      { test: isWarning, plugins: [keepWarnings] },
      { test: isInstalled, presets: [['babel-preset-expo', { decorators: false }]] },
      {
        exclude: isInstalled,
        presets: [['babel-preset-expo', { decorators: false, lazyImports: isOwnModule }]],
      },
    ],
  };
};

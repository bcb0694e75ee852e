const presets = {
  web: require('jest-expo/web/jest-preset'),
  ios: require('jest-expo/ios/jest-preset'),
  android: require('jest-expo/android/jest-preset'),
};

/** Tests of the app's code as it is on one platform. */
function projectFor(platform, options) {
  const { watchPlugins, passWithNoTests, ...preset } = presets[platform];
  return {
    ...preset,
    ...options,
    setupFiles: [...preset.setupFiles, '<rootDir>/jest.day.js', ...(options.setupFiles ?? [])],
    testRunner: '<rootDir>/jest.runner.js',
    moduleNameMapper: { ...options.moduleNameMapper, ...preset.moduleNameMapper },
    // The d3 packages come as ES modules only, and so do those files of mobx that are for phones.
    transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
    transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', '(?!(d3-|internmap|mobx.*\\.esm\\.js|'),
    ),
  };
}

const unitTests = projectFor('web', {
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  testMatch: ['**/*.test.ts?(x)'],
  moduleNameMapper: {
    // The app is tested as in a browser, while the backend beside it needs Node's own sockets.
    '^ws$': require.resolve('ws'),
    // As the bundler finds them.
    '^react-native-web/dist/index$': 'react-native-web',
    '^@react-native/assets-registry/registry$': 'react-native-web/asset-registry',
  },
});

/** Of the whole app: see `e2e/README.md`. */
const phoneTests = {
  roots: ['<rootDir>/e2e/phones'],
  testMatch: ['**/*.test.ts'],
  testEnvironment: '<rootDir>/e2e/phones/environment.js',
  resolver: '<rootDir>/e2e/phones/resolver.js',
  setupFiles: ['<rootDir>/e2e/phones/setUp.ts'],
};

/** @type {import('jest').Config} */
module.exports = {
  projects: [unitTests, projectFor('ios', phoneTests), projectFor('android', phoneTests)],
  testSequencer: '<rootDir>/jest.order.js',
  // The first test to use a module compiles it, if nobody has before: for a whole screen on a busy machine, a minute.
  testTimeout: 180_000,
  // A worker grows with every file that it has run, and is replaced at this size.
  // At the end each has half a second to be gone. One that is large, or just being replaced, needs longer on a busy
  // machine, and Jest says that it "failed to exit gracefully" though nothing has leaked.
  workerIdleMemoryLimit: '400MB',
};

const { transform, transformIgnorePatterns } = require('jest-expo/web/jest-preset');

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  setupFiles: ['<rootDir>/jest.day.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  testMatch: ['**/*.test.ts?(x)'],
  // The first test to use a module compiles it, if nobody has before: for a whole screen on a busy machine, a minute.
  testTimeout: 180_000,
  // A worker grows with every file that it has run, and is replaced at this size.
  // At the end each has half a second to be gone. One that is large, or just being replaced, needs longer on a busy
  // machine, and Jest says that it "failed to exit gracefully" though nothing has leaked.
  workerIdleMemoryLimit: '400MB',
  // The d3 packages come as ES modules only.
  transform: { '\\.mjs$': transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(d3-|internmap|'),
  ),
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};

const [unitTests] = require('../jest.config').projects;

/** Measured as the tests run: the same compiler settings and the same module paths. */
module.exports = {
  ...unitTests,
  rootDir: '..',
  roots: ['<rootDir>/bench'],
  testMatch: ['**/*.bench.ts'],
  testTimeout: 120_000,
  maxWorkers: 1,
};

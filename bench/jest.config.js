const unit = require('../jest.config');

/** Measured as the tests run: the same compiler settings and the same module paths. */
module.exports = {
  ...unit,
  rootDir: '..',
  roots: ['<rootDir>/bench'],
  testMatch: ['**/*.bench.ts'],
  testTimeout: 120_000,
  maxWorkers: 1,
  workerIdleMemoryLimit: undefined,
};

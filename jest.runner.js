const { default: runTests } = require('jest-circus/runner');

/**
 * The app loads a module when it is first used, which may be in a timer between two tests. Jest allows that within
 * tests alone.
 */
module.exports = (globalConfig, config, environment, runtime, ...given) => {
  runtime.leaveTestCode = () => {};
  return runTests(globalConfig, config, environment, runtime, ...given);
};

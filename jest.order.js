const { default: Sequencer } = require('@jest/test-sequencer');
const { partition } = require('es-toolkit');

/** The tests of whole phones come first. They take far longer than the others, which Jest knows only from a former run. */
module.exports = class extends Sequencer {
  sort(tests) {
    return partition(super.sort(tests), ({ path }) => path.includes('/e2e/phones/')).flat();
  }
};

const ReactNativeEnvironment = require('jest-expo/src/preset/nativeEnvironment');
const { require: load } = require('tsx/cjs/api');

/** What lies around a phone, whose own world has nothing of Node: a backend, the network and the tour's stops. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    // Its games stand still: every run sees the same.
    this.backend = await load('../../backend/startBackend.ts', __filename).startBackend({
      playEveryMs: 0,
      hasDevRoutes: true,
    });
    this.global.outside = {
      backend: this.backend,
      stops: load('../tour/stops.ts', __filename).stops,
      layOut: await require('./layOut')(),
      fetch,
      WebSocket: require('ws'),
    };
    this.endTimersWithPhone();
  }

  /** An app is never done: its clocks would go on ticking after the tests. */
  endTimersWithPhone() {
    for (const start of ['setTimeout', 'setInterval']) {
      this.global[start] = (run, ms, ...given) =>
        global[start](() => this.isOver || run(...given), ms).unref();
    }
  }

  async teardown() {
    this.isOver = true;
    await this.backend?.close();
    await super.teardown();
  }
};

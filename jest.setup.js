// Who runs single tests, by npx or in an editor, soon hears of a mistake. npm's scripts run all of them, on machines
// that are busy with it.
const { CI, npm_lifecycle_event: runner = 'npx' } = process.env;
const isQuick = runner === 'npx' && !CI;
if (isQuick) jest.setTimeout(60_000);

// As in the app, but loaded only by a test that needs a slot, and after that test's mocks.
beforeEach(() => require('@/core/slots').fillSlots(() => require('@/app/tables/appSlots').appSlots));

if (expect.getState().testPath.endsWith('.tsx')) {
  // The app draws nothing before the stored theme is there. Left to load at its first use, it would arrive in the
  // middle of a test, and draw everything again.
  beforeAll(() => require('mobx').when(() => require('@/ui/theme/ThemeStore').ThemeStore.Initialized));

  beforeAll(() => {
    const { configure, getConfig } = require('@testing-library/dom');
    const { asyncWrapper } = getConfig();
    const countModules = () => Object.keys(require.cache).length;

    /** What `findBy` and `waitFor` wait for may have to be compiled first: while modules are loading, they go on. */
    const waitForModules = async (wait) => {
      const count = countModules();
      try {
        return await wait();
      } catch (error) {
        if (countModules() === count) throw error;
        return waitForModules(wait);
      }
    };
    configure({
      asyncUtilTimeout: isQuick ? 5000 : 60_000,
      asyncWrapper: (wait) => asyncWrapper(() => waitForModules(wait)),
    });
  });
}

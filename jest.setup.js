// As in the app, but loaded only by a test that needs a slot, and after that test's mocks.
beforeEach(() => require('@/core/slots').fillSlots(() => require('@/app/tables/appSlots').appSlots));

if (expect.getState().testPath.endsWith('.tsx')) {
  // The app draws nothing before the stored theme is there. Left to load at its first use, it would arrive in the
  // middle of a test, and draw everything again.
  beforeAll(() => require('mobx').when(() => require('@/ui/theme/ThemeStore').ThemeStore.Initialized));

  // What `findBy` and `waitFor` wait for may have to be compiled first.
  require('@testing-library/dom').configure({ asyncUtilTimeout: 60_000 });
}

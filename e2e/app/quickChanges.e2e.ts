/*
 * Makes two changes in quick succession while the first save is held back, then lets that save
 * meet one of three fates. Whatever the screen shows in the end must equal what a freshly loaded
 * one shows, so no state may linger that the backend does not have.
 */
import { expect, type Route } from '@playwright/test';
import type { Backend } from '../../backend/startBackend';
import { changes, closeModal, heldSave } from '../support/changes';
import { test } from '../test';

test.use({ playEveryMs: 0 });

/** What becomes of the first of two. */
const fates: Record<string, (request: Route, backend: Backend) => Promise<unknown>> = {
  'is slow': (request) => request.continue(),
  'is refused': (request) =>
    request.fulfill({ status: 403, json: { statusCode: 403, message: 'Not today' } }),
  async 'gets no answer'(request, { apiUrl }) {
    const { pathname } = new URL(request.request().url());
    // The backend does receive the change, but the page sees a failed request: it is saved without
    // the page knowing.
    await request.fetch({ url: new URL(pathname, apiUrl).href });
    await request.abort();
  },
};

for (const [fate, meet] of Object.entries(fates)) {
  test.describe(() => {
    test.use({ allowedErrors: /Failed to load resource/ });

    test(`of two quick changes the first ${fate}: the screen ends as a fresh one`, async ({
      app,
      page,
      backend,
    }) => {
      test.setTimeout(300_000);
      await app.start();
      page.setDefaultTimeout(15_000);
      for (const [name, change] of Object.entries(changes)) {
        // A change without a second action of its own repeats the first.
        const { open, make, makeAgain = make, state } = change;
        await open(app);
        await app.settle();
        // Set up before the change is made, or its request would slip through.
        const first = heldSave(page, change);
        await make(app, page);
        const request = await first;
        await makeAgain(app, page);
        // Read while the first save is still held, so this is what the person asked for.
        const wished = await state(page);
        await meet(request, backend);
        await app.settle();
        const left = await state(page);
        // When both saves succeed, the wish must stand. After the other fates the screen may end
        // differently, as long as a fresh load agrees.
        if (fate === 'is slow') expect(left, name).toEqual(wished);

        await app.load('/');
        await open(app);
        await expect.poll(() => state(page), name).toEqual(left);
        await closeModal(page);
      }
    });
  });
}

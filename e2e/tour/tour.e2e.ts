import { expect } from '@playwright/test';
import { sortBy } from 'es-toolkit';
import { answerTypes } from '../../backend/dev/leaveOut';
import { Editions } from '../../src/constants/Editions';
import { test as base } from '../test';
import { takePicture } from './pictures';
import { Stage } from './Stage';
import { stops } from './stops';
import { Visit } from './Visit';

/** A worker that has failed is replaced, and its page with it: no row inherits a broken app. */
const test = base.extend<object, { stage: Stage }>({
  stage: [
    async ({ browser, gateway, site }, use, { project }) => {
      // Its games stand still: every run sees the same.
      const backend = await gateway.startBackend({ playEveryMs: 0 });
      answerTypes();
      const stage = new Stage(browser, backend, { ...project.use, baseURL: site });
      await use(stage);
      await stage.close();
      await backend.close();
    },
    { scope: 'worker' },
  ],
});

// Another person costs a page load.
const byPerson = sortBy(stops, [({ user }) => String(user)]);

for (const edition of Editions) {
  for (const stop of byPerson) {
    if (stop.notIn?.[edition]) continue;
    test(`${stop.title} as ${edition}`, async ({ stage }) => {
      const { backend } = stage;
      const app = await stage.appFor(edition, stop.user);
      try {
        await new Visit(app, backend, stop).make((state) => takePicture(app, stop.title, state));
      } finally {
        backend.switches.reset();
        expect.soft(stage.errors.splice(0), 'no console error').toEqual([]);
      }
    });
  }
}

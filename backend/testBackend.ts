import { type Backend, startBackend } from './startBackend';

/** A backend whose games stand still, for all tests of a file. It is there once their hooks run, not before. */
export function testBackend(): Backend {
  const backend = {} as Backend;
  beforeAll(async () => {
    Object.assign(backend, await startBackend({ playEveryMs: 0, hasDevRoutes: true }));
  });
  afterAll(() => backend.close());
  return backend;
}

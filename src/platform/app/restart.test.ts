/** Its module runs anew with each page; what the tab keeps outlasts it. */
function openPage(script: string) {
  jest.resetModules();
  document.body.innerHTML = `<script src="${script}"></script>`;
  return jest.requireActual<typeof import('./restart.web')>('./restart.web');
}

test('a page that lacks a file is restarted for the sake of a new build, and once', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // Under test no page is loaded anew.
  globalThis.fetch = async () => ({ ok: true }) as Response;
  openPage('/first.js').restartApp(); // As for another tab's sign-in.
  expect(await openPage('/first.js').canRestartHelp()).toBe(true);
  expect(await openPage('/first.js').canRestartHelp()).toBe(false);
  expect(await openPage('/second.js').canRestartHelp()).toBe(true);
});

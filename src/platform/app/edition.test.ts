const environment = process.env;

afterEach(() => {
  process.env = environment;
  sessionStorage.clear();
});

function loadPage(address: string) {
  history.replaceState(null, '', address);
  jest.resetModules();
  return require('./edition').edition;
}

test('a tab is the iOS app until its address asks for another, and stays with that', () => {
  const addresses = ['/', '/?as=android', '/u/mara', '/?as=nonsense', '/u/mara?sport=nba&as=web', '/'];
  expect(addresses.map(loadPage)).toEqual(['ios', 'android', 'android', 'android', 'web', 'web']);
});

test.each([
  { EXPO_PUBLIC_VAULT_ENVIRONMENT: 'WEB' },
  { EXPO_PUBLIC_ENVIRONMENT: 'Prod' },
  { EXPO_PUBLIC_ENVIRONMENT: 'Test' },
])('a build with %j is the web app whatever the address asks', (settings) => {
  process.env = { ...environment, ...settings };
  expect(loadPage('/?as=ios')).toBe('web');
});

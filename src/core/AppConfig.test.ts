/*
 * Checks what the configuration makes of environment variables and which settings stop a build.
 * `AppConfig` reads them once, while it loads, so every case goes through `build`, which swaps
 * `process.env`, empties the module registry and loads both modules again.
 */
import { mapValues } from 'es-toolkit';
import { Environments } from '@/constants/SharedConstants';

const environment = process.env;
const server = {
  EXPO_PUBLIC_URL: 'https://kivo.example',
  EXPO_PUBLIC_API_ENDPOINT: 'https://api.kivo.example',
  EXPO_PUBLIC_MEDIA_ENDPOINT: 'https://media.kivo.example',
};

afterEach(() => {
  process.env = environment;
});

function build(settings: object) {
  process.env = { ...environment, ...settings };
  jest.resetModules();
  require('../../app.config');
  return (require('./AppConfig') as typeof import('./AppConfig')).AppConfig;
}

test('a build for a real server knows nothing of the local one', () => {
  for (const name of Object.values(Environments)) {
    // `WebDomains` is set apart because it also lists the page's own host, which may itself be
    // localhost here.
    const { WebDomains, ...config } = build({ EXPO_PUBLIC_ENVIRONMENT: name, ...server });
    expect(config.BuildEnvironment).toBe(name);
    expect(WebDomains).toEqual([location.host, 'kivo.example']);
    expect(JSON.stringify(config)).not.toContain('localhost');
  }
});

test('an address may end with a slash', () => {
  const slashed = mapValues(server, (address) => `${address}/`);
  expect(build(slashed)).toEqual(build(server));
});

// The refusal has to come from `app.config`, which `build` loads first: `AppConfig` alone would
// take 'prod' for Dev and put localhost addresses in place of missing ones.
test.each([
  ['set it to Prod, Test or Dev', { EXPO_PUBLIC_ENVIRONMENT: 'prod', ...server }],
  ['EXPO_PUBLIC_ENVIRONMENT is missing', { NODE_ENV: 'production', ...server }],
  ['set EXPO_PUBLIC_URL, EXPO_PUBLIC_API_ENDPOINT', { EXPO_PUBLIC_ENVIRONMENT: 'Prod' }],
  [
    'set EXPO_PUBLIC_MEDIA_ENDPOINT',
    { EXPO_PUBLIC_ENVIRONMENT: 'Test', ...server, EXPO_PUBLIC_MEDIA_ENDPOINT: 'media.kivo.example' },
  ],
])('other settings are refused: %s', (sentence, settings) => {
  expect(() => build(settings)).toThrow(sentence);
});

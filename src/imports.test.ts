import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

/** As browsers load them: a module that has a form of its own for browsers counts with that one. */
const files = (readdirSync(__dirname, { recursive: true }) as string[])
  .map((file) => join(__dirname, file))
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file))
  .filter((file) => /\.web\./.test(file) || !existsSync(file.replace(/(\.tsx?)$/, '.web$1')));

/** Packages load once: our own modules alone are to be new each time. */
function keepPackages() {
  const imports = files.flatMap((file) => [
    ...readFileSync(file, 'utf8').matchAll(/(?:from|import) '(@?[^@.'][^']*)'/g),
  ]);
  const reactNative = dirname(dirname(require.resolve('react-native-web/dist/exports/View')));
  const names = new Set([
    ...imports.map(([, name]) => name).filter((name) => name !== 'react-native'),
    ...readdirSync(reactNative).map((name) => `react-native-web/dist/exports/${name}`),
    'react/jsx-runtime',
  ]);
  for (const name of names) {
    let loaded: unknown;
    jest.doMock(name, () => {
      loaded ??= jest.requireActual(name);
      return loaded;
    });
  }
}

// Modules that need each other are harmless as long as none of them uses another while it loads: then it depends on
// who was imported first whether the app starts.
test('every module can be the first to load', () => {
  jest.useFakeTimers();
  keepPackages();
  const failures: string[] = [];
  for (const file of files) {
    jest.isolateModules(() => {
      try {
        expect(Object.values(require(file))).not.toContain(undefined);
      } catch (error) {
        failures.push(`${relative(__dirname, file)}: ${error}`);
      }
    });
  }
  expect(failures).toEqual([]);
});

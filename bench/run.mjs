// Every bench, or those whose file name holds a word: npm run bench -- playStore
import { spawnSync } from 'node:child_process';

const filter = process.argv[2] ?? '.';
const runners = [
  ['jest/bin/jest.js', '-c', 'bench/jest.config.js', '--passWithNoTests', `bench/[^/]*${filter}`],
  [
    '@playwright/test/cli.js',
    'test',
    '-c',
    'bench/playwright.config.ts',
    '--pass-with-no-tests',
    '-g',
    filter,
  ],
];

// One after the other: side by side they would measure each other.
for (const [program, ...args] of runners) {
  const { status } = spawnSync(process.execPath, [`node_modules/${program}`, ...args], { stdio: 'inherit' });
  if (status !== 0) process.exitCode = 1;
}

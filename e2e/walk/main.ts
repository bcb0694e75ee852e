// A random walk through the last build: npm run walk -- --seed 1 [--seed 2] [--tabs 2] [--steps 2000] [--minutes 5]
import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';

const { values } = parseArgs({
  options: {
    seed: { type: 'string', multiple: true, default: ['1'] },
    tabs: { type: 'string', default: '1' },
    steps: { type: 'string', default: '2000' },
    minutes: { type: 'string', default: '1440' },
  },
});
const plan = {
  seeds: values.seed.map(Number),
  tabs: Number(values.tabs),
  steps: Number(values.steps),
  minutes: Number(values.minutes),
};
// Number turns a word such as "x" into NaN, so a mistyped option stops here, before a worker count
// is made from it.
if (Object.values(plan).flat().some(Number.isNaN)) throw new Error('The options take numbers');

/**
 * Each pair of seed and tab gets a worker of its own: 2 seeds with 2 tabs make 4.
 */
const { status } = spawnSync(
  process.execPath,
  [
    require.resolve('@playwright/test/cli'),
    'test',
    '--config=e2e/walk/playwright.config.ts',
    `--workers=${plan.seeds.length * plan.tabs}`,
  ],
  { stdio: 'inherit', env: { ...process.env, KIVO_WALK: JSON.stringify(plan) } },
);
// The status is null when a signal ended the run, which then counts as failed.
process.exitCode = status ?? 1;

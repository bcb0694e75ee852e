import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const src = join(__dirname, '../..');
const code = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .map((file) => readFileSync(join(src, file), 'utf8'))
  .join('\n');

const kinds = ['Screen', 'Modal', 'Component', 'Service'].map((kind) => {
  // The lookbehind skips the declaration of each maker, and the optional part passes over type
  // arguments. A call without a literal name still matches, with `undefined` as its name.
  const calls = code.matchAll(new RegExp(`(?<!function )standIn${kind}(?:<.*?>)?\\(\\s*('\\w+')?`, 'gs'));
  return { kind, names: [...calls].map(([, name]) => name) };
});
const left = kinds.map(({ kind, names }) => `${new Set(names).size} ${kind.toLowerCase()}s`);

test(`still to be built: ${left.join(', ')}`, () => {
  // A name that is not written out where the stand-in is made cannot be counted.
  expect(kinds.flatMap(({ names }) => names)).not.toContain(undefined);
});

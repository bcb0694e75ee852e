import { writeFileSync } from 'node:fs';
import { answerTypes } from '../backend/dev/leaveOut';

/** The names of the fields that can lack a list or a record, and that no type lets be null. */
export function readRecordFields(): string[] {
  const uses = new Map<string, { records: number; values: number; mayMiss: boolean; mayBeNull: boolean }>();
  for (const { fields } of answerTypes().types) {
    for (const [name, { isOptional, mayBeNull, types }] of Object.entries(fields)) {
      const use = uses.get(name) ?? { records: 0, values: 0, mayMiss: false, mayBeNull: false };
      uses.set(name, use);
      if (types.length > 0) use.records++;
      else use.values++;
      use.mayMiss ||= isOptional && types.length > 0;
      use.mayBeNull ||= mayBeNull;
    }
  }
  // Some names stand for a value elsewhere: the more usual meaning decides.
  return [...uses]
    .filter(([, { records, values, mayMiss, mayBeNull }]) => mayMiss && !mayBeNull && records > values)
    .map(([name]) => name)
    .sort();
}

// npm run records
if (require.main === module) {
  writeFileSync(
    'src/api/tools/recordFields.ts',
    `// Written by \`npm run records\`: change the types of the records, not this file.

/** Every field that can lack its list or record, and is never null by its type. */
// biome-ignore format: one name after the other.
export const RecordFields: ReadonlySet<string> = new Set('${readRecordFields().join(' ')}'.split(' '));
`,
  );
}

import { writeFileSync } from 'node:fs';
import { answerTypes } from '../backend/dev/leaveOut';
import { RecordFields } from '../src/api/tools/recordFields';

/** What a name stands for in all the types. */
interface Use {
  records: number;
  values: number;
  mayMiss: boolean;
  nullIn: string[];
}

function readUses(): Map<string, Use> {
  const uses = new Map<string, Use>();
  for (const type of answerTypes().types) {
    for (const [name, { isOptional, mayBeNull, types }] of Object.entries(type.fields)) {
      const use = uses.get(name) ?? { records: 0, values: 0, mayMiss: false, nullIn: [] };
      uses.set(name, use);
      if (types.length > 0) use.records++;
      else use.values++;
      use.mayMiss ||= isOptional && types.length > 0;
      if (mayBeNull) use.nullIn.push(type.name);
    }
  }
  return uses;
}

/** Why its null does not count as missing, if so. */
function objectionTo({ records, values, mayMiss, nullIn }: Use): string | undefined {
  if (nullIn.length > 0) return `it can be null in ${nullIn.join(', ')}`;
  if (!mayMiss) return 'no type lets a list or a record be missing there';
  // The more usual meaning decides.
  if (records <= values) return 'it stands for a plain value as often';
}

/** The names of the fields that can lack a list or a record, and that no type lets be null. */
export const readRecordFields = (uses = readUses()) =>
  [...uses].flatMap(([name, use]) => (objectionTo(use) ? [] : name)).sort();

// npm run records
if (require.main === module) {
  const uses = readUses();
  for (const name of RecordFields) {
    const use = uses.get(name);
    const objection = use ? objectionTo(use) : 'no type has it any more';
    if (objection) console.log(`No longer on the list: ${name}, as ${objection}`);
  }
  writeFileSync(
    'src/api/tools/recordFields.ts',
    `// Written by \`npm run records\`: change the types of the records, not this file.

/** Every field that can lack its list or record, and is never null by its type. */
// biome-ignore format: one name after the other.
export const RecordFields: ReadonlySet<string> = new Set('${readRecordFields(uses).join(' ')}'.split(' '));
`,
  );
}

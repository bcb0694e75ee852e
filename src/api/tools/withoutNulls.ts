import { RecordFields } from './recordFields';

/**
 * An answer in which each list and record that is null counts as missing, in place: views have defaults for what is
 * missing, and a default lets null through. The null of a plain value stays, as it can say that a name was cleared.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) {
    for (const item of answer) if (typeof item === 'object') withoutNulls(item);
    return answer;
  }
  const record = answer as Record<string, unknown>;
  for (const name in record) {
    const value = record[name];
    if (value === null) {
      // Deleted, it would make each later look at the record slow.
      if (RecordFields.has(name)) record[name] = undefined;
    } else if (typeof value === 'object') withoutNulls(value);
  }
  return answer;
}

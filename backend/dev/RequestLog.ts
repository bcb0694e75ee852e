const kept = 500;
const secret = /^auth$|password|token|receipt/i;

/** One thing that a client asked for. */
export interface RequestEntry {
  at: string;
  /** "GET", "POST" and so on; "LIVE" for a connection of the live channel. */
  method: string;
  /** The path, or the type of the live connection. */
  path: string;
  query: Record<string, unknown>;
  body: unknown;
  /** The client's own headers. */
  headers: Record<string, string>;
  /** Whose token came along; null without one. */
  userId: string | null;
  /** Tells that account's tokens apart: each sign-in has its own. */
  deviceId: string | null;
  /** Absent while the answer is under way, and when none was sent. */
  statusCode?: number;
}

/** What clients have asked for, newest last. Passwords and tokens are left out. */
export class RequestLog {
  private entries: RequestEntry[] = [];
  private readonly unknownOperations = new Set<string>();

  add(entry: Omit<RequestEntry, 'at'>): RequestEntry {
    const added = { at: new Date().toISOString(), ...entry, query: masked(entry.query) };
    this.entries.push(added);
    if (this.entries.length > kept) this.entries.shift();
    return added;
  }

  get all(): readonly RequestEntry[] {
    return this.entries;
  }

  addUnknown(operation: string): void {
    this.unknownOperations.add(operation);
  }

  /** What was asked for and is not served: "GET /no/such", "LIVE Trivia", or that with an event. Refused or not. */
  get unknown(): string[] {
    return [...this.unknownOperations];
  }

  clear(): void {
    this.unknownOperations.clear();
    this.entries = [];
  }
}

export function masked<T>(record: T): T {
  return JSON.parse(JSON.stringify(record, (key, value) => (secret.test(key) && value ? '(hidden)' : value)));
}

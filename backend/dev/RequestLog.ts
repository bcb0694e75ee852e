const kept = 500;
const longestText = 2000;
const secret = /^auth$|password|token|receipt/i;

/** One thing that a client asked for. */
export interface RequestEntry {
  at: string;
  /** "GET", "POST" and so on; "LIVE" for a connection of the live channel. */
  method: string;
  /** The path, or the type of the live connection. */
  path: string;
  query: Record<string, unknown>;
  /** As text, cut short. */
  body: string | null;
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
  private readonly isRead: boolean;

  /** Nothing is kept where nobody can read it. */
  constructor(isRead: boolean) {
    this.isRead = isRead;
  }

  add({ body, ...entry }: Omit<RequestEntry, 'at' | 'body'> & { body: unknown }): RequestEntry {
    const added: RequestEntry = { at: new Date().toISOString(), ...entry, body: null };
    if (!this.isRead) return added;
    added.query = JSON.parse(masked(entry.query));
    if (body) added.body = short(masked(body));
    this.entries.push(added);
    if (this.entries.length > kept) this.entries.shift();
    return added;
  }

  get all(): readonly RequestEntry[] {
    return this.entries;
  }

  addUnknown(operation: string): void {
    if (this.isRead && this.unknownOperations.size < kept) this.unknownOperations.add(short(operation));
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

const masked = (record: unknown) =>
  JSON.stringify(record, (key, value) => (secret.test(key) && value ? '(hidden)' : value));

/** A copy: a mere slice would hold on to the whole text. */
const short = (text: string) => Buffer.from(text.slice(0, longestText)).toString();

import { randomUUID } from 'node:crypto';
import { ServerHeaders } from '../src/constants/SharedConstants';
import { sportsDayOf } from './games/sportsDay';
import type { Backend } from './startBackend';

/** Counts its pauses and not the time: a process that is held up, by a busy machine or a compiler, loses none. */
export async function until(isTrue: () => unknown, limitMs = 15_000): Promise<void> {
  const pauseMs = 5;
  for (let waitedMs = 0; !isTrue(); waitedMs += pauseMs) {
    if (waitedMs > limitMs) throw new Error(`Not within ${limitMs} ms: ${isTrue}`);
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
  }
}

/**
 * The seeded games are those of the day on which a backend starts, and in a test that must stay today: for the sports'
 * calendar, and for this machine's, by which the evening's game begins before midnight.
 */
export function outwaitDayTurn(withinMs: number): Promise<void> {
  const dayAt = (time: number) => `${sportsDayOf(time)}, ${new Date(time).toDateString()}`;
  const day = dayAt(Date.now() + withinMs);
  return until(() => dayAt(Date.now()) === day, 2 * withinMs);
}

interface Reply {
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: a test names the fields that it looks at
  body: any;
}

/** A client without any of the client's code, for tests of the backend alone. */
export class TestClient {
  /** Clients with the same one are the accounts of one phone. */
  deviceUuid: string = randomUUID();
  private readonly backend: Backend;
  private readonly userId?: string;
  private heldAuth?: string;

  constructor(backend: Backend, userId?: string) {
    this.backend = backend;
    this.userId = userId;
  }

  /** One of the seed, signed in without a password or a code when first used. */
  static as(backend: Backend, userId: string): TestClient {
    return new TestClient(backend, userId);
  }

  get auth(): string {
    this.heldAuth ??= this.userId ? this.signedIn(this.userId) : '';
    return this.heldAuth;
  }

  set auth(auth: string) {
    this.heldAuth = auth;
  }

  private signedIn(userId: string): string {
    const { accounts } = this.backend.world;
    const { deviceId, token } = accounts.signIn(accounts.asked(userId));
    return `${userId}!${deviceId}!${token}`;
  }

  async send(operation: string, body?: object): Promise<Reply> {
    const [method, path] = operation.split(' ');
    const reply = await fetch(`${this.backend.apiUrl}${path}`, {
      method,
      headers: {
        'content-type': 'application/json',
        [ServerHeaders.KivoDeviceUuid]: this.deviceUuid,
        ...(this.auth && { [ServerHeaders.KivoAuthInfo]: this.auth }),
      },
      body: method === 'GET' ? undefined : JSON.stringify(body ?? {}),
    });
    return { status: reply.status, body: await reply.json() };
  }

  /** Sends, and keeps the auth that a successful answer brings. */
  async signIn(operation: string, body: object): Promise<Reply> {
    const reply = await this.send(operation, body);
    const { success, user, deviceId, token } = reply.body;
    if (success) this.auth = `${user.id}!${deviceId}!${token}`;
    return reply;
  }

  get deviceId(): string {
    return this.auth.split('!')[1];
  }

  /** The newest confirmation code, as a developer would look it up. */
  async code(): Promise<string> {
    const { body } = await this.send('GET /_dev/codes');
    return body.codes.at(-1).code;
  }
}

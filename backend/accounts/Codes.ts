import { randomInt } from 'node:crypto';
import { UserAuthCodeLength } from '../../src/constants/SharedConstants';
import { Guesses } from './Guesses';
import { ShortLived } from './ShortLived';

export const codeLifetimeMs = 10 * 60_000;

interface SentCode {
  /** What it is for, and for whom. Only the newest code for a purpose counts. */
  purpose: string;
  sentTo: string;
  code: string;
  expiresAt: string;
  /** Whose guesses are counted together. */
  guessedAs: string;
}

/** Confirmation codes. Nothing is really sent: developers read them in the terminal or at `/_dev/codes`. */
export class Codes {
  onSend?: (sentTo: string, code: string) => void;
  private readonly sent = new ShortLived<SentCode>(codeLifetimeMs);
  private readonly guesses = new Guesses();

  get all(): Omit<SentCode, 'guessedAs'>[] {
    return this.sent.values.map(({ guessedAs, ...code }) => code);
  }

  /** A purpose that does not name the account, but one request of many, needs `guessedAs`. */
  send(purpose: string, sentTo: string, guessedAs = purpose): void {
    const code = String(randomInt(10 ** UserAuthCodeLength)).padStart(UserAuthCodeLength, '0');
    const expiresAt = new Date(Date.now() + codeLifetimeMs).toISOString();
    this.sent.set(purpose, { purpose, sentTo, code, expiresAt, guessedAs });
    this.onSend?.(sentTo, code);
  }

  /** Whether the code is right. It stays good until it is used. */
  check(purpose: string, code: unknown): boolean {
    const known = this.sent.get(purpose);
    if (!known || !this.guesses.count(known.guessedAs, known.code === code)) return false;
    this.guesses.forget(known.guessedAs);
    return true;
  }

  /** Whether the code is right; it is used up if so. */
  use(purpose: string, code: unknown): boolean {
    return this.check(purpose, code) && this.sent.delete(purpose);
  }

  /** As if their time had run out. */
  expireAll(): void {
    this.sent.clear();
  }
}

/** "mara@kivo.example" as "m•••@kivo.example", and a number by its last digits. */
export function veiled(sentTo: string | null): string {
  if (!sentTo) return '';
  return sentTo.includes('@') ? sentTo.replace(/^(.).*@/, '$1•••@') : `•••${sentTo.slice(-4)}`;
}

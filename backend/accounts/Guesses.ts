import { Refusal } from '../server/Refusal';
import { ShortLived } from './ShortLived';

const hourMs = 3_600_000;
const mostWrong = 5;

/**
 * Stops those who try codes. What is wrong counts for an hour, however many codes are sent meanwhile; not for good, as
 * a stranger could then lock an account's owner out.
 */
export class Guesses {
  private readonly wrong = new ShortLived<number[]>(hourMs);

  /** Says what it is told, unless `who` has been wrong too often. */
  count(who: string, isRight: boolean): boolean {
    const recent = (this.wrong.get(who) ?? []).filter((time) => time > Date.now() - hourMs);
    if (recent.length >= mostWrong) throw new Refusal(429, 'Attempts exceeded. Please try again later.');
    if (!isRight) this.wrong.set(who, [...recent, Date.now()]);
    return isRight;
  }

  /** For codes that only their owner can know. Whoever knows one of many, such as a group's, may yet guess the rest. */
  forget(who: string): void {
    this.wrong.delete(who);
  }
}

/*
 * Keeps the entries, end and outcome of one raffle and turns them into the record that a card
 * shows. It checks neither caps nor clock: the caller fills `entries`, calls `draw` once `endsAt`
 * has come and hands the prize to the accounts that come back. `winnersInfo` tells the stages
 * apart, being undefined until the draw.
 */
import { sum, uniq } from 'es-toolkit';
import type { CardRaffle, RaffleWinners } from '../../src/api/records/cards';
import { type Account, briefRecord } from '../accounts/Account';
import type { MintOrder } from '../cards/Card';
import { previewOf } from '../cards/cardRecordOf';
import type { Random } from '../Random';

export const entryPrice = 5;
export const entryCap = 60;
export const userEntryCap = 10;
const lengthMs = 120_000;
const prizes = 3;

/** One raffle for the card of a play. */
export class Raffle {
  readonly entries = new Map<Account, number>();
  readonly endsAt: number;
  /** Null if it has ended without anybody in it. */
  winnersInfo?: RaffleWinners | null;
  readonly prize: MintOrder;

  constructor(prize: MintOrder, now: number) {
    this.prize = prize;
    this.endsAt = now + lengthMs;
  }

  /**
   * Counts tickets rather than people: one person with 5 entries and another with 2 make 7.
   */
  get total(): number {
    return sum([...this.entries.values()]);
  }

  /** Each entry is a ticket, and nobody wins twice. Answers the winners. */
  draw(random: Random): Account[] {
    // Entries of 3 for one account and 1 for another make four tickets, three of them for the
    // first.
    const tickets = [...this.entries].flatMap(([account, count]) => Array<Account>(count).fill(account));
    // The first ticket of each account counts, in shuffled order, so more entries raise the chance
    // of coming early. With fewer than three people, all of them win.
    const winners = uniq(random.shuffled(tickets)).slice(0, prizes);
    const users = winners.map(briefRecord);
    const winnersInfo = {
      header: 'Winners',
      subHeader: `Drawn from ${this.total} ${this.total === 1 ? 'entry' : 'entries'}`,
      users,
      disclaimer: 'Every entry had the same chance.',
    };
    this.winnersInfo = users.length > 0 ? winnersInfo : null;
    return winners;
  }

  recordFor(viewer?: Account): CardRaffle {
    const endsAt = new Date(this.endsAt).toISOString();
    return {
      header: 'Card raffle',
      unmintedCardInfo: previewOf(this.prize),
      infoItems: [
        { type: 'currency', label: 'Per entry', value: entryPrice },
        { type: 'expiration', label: 'Time left', value: endsAt, secondaryLabel: 'Drawing' },
        { type: 'entries', label: 'Entries', value: this.total, denominator: entryCap, isThrottled: true },
      ],
      entryCap,
      userEntryCap,
      endsAt,
      totalEntryCount: this.total,
      userEntryCount: (viewer && this.entries.get(viewer)) ?? 0,
      winnersInfo: this.winnersInfo,
      entryActionInfo: { buttonLabel: 'Enter', valueIcon: 'checkmark', userEntriesLabel: 'Your entries' },
      formModal: {
        header: 'Enter the raffle',
        description: `Each entry costs ${entryPrice} Zib. You can enter once.`,
        rangeMin: 1,
        rangeIncrement: 1,
        rangeLabel: 'ticket',
        isRangeLabelDynamic: true,
        defaultValue: 5,
        hasClear: false,
      },
    };
  }
}

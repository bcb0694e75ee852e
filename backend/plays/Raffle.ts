import { sum, uniq } from 'es-toolkit';
import type { CardRaffle, RaffleWinners, UnmintedCard } from '../../src/api/records/cards';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import type { Play } from '../games/simulator/played';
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
  private readonly play: Play;

  constructor(play: Play, now: number) {
    this.play = play;
    this.endsAt = now + lengthMs;
  }

  get total(): number {
    return sum([...this.entries.values()]);
  }

  /** Each entry is a ticket, and nobody wins twice. */
  draw(random: Random): void {
    const tickets = [...this.entries].flatMap(([account, count]) => Array<Account>(count).fill(account));
    const users = uniq(random.shuffled(tickets)).slice(0, prizes).map(briefRecord);
    const winnersInfo = {
      header: 'Winners',
      subHeader: `Drawn from ${this.total} ${this.total === 1 ? 'entry' : 'entries'}`,
      users,
      disclaimer: 'Every entry had the same chance.',
    };
    this.winnersInfo = users.length > 0 ? winnersInfo : null;
  }

  recordFor(viewer?: Account): CardRaffle {
    const endsAt = new Date(this.endsAt).toISOString();
    return {
      header: 'Card raffle',
      unmintedCardInfo: cardOf(this.play),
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

function cardOf({ id, sport, season, label, value, primaryPlayer, team }: Play): UnmintedCard {
  return {
    entityType: ActivityEntities.Play,
    entityId: id,
    sport,
    season,
    label: primaryPlayer ? `${primaryPlayer.firstName} ${primaryPlayer.lastName}` : team?.name,
    primaryPlayer: primaryPlayer ?? undefined,
    team: team ?? undefined,
    attributionInfo: { label: label ?? '' },
    value,
    rarity: 3,
    rarityLabel: 'Rare',
    rarityColor: '#f08c2e',
    collectingCategoryId: 1,
    collectingCategoryLabel: 'Plays',
    design: { background: 'assets/cardbackgrounds/default/large/rare.webp' },
    traits: [],
  };
}

import { groupBy, sumBy, uniqBy } from 'es-toolkit';
import type { UserRecord } from '../../src/api/records/users';
import { KarmaInteractionTypes, KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { sportsDayOf } from '../games/sportsDay';
import type { World } from '../World';
import { Karma } from './Karma';
import type { KarmaEntry } from './KarmaEntry';
import { recentPeriods } from './periods';
import { type Score, sumsOf } from './standingsOf';

/** A place on the board of a day or a game, and the entries of that board. */
interface Placing extends Score {
  rank: number;
  entries: KarmaEntry[];
}

function placingsOf(boards: Record<string, KarmaEntry[]>, places: number): Placing[] {
  return Object.values(boards).flatMap((entries) =>
    sumsOf(entries)
      .slice(0, places)
      .map((score, index) => ({ ...score, rank: index + 1, entries })),
  );
}

export const isWin = ({ amount }: KarmaEntry) => amount > 0;

/** What the ledger says of people beside their karma: of one person, or of all; in one sport, or in all. */
export class Records {
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  picks(account?: Account, sport?: string): KarmaEntry[] {
    return this.entries(account, sport).filter(({ pick }) => pick);
  }

  views(account?: Account, sport?: string): KarmaEntry[] {
    const views = this.entries(account, sport).filter(
      ({ interactionType, gameId }) => gameId && interactionType === KarmaInteractionTypes.Watch,
    );
    return uniqBy(views, ({ account, gameId }) => `${account.user.id} ${gameId}`);
  }

  upvotes(account?: Account): KarmaEntry[] {
    return this.entries(account).filter(({ type }) => type === KarmaTypes.Comment);
  }

  /** The first hundred of each day that is over. Karma carried over from earlier seasons makes no day. */
  rankedDays(account?: Account): Placing[] {
    const today = sportsDayOf(Date.now());
    const { firstDay } = this.world.schedule.archive;
    const over = this.entries().filter(
      ({ day, type }) => day < today && (type !== KarmaTypes.General || day >= firstDay),
    );
    const placings = placingsOf(
      groupBy(over, ({ day }) => day),
      100,
    );
    return placings.filter((placing) => !account || placing.account === account);
  }

  /** The first ten of each game between two sides that is over. */
  rankedGames(account: Account): Placing[] {
    const live = new Set(this.world.schedule.live.map(({ game }) => game.id));
    const over = this.entries().filter(
      ({ gameId, occasion }) => gameId && !live.has(gameId) && occasion?.teams.length,
    );
    const placings = placingsOf(
      groupBy(over, ({ gameId }) => String(gameId)),
      10,
    );
    return placings.filter((placing) => placing.account === account);
  }

  /** The figures of a profile, each of which opens one of these records. */
  figuresOf(account: Account): Partial<UserRecord> {
    const wins = this.picks(account).filter(isWin).length;
    return {
      karmaDelta: sumBy(this.entries(account).filter(recentPeriods().day), ({ amount }) => amount),
      commentKarma: sumBy(this.upvotes(account), ({ amount }) => amount),
      gameViews: this.views(account).length,
      pollWins: wins,
      pollRecord: { wins },
      gamesTopTen: this.rankedGames(account).length,
      daysTopHundred: this.rankedDays(account).length,
    };
  }

  private entries(account?: Account, sport?: string): KarmaEntry[] {
    return this.world
      .of(Karma)
      .entries.filter(
        (entry) => (!account || entry.account === account) && (!sport || entry.occasion?.sport === sport),
      );
  }
}

import { sumBy, uniq, uniqBy } from 'es-toolkit';
import type { UserRecord } from '../../src/api/records/users';
import {
  KarmaInteractionTypes,
  KarmaTypes,
  UserPrivacySettingTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Connections } from '../connections/Connections';
import { sportsDayOf } from '../games/sportsDay';
import type { World } from '../World';
import { Karma } from './Karma';
import type { KarmaEntry } from './KarmaEntry';
import { type Counts, recentPeriods } from './periods';
import { type Score, sumsOf } from './standingsOf';

/** A place on the board of a day or a game, and the entries of that board. */
interface Placing extends Score {
  rank: number;
  entries: KarmaEntry[];
}

export const isWin = ({ amount }: KarmaEntry) => amount > 0;

/** What the ledger says of people beside their karma: of one person, or of all; in one sport, or in all. */
export class Records {
  private readonly world: World;
  /** A board is added up again only when it has grown. */
  private readonly added = new WeakMap<KarmaEntry[], { length: number; placings: Map<Account, Placing> }>();

  constructor(world: World) {
    this.world = world;
  }

  /** The member whose records a request names, if they let the viewer see them. */
  ownerFor(viewer: Account | undefined, userId: string): Account {
    return this.world.of(Connections).asked(userId, UserPrivacySettingTypes.StatsVisibility, viewer);
  }

  mayBeSeen(owner: Account, viewer: Account | undefined): boolean {
    return this.world.of(Connections).allows(owner, UserPrivacySettingTypes.StatsVisibility, viewer);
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
    const counts = ({ day, type }: KarmaEntry) => type !== KarmaTypes.General || day >= firstDay;
    return [...this.world.of(Karma).ledger.byDay].flatMap(([day, board]) => {
      if (day >= today) return [];
      const placings = this.placingsOn(board, 100, counts);
      return account ? (placings.get(account) ?? []) : [...placings.values()];
    });
  }

  /** The first ten of each game between two sides that is over. */
  rankedGames(account: Account): Placing[] {
    const live = new Set(this.world.schedule.live.map(({ game }) => game.id));
    const { byGame } = this.world.of(Karma).ledger;
    return uniq(this.entries(account).map(({ gameId }) => gameId)).flatMap((gameId) => {
      const board = gameId && !live.has(gameId) ? byGame.get(gameId) : undefined;
      if (!board?.[0].occasion?.teams.length) return [];
      return this.placingsOn(board, 10).get(account) ?? [];
    });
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

  private placingsOn(board: KarmaEntry[], places: number, counts?: Counts): Map<Account, Placing> {
    const known = this.added.get(board);
    if (known?.length === board.length) return known.placings;
    const entries = counts ? board.filter(counts) : board;
    const placings = new Map(
      sumsOf(entries)
        .slice(0, places)
        .map(({ account, amount }, index) => [account, { account, amount, rank: index + 1, entries }]),
    );
    this.added.set(board, { length: board.length, placings });
    return placings;
  }

  private entries(account?: Account, sport?: string): KarmaEntry[] {
    const { all, byAccount } = this.world.of(Karma).ledger;
    const entries = account ? (byAccount.get(account) ?? []) : all;
    return sport ? entries.filter(({ occasion }) => occasion?.sport === sport) : entries;
  }
}

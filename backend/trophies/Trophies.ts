/*
 * Works out the trophies of an account as shelves of three kinds: leaderboard places, brawls and
 * medals for players. Brawls and the medals on show are drawn with a Random seeded by the user's
 * id, so that they depend on the account and not on when they are asked for. Medals come from one
 * list that all accounts share and that grows as more are needed.
 */
import { omit, once, orderBy, zip } from 'es-toolkit';
import type {
  BrawlTrophyRecord,
  LeaderboardTrophyRecord,
  PlayerTrophyRecord,
} from '../../src/api/records/achievements';
import type { UserRecord } from '../../src/api/records/users';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import { bestPlayers } from '../performances/bestPlayers';
import { shareOf } from '../profiles/shareOf';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { shortDay } from '../wording';
import { leaderboardTrophies } from './leaderboardTrophies';

const { NBA, NHL, MLB, NFL, Soccer } = SportTypes;
const sports = [NBA, NHL, MLB, NFL, Soccer];

/** One person's trophies of one kind. */
export interface Shelf<Trophy> {
  /**
   * A function, so that a long list can wait until somebody wants it; count and top ten are there
   * without it.
   */
  all(): Trophy[];
  count: number;
  topTen: Trophy[];
}

/**
 * The lowest rank is the best. Equal ranks keep the order they came in, so the caller's sorting
 * decides between them.
 */
function shelfOf<Trophy extends { rank: number }>(trophies: Trophy[]): Shelf<Trophy> {
  return {
    all: () => trophies,
    count: trophies.length,
    topTen: orderBy(trophies, ['rank'], ['asc']).slice(0, 10),
  };
}

/** What people had won when the backend started, and the ten of each kind that they show. */
export class Trophies {
  private readonly world: World;
  private readonly medals: PlayerTrophyRecord[] = [];

  constructor(world: World) {
    this.world = world;
  }

  readonly leaderboard = new PerAccount<Shelf<LeaderboardTrophyRecord>>((account) => {
    // The placings cover everybody. The account serves to pick out one person's and is then taken
    // off the record.
    const own = this.placings().filter((each) => each.account === account);
    return shelfOf(
      orderBy(own, ['season', 'typeValue'], ['desc', 'desc']).map((each) => omit(each, ['account'])),
    );
  });

  readonly brawl = new PerAccount<Shelf<BrawlTrophyRecord>>((account) => {
    const random = new Random(hashOf(`brawls ${account.user.id}`));
    // Shuffling before the cut gives fixtures without repeats. The ranks are drawn afterwards in
    // order of day, so another sorting would hand out other ranks.
    const entered = random.shuffled(this.fixtures()).slice(0, shareOf(account, 55));
    return shelfOf(
      orderBy(entered, ['day'], ['desc']).map(({ id, day, away, home }) => ({
        id,
        gameId: id,
        sport: home.sport,
        rank: random.between(1, 10),
        awayTeam: away,
        homeTeam: home,
        label: shortDay.format(new Date(day)),
      })),
    );
  });

  /** The top ten comes from today's games, so that signing in plays no past ones. */
  readonly player = new PerAccount<Shelf<PlayerTrophyRecord>>((account) => {
    const count = shareOf(account, 120);
    // At most 15, three for each of five sports, which the seeded games cover. An account with 4
    // medals gets 4 here, one with 100 gets 15, of which ten are shown.
    const today = this.latestMedals(Math.min(count, 3 * sports.length));
    const topTen = new Random(hashOf(`medals ${account.user.id}`)).shuffled(today).slice(0, 10);
    return { all: () => this.latestMedals(count), count, topTen };
  });

  /** The fields of a profile. */
  showcaseOf(account: Account): Partial<UserRecord> {
    const leaderboard = this.leaderboard.of(account);
    const player = this.player.of(account);
    return {
      trophies: leaderboard.topTen,
      leaderboardTrophyCount: leaderboard.count,
      playerTrophies: player.topTen,
      statlineTrophyCount: player.count,
    };
  }

  /**
   * Wrapped in a function because fields are set up before the constructor's body has assigned the
   * world.
   */
  private readonly placings = once(() => leaderboardTrophies(this.world));

  /** Of this season, the latest first, a sport at a time. */
  private readonly fixtures = once(() => {
    const { archive } = this.world.schedule;
    const bySport = sports.map((sport) => archive.season(sport, archive.years[0]).regularFixtures.reverse());
    // Takes the first fixture of every sport, then the second, and so on. Sports with fewer
    // fixtures leave gaps, which the filter removes: A1, A2, A3 and B1 become A1, B1, A2, A3.
    return zip(...bySport)
      .flat()
      .filter(Boolean);
  });

  /** Gold, silver and bronze go to the best three of each game. */
  private latestMedals(count: number): PlayerTrophyRecord[] {
    const { medals, world } = this;
    // The order must stay the same between calls, as the shared list remembers just how far it has
    // come.
    const gameIds = [
      ...sports.map((sport) => seeded.games[sport].final.gameId),
      ...this.fixtures().map(({ id }) => id),
    ];
    while (medals.length < count) {
      // Relies on each game adding exactly three medals: with 6 in the list, games 0 and 1 are
      // done and index 2 is next. Fewer than three from one game would make the index a fraction.
      const match = world.schedule.numbered(gameIds[medals.length / 3]);
      const { game, home, away } = match;
      // The rank is the place in the list, from 0 for the best to 2.
      medals.push(
        ...bestPlayers(match)
          .slice(0, 3)
          .map(({ player, rating }, rank) => ({
            playerBoxScoreId: boxScoreIdOf(game, player),
            rank,
            value: rating,
            sport: game.sport,
            player,
            team: (player.teamId === home.team.id ? home : away).team,
            addedAt: game.dateTime,
          })),
      );
    }
    // The list can be longer than asked for: 16 medals take six games, which give 18. The slice
    // also keeps callers from changing the shared list.
    return medals.slice(0, count);
  }
}

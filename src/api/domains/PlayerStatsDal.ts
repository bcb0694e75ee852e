/*
 * Reads statistics for players and leagues: seasons, comparisons, leaderboards, awards, over and
 * under splits, stretches of games and explanations of stats. Each method sends one GET request
 * through the `Get` inherited by way of `StatTrackerDal` and hands back the body or selected
 * fields of it. The class is abstract, so it is used through a concrete subclass. Its methods
 * share no state, and the order of calls matters only where one answer supplies the arguments of
 * the next, as with leaderboard options and leaders.
 */
import { path } from '@/api/path';
import type { BoxScoreSplit, PerformanceRating, PeriodRating } from '@/api/records/boxScores';
import type { Day, Id, Season, Timestamp } from '@/api/records/common';
import type { PlayerBoxScoreRecord, PlayRecord } from '@/api/records/content';
import type { RankedPlayer } from '@/api/records/standings';
import type {
  AwardWinner,
  CompareStat,
  ComparisonStat,
  PlayerRecord,
  PlayerStatLeaderOptions,
  SeasonRecord,
  StatDefinition,
  StatEntry,
  StretchOption,
  StretchStats,
} from '@/api/records/stats';
import type { ActivityEntities, SeasonTypes, SportTypes, StatsModes } from '@/constants/SharedConstants';
import { pick } from './pick';
import { StatTrackerDal } from './StatTrackerDal';
import { pickStretchFilter, pickStretchStats, type StretchFilter } from './stretches';

/**
 * The id selects the player in the address, and the fields from `StretchFilter` select the games
 * in the query.
 */
interface StretchArgs extends StretchFilter {
  playerId: Id;
}

/** `Api.Player`: figures over seasons and leagues. */
export abstract class PlayerStatsDal extends StatTrackerDal {
  /**
   * The methods are instance fields and not prototype methods. A subclass that declares the same
   * name replaces the field, and cannot reach this one through `super`.
   */
  GetStatSeasons = async ({ sport }: { sport: SportTypes }) =>
    this.Get<{ seasons: SeasonRecord[] }>(path`/players/sports/${sport}/seasons`);

  GetSeasonStats = async (args: {
    sport: SportTypes;
    playerId: Id;
    before?: Id | null;
    season?: Season | null;
    seasonType?: SeasonTypes | null;
  }) => {
    // Only these two are needed for the address. The optional season, season type and `before` are
    // picked from `args` directly into the query.
    const { sport, playerId } = args;
    const body = await this.Get<{ seasonStats: StatEntry[]; player: PlayerRecord }>(
      path`/players/${playerId}/sport/${sport}/compare`,
      { params: pick(args, 'before', 'season', 'seasonType') },
    );
    return pick(body, 'seasonStats', 'player');
  };

  GetComparison = async (args: {
    sport: SportTypes;
    firstPlayerId?: Id | null;
    secondPlayerId?: Id | null;
    firstPlayerSeason?: Season | null;
    firstPlayerSeasonType?: SeasonTypes | null;
    secondPlayerSeason?: Season | null;
    secondPlayerSeasonType?: SeasonTypes | null;
  }) => {
    // Each half of the comparison is optional in the arguments and in the body, so one player may
    // be present while the other is not.
    const body = await this.Get<{
      firstPlayer?: PlayerRecord;
      secondPlayer?: PlayerRecord;
      comparisonStats?: ComparisonStat[];
      firstPlayerCompareStats?: CompareStat[];
      secondPlayerCompareStats?: CompareStat[];
    }>(path`/players/sport/${args.sport}/compare`, {
      params: pick(
        args,
        'firstPlayerId',
        'secondPlayerId',
        'firstPlayerSeason',
        'firstPlayerSeasonType',
        'secondPlayerSeason',
        'secondPlayerSeasonType',
      ),
    });
    return pick(
      body,
      'firstPlayer',
      'secondPlayer',
      'comparisonStats',
      'firstPlayerCompareStats',
      'secondPlayerCompareStats',
    );
  };

  /**
   * The result gives a screen what it may ask of `GetStatLeaders`. `defaultStatType` offers a
   * starting stat, and `emptyMessage` a text for when there is nothing to list.
   */
  GetStatLeaderSeasons = async ({ sport, mode }: { sport: SportTypes; mode?: StatsModes | null }) => {
    const body = await this.Get<PlayerStatLeaderOptions>(path`/playerstatleaders/${sport}/seasons`, {
      params: { mode },
    });
    return pick(
      body,
      'seasons',
      'teams',
      'conferences',
      'categories',
      'positionOptions',
      'defaultStatType',
      'statOptions',
      'emptyMessage',
      'excludeAllTeams',
      'conferenceToTeams',
    );
  };

  GetStatLeaders = async (args: {
    sport: SportTypes;
    stat: string;
    season: Season;
    seasonType: SeasonTypes;
    teamId?: Id | null;
    conference?: string | null;
    position?: string | null;
    mode?: StatsModes | null;
    before?: number | null;
  }) => {
    // The path is built from all four, for example `/seasons/2023/seasontypes/...`, so none of
    // them can be left out. Team, conference, position and mode are optional filters.
    const { sport, stat, season, seasonType } = args;
    const body = await this.Get<{ players: RankedPlayer[] }>(
      path`/playerstatleaders/${sport}/seasons/${season}/seasontypes/${seasonType}/stats/${stat}`,
      { params: pick(args, 'before', 'teamId', 'conference', 'position', 'mode') },
    );
    return pick(body, 'players');
  };

  GetAdvancedStatLeaderboard = async (args: {
    sport: SportTypes;
    statType: string;
    season?: Season | null;
    day?: Day | null;
    seasonType?: SeasonTypes | null;
    before?: number | null;
  }) => {
    // A leaderboard for one day or for a season uses the same address. `day` and `season` are both
    // forwarded if both are given, with no preference applied here.
    const { sport, statType } = args;
    const body = await this.Get<{ players: RankedPlayer[]; label?: string }>(
      path`/playeradvancedstats/${sport}/stats/${statType}`,
      { params: pick(args, 'day', 'season', 'seasonType', 'before') },
    );
    return pick(body, 'players', 'label');
  };

  GetPlayerWorldRankings = async ({ sport, before }: { sport: SportTypes; before?: number | null }) => {
    const body = await this.Get<{ players: RankedPlayer[]; info?: { label?: string } }>(
      path`/playerworldrankings/sport/${sport}`,
      { params: { before } },
    );
    return pick(body, 'players', 'info');
  };

  GetAwardWinners = async (args: { sport: SportTypes; awardKey: string; offset?: number }) => {
    // A caller who omits `offset` starts at 0. To load more, the caller has to keep count and pass
    // the next offset, because nothing is remembered between calls.
    const { sport, awardKey, offset = 0 } = args;
    const body = await this.Get<{ winners: AwardWinner[]; hasMore?: boolean }>(
      path`/awards/sport/${sport}/key/${awardKey}`,
      { params: { offset } },
    );
    return pick(body, 'winners', 'hasMore');
  };

  /** How often a player, or the players of a game, went over and under a value. */
  GetPlayerBoxScoreSplits = async (args: {
    entityType: ActivityEntities;
    entityId: Id;
    sport: SportTypes;
    statType: string;
    value: number;
  }) => {
    // The address has no variable part, so the whole question is in the query. `value` is the line
    // that results are counted against, and it returns with the splits.
    const body = await this.Get<{ splits: BoxScoreSplit[]; value: number; statType: string }>(
      path`/getplayerboxscoresplits`,
      { params: pick(args, 'entityType', 'entityId', 'sport', 'statType', 'value') },
    );
    return pick(body, 'splits', 'value', 'statType');
  };

  GetPerformanceValueBreakdown = async (args: { playerBoxScoreId: Id; isMetric?: boolean }) => {
    const { playerBoxScoreId, isMetric } = args;
    // The answer's shape is written out here, with plays as the items. The three names in the
    // `pick` below have to stay in step with it.
    const body = await this.Get<{
      items: PlayRecord[];
      info: PerformanceRating;
      periodInfos: PeriodRating[];
    }>(path`/performancevaluebreakdown/${playerBoxScoreId}`, { params: { isMetric } });
    return pick(body, 'items', 'info', 'periodInfos');
  };

  /** What a stretch of games can be narrowed to. */
  GetStretchOptions = async (args: { sport: SportTypes; playerId: Id; season?: Season | null }) => {
    const { sport, playerId, season } = args;
    const body = await this.Get<{ player: PlayerRecord; headerLabel?: string; options: StretchOption[] }>(
      path`/playerstretch/${sport}/options`,
      { params: { playerId, season } },
    );
    return pick(body, 'player', 'headerLabel', 'options');
  };

  /**
   * The typed answer goes straight into `pickStretchStats`, so the helper decides what callers
   * see.
   */
  GetPlayerStretchStats = async (args: StretchArgs) =>
    pickStretchStats(
      await this.Get<StretchStats>(path`/playerstretch/${args.playerId}/stats`, {
        params: pickStretchFilter(args),
      }),
    );

  GetPlayerStretchBoxScores = async (
    args: StretchArgs & { currNumGames?: number; before?: Timestamp | null },
  ) => {
    // `maxPlayerBoxScores` is optional, so a caller cannot rely on it to know when the list ends.
    const body = await this.Get<{
      sectionTitle?: string;
      playerBoxScores: PlayerBoxScoreRecord[];
      maxPlayerBoxScores?: number;
    }>(path`/playerstretch/${args.playerId}/feed`, {
      params: { ...pickStretchFilter(args), ...pick(args, 'currNumGames', 'before') },
    });
    return pick(body, 'sectionTitle', 'playerBoxScores', 'maxPlayerBoxScores');
  };

  /** Explains stats, by their type. */
  GetStatInfo = async (args: {
    sport: SportTypes;
    playerBoxScoreId?: Id | null;
    position?: string | null;
    isTeam?: boolean;
  }) => {
    // Makes the question about a player unless the caller says otherwise, and sends that choice
    // explicitly.
    const { isTeam = false } = args;
    const body = await this.Get<{ statInfoMap: Record<string, StatDefinition> }>(path`/statinfo`, {
      params: { ...pick(args, 'sport', 'position', 'playerBoxScoreId'), isTeam },
    });
    // The map is keyed by stat type. Its type promises a definition for any string, yet a type
    // that the answer lacks gives undefined, so check the lookup.
    return pick(body, 'statInfoMap');
  };
}

/*
 * Covers a team's pages, feeds and followers, its box scores, standings, leader lists, comparisons
 * and stretches of games, with one request per method. A team is addressed by sport and id, a box
 * score mainly by an id of its own. Reads return named fields of the answer or the whole of it,
 * and callers carry the cursor from one page to the next. The stretch stats and the stretch feed
 * build their filter with the same helper, so both are narrowed in the same way.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { PeriodStats, TeamBoxScorePage, ValueBreakdown } from '@/api/records/boxScores';
import type { Day, Id, Season, SuccessAnswer, Timestamp, ViewFrameInfo } from '@/api/records/common';
import type { EmojiUsageRecord, GameRecord, PlayRecord, TeamBoxScoreRecord } from '@/api/records/content';
import type { GameKey } from '@/api/records/games';
import type { StandingsDetailInfo, StandingsInfo, TeamStanding } from '@/api/records/standings';
import type {
  BarChartRecord,
  CompareStat,
  ComparisonStat,
  ConferenceStats,
  PlayerRecord,
  RankedEntry,
  RosterInfo,
  SeasonOption,
  StatEntry,
  StatLeaderOptions,
  StretchOption,
  StretchStats,
  TeamRecord,
  TeamStatsInfo,
  UserPassInfo,
} from '@/api/records/stats';
import type { UserRecord } from '@/api/records/users';
import { embedSeason } from '@/api/tools/embedSeason';
import { mayFail } from '@/api/tools/mayFail';
import { pick } from '@/api/tools/pick';
import { pickStretchFilter, pickStretchStats, type StretchFilter } from '@/api/tools/stretches';
import type { PlayFeedViewFrames, PlayFeedViews, SeasonTypes, SportTypes } from '@/constants/SharedConstants';

/**
 * Both parts go into the paths of a team's pages, so an id without its sport is not enough there.
 */
interface TeamKey {
  sport: SportTypes;
  teamId: Id;
}

/**
 * Adds the team to the shared filter. The id is used for the path, and the rest reaches the query
 * through `pickStretchFilter`.
 */
interface StretchArgs extends StretchFilter {
  teamId: Id;
}

/** Teams and their figures. */
export class TeamDal extends DalBase {
  // Pages, games and followers

  GetTeamDisplayInfo = async ({ sport, teamId, season }: TeamKey & { season?: Season | null }) => {
    // `userPassInfo` can be missing or null, so a test against only one of the two is not enough.
    const body = await this.Get<{
      team: TeamRecord;
      seasonInfo?: SeasonOption[];
      userPassInfo?: UserPassInfo | null;
    }>(path`/teams/${teamId}/sport/${sport}`, { params: { season } });
    return pick(body, 'team', 'seasonInfo', 'userPassInfo');
  };

  /**
   * The figures may come as `statsInfo`, by conference as `statsInfoByConference`, or not at all,
   * since both are optional. Only `games` can be counted on.
   */
  GetFeed = async (args: TeamKey & { season?: Season | null; before?: Timestamp | null }) => {
    const { teamId, sport, season, before } = args;
    const body = await this.Get<{
      games: GameRecord[];
      statsInfo?: TeamStatsInfo | null;
      statsInfoByConference?: ConferenceStats<TeamStatsInfo>[];
      diffData?: BarChartRecord;
    }>(path`/teams/${teamId}/sport/${sport}/seasonfeed`, { params: { season, before } });
    return pick(body, 'games', 'statsInfo', 'statsInfoByConference', 'diffData');
  };

  /**
   * The feed has several cursors: by value, by creation time, and by day and sequence. All that
   * are given are passed on, and the caller has to take them from the last item it holds.
   */
  GetPlaysForTeam = async (
    args: TeamKey & {
      season?: Season | null;
      view: PlayFeedViews;
      viewFrame?: PlayFeedViewFrames;
      viewFrameInfo?: ViewFrameInfo | null;
      beforeValue?: number | null;
      beforeCreatedAt?: Timestamp | null;
      beforeDay?: Day | null;
      beforeSequence?: number | null;
      limit?: number;
    },
  ) => {
    // `limit` is read here for the sake of its default and added to the query by itself, because
    // `args` still lacks it when the caller gave none. The result is 10 for undefined, and any
    // number that was passed stays as it is.
    const { sport, teamId, view, limit = 10 } = args;
    const body = await this.Get<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/teams/${teamId}/sport/${sport}/plays/${view}`,
      {
        params: {
          ...pick(
            args,
            'season',
            'beforeDay',
            'beforeSequence',
            'viewFrame',
            'viewFrameInfo',
            'beforeValue',
            'beforeCreatedAt',
          ),
          limit,
        },
      },
    );
    return pick(body, 'plays', 'emojiUsages');
  };

  /**
   * Unlike `GetPlaysForTeam`, this sets no default: without a `limit` the page size is not decided
   * here.
   */
  GetRecentGamesForTeam = async (args: TeamKey & { before?: Timestamp | null; limit?: number }) => {
    const { sport, teamId, before, limit } = args;
    const body = await this.Get<{ games: GameRecord[] }>(path`/teams/${teamId}/sport/${sport}/recentgames`, {
      params: { before, limit },
    });
    return pick(body, 'games');
  };

  /**
   * The players of one season when `season` is given. `info` may be missing even when there are
   * players.
   */
  GetPlayersForTeam = async ({ sport, teamId, season }: TeamKey & { season?: Season | null }) => {
    const body = await this.Get<{ players: PlayerRecord[]; info?: RosterInfo }>(
      path`/teams/${teamId}/sport/${sport}/players`,
      { params: { season } },
    );
    return pick(body, 'players', 'info');
  };

  /**
   * The cursor is an id here, not a time. `count` comes beside the page of users, so the length of
   * the list must not be taken for it.
   */
  GetFollowers = async ({ sport, teamId, before }: TeamKey & { before?: Id | null }) => {
    const body = await this.Get<{ users: UserRecord[]; count: number }>(
      path`/teams/${teamId}/sport/${sport}/followers`,
      { params: { before } },
    );
    return pick(body, 'users', 'count');
  };

  /**
   * Follow and unfollow share one path and differ in the verb. Both carry `skinId` in the body, so
   * a change to the arguments usually concerns the two of them.
   */
  FollowTeam = async ({ sport, teamId, skinId }: TeamKey & { skinId?: Id | null }) =>
    this.Put<SuccessAnswer>(path`/teams/${teamId}/sport/${sport}/follow`, { data: { skinId } });

  UnfollowTeam = async ({ sport, teamId, skinId }: TeamKey & { skinId?: Id | null }) =>
    this.Delete<SuccessAnswer>(path`/teams/${teamId}/sport/${sport}/follow`, { data: { skinId } });

  /** Suggestions: the search selector tells them apart by `key`, which the server uses for the short name. */
  SearchTeams = async (args: {
    sport: SportTypes;
    query?: string;
    gameId?: Id | null;
    pollId?: Id | null;
    searchType?: string | null;
    season?: Season | null;
  }) => {
    const { teams } = await this.Get<{ teams: TeamRecord[] }>(path`/teams/sport/${args.sport}/search`, {
      params: pick(args, 'query', 'gameId', 'pollId', 'searchType', 'season'),
    });
    // Both values are read from the untouched `team`, so the short name is not lost when `key` is
    // replaced. A team with id `7` and key `ABC` comes out with `abbr` `ABC` and `key` `7`. The
    // spread has to stay first, or it would put the old key back.
    return teams.map((team) => ({ ...team, abbr: team.key, key: team.id }));
  };

  /**
   * The fields are listed one by one, so one that is added to `TeamBoxScorePage` stays out of the
   * result until it is named here.
   */
  GetTeamBoxScore = async ({ teamBoxScoreId }: { teamBoxScoreId: Id }) => {
    const body = await this.Get<TeamBoxScorePage>(path`/teamboxscores/${teamBoxScoreId}`);
    return pick(
      body,
      'teamBoxScore',
      'hasLeaderboard',
      'userStatline',
      'plays',
      'performanceContext',
      'userPassInfo',
      'emojiUsages',
      'additionalInfo',
      'advancedStats',
      'performanceData',
      'categoryTabs',
    );
  };

  /** A box score period by period. */
  GetTeamBoxScoreBreakouts = async ({ sport, gameId, teamId }: GameKey & { teamId: Id }) => {
    // The box score is found by game and team here, not by a `teamBoxScoreId` as in the
    // neighbouring calls.
    const body = await this.Get<{ breakouts: PeriodStats[] }>(
      path`/teamboxscorebreakouts/${sport}/game/${gameId}/team/${teamId}`,
    );
    return pick(body, 'breakouts');
  };

  /**
   * Takes the same id as `GetTeamBoxScore` but brings only the box score and its emoji usages,
   * without plays, leaderboard flag or stats.
   */
  GetTeamBoxScoreLight = async ({ teamBoxScoreId }: { teamBoxScoreId: Id }) => {
    const body = await this.Get<{ teamBoxScore: TeamBoxScoreRecord; emojiUsages: EmojiUsageRecord[] }>(
      path`/teamboxscores/${teamBoxScoreId}/light`,
    );
    return pick(body, 'teamBoxScore', 'emojiUsages');
  };

  /** The reaction already shows; one that does not arrive is not worth an error. */
  AddEmojiToTeamBoxScore = async (args: GameKey & { teamBoxScoreId: Id; emojiId: string }) => {
    const { teamBoxScoreId, emojiId, gameId, sport } = args;
    // The id and the emoji are in the path, and the body adds only the game and its sport. The
    // answer is dropped, so the caller learns nothing about the outcome.
    await mayFail(
      this.Post(path`/teamboxscores/${teamBoxScoreId}/emojis/${emojiId}`, {
        data: { gameId, sport },
      }),
    );
  };

  GetTeamEmbedInfo = async ({ teamId, sport, nestedId }: TeamKey & { nestedId?: string | null }) => {
    // `nestedId` itself is not sent; `embedSeason` turns it into the season for the query. The
    // path starts with `team` in the singular, unlike the other team paths.
    const body = await this.Get<{ team: TeamRecord }>(path`/team/embedinfo/${teamId}/sport/${sport}`, {
      params: { season: embedSeason(nestedId) },
    });
    return pick(body, 'team');
  };

  // Standings, and figures over seasons and leagues

  GetStandingsInfo = async ({ sport }: { sport: SportTypes }) =>
    pick(await this.Get<{ info: StandingsInfo }>(path`/teamstandings/sport/${sport}`), 'info');

  /**
   * Conference and division are segments of the path and their order counts, while the season is a
   * query parameter. `legend` and `infoButtonText` may be missing and need a fallback where they
   * are shown.
   */
  GetStandingsItems = async (args: {
    sport: SportTypes;
    conference?: Id | null;
    division?: string | null;
    season?: Season | null;
  }) => {
    const { sport, conference, division, season } = args;
    const body = await this.Get<{
      teamStandings: TeamStanding[];
      legend?: string[];
      infoButtonText?: string;
    }>(path`/teamstandings/sport/${sport}/conference/${conference}/division/${division}`, {
      params: { season },
    });
    return pick(body, 'teamStandings', 'legend', 'infoButtonText');
  };

  /** How the standings come about. */
  GetStandingsDetailInfo = async ({ sport, conference }: { sport: SportTypes; conference?: Id | null }) =>
    this.Get<StandingsDetailInfo>(path`/standings/info/sport/${sport}/conference/${conference}`);

  /**
   * Comes before `GetStatLeaders`, which cannot be called without a season and a stat: the seasons
   * and stat options returned here are what a caller can choose them from.
   */
  GetStatLeaderSeasons = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<StatLeaderOptions>(path`/teamstatleaders/${sport}/seasons`);
    return pick(
      body,
      'seasons',
      'categories',
      'defaultStatType',
      'statOptions',
      'conferences',
      'excludeAllTeams',
      'emptyMessage',
    );
  };

  /**
   * Stat, season and season type are segments of the path and therefore required. The conference
   * and the numeric cursor are optional and go in the query.
   */
  GetStatLeaders = async (args: {
    sport: SportTypes;
    stat: string;
    season: Season;
    seasonType: SeasonTypes;
    before?: number | null;
    conference?: string | null;
  }) => {
    const { sport, stat, season, seasonType, before, conference } = args;
    // Each item is a team and a ranked entry in one object, so the rank data is read straight from
    // the team.
    const body = await this.Get<{ teams: (TeamRecord & RankedEntry)[] }>(
      path`/teamstatleaders/${sport}/seasons/${season}/seasontypes/${seasonType}/stats/${stat}`,
      { params: { before, conference } },
    );
    return pick(body, 'teams');
  };

  /**
   * The path ends in `compare`, yet this is about one team. Two teams are set against each other
   * by `GetComparison`, whose path names no team.
   */
  GetSeasonStats = async (
    args: TeamKey & { before?: Id | null; season?: Season | null; seasonType?: SeasonTypes | null },
  ) => {
    const { sport, teamId } = args;
    const body = await this.Get<{ seasonStats: StatEntry[]; team: TeamRecord }>(
      path`/teams/${teamId}/sport/${sport}/compare`,
      { params: pick(args, 'before', 'season', 'seasonType') },
    );
    return pick(body, 'seasonStats', 'team');
  };

  /**
   * Each side has its own team, season and season type. Nothing here stops a caller from giving
   * the same team twice with two different seasons.
   */
  GetComparison = async (args: {
    sport: SportTypes;
    firstTeamId?: Id | null;
    secondTeamId?: Id | null;
    firstTeamSeason?: Season | null;
    secondTeamSeason?: Season | null;
    firstTeamSeasonType?: SeasonTypes | null;
    secondTeamSeasonType?: SeasonTypes | null;
  }) => {
    // Every part of the answer is optional, as are the two teams in the request, so each side has
    // to be tested before it is shown.
    const body = await this.Get<{
      firstTeam?: TeamRecord;
      secondTeam?: TeamRecord;
      comparisonStats?: ComparisonStat[];
      firstTeamCompareStats?: CompareStat[];
      secondTeamCompareStats?: CompareStat[];
    }>(path`/teams/sport/${args.sport}/compare`, {
      params: pick(
        args,
        'firstTeamId',
        'secondTeamId',
        'firstTeamSeason',
        'secondTeamSeason',
        'firstTeamSeasonType',
        'secondTeamSeasonType',
      ),
    });
    return pick(
      body,
      'firstTeamCompareStats',
      'firstTeam',
      'secondTeamCompareStats',
      'secondTeam',
      'comparisonStats',
    );
  };

  /** What a stretch of games can be narrowed to. */
  GetStretchOptions = async ({ sport, teamId, season }: TeamKey & { season?: Season | null }) => {
    // The team goes in the query here, while the stats and the feed of a stretch have it in the
    // path.
    const body = await this.Get<{ team: TeamRecord; headerLabel?: string; options: StretchOption[] }>(
      path`/teamstretch/${sport}/options`,
      { params: { teamId, season } },
    );
    return pick(body, 'team', 'headerLabel', 'options');
  };

  /**
   * Both lists of fields live in the helpers: `pickStretchFilter` decides what is sent and
   * `pickStretchStats` what comes back. A new filter or figure has to be added there, not here.
   */
  GetTeamStretchStats = async (args: StretchArgs) =>
    pickStretchStats(
      await this.Get<StretchStats>(path`/teamstretch/${args.teamId}/stats`, {
        params: pickStretchFilter(args),
      }),
    );

  /**
   * Uses the same filter as `GetTeamStretchStats`, so passing the same arguments to both keeps the
   * list in step with the figures. `currNumGames` and `before` belong to the paging of this feed
   * alone.
   */
  GetTeamStretchBoxScores = async (
    args: StretchArgs & { currNumGames?: number; before?: Timestamp | null },
  ) => {
    // `teamBoxScores` is the only certain field. Without `maxTeamBoxScores` a caller has no upper
    // bound to compare its list with.
    const body = await this.Get<{
      sectionTitle?: string;
      teamBoxScores: TeamBoxScoreRecord[];
      maxTeamBoxScores?: number;
    }>(path`/teamstretch/${args.teamId}/feed`, {
      params: { ...pickStretchFilter(args), ...pick(args, 'currNumGames', 'before') },
    });
    return pick(body, 'sectionTitle', 'teamBoxScores', 'maxTeamBoxScores');
  };

  /**
   * An `isMetric` that is left out stays undefined and is not turned into false here, unlike a
   * flag with a default.
   */
  GetPerformanceValueBreakdown = async (args: { teamBoxScoreId: Id; isMetric?: boolean }) => {
    const { teamBoxScoreId, isMetric } = args;
    const body = await this.Get<ValueBreakdown>(
      path`/teamboxscores/performancevaluebreakdown/${teamBoxScoreId}`,
      { params: { isMetric } },
    );
    return pick(body, 'items', 'info', 'periodInfos');
  };
}
